import { useEffect } from 'react';
import { iconuudBeldye } from '#/khuudas/bureldekhuunKheseg/icon';
import { khojuuKhuudas } from '#/khuudas/khojuuKhuudas';
import { type TabMedeelel, Tabuud } from './tabuud';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** Selects a tab and hands it its params. */
    '/undsen': { screen?: string; params?: object } | undefined;
  }
}

/** The tabs in the order of the bar. */
const TABUUD: TabMedeelel[] = [
  {
    ner: 'Шийдвэрлэх',
    icon: 'duguiZuv',
    iconKhemjee: 28,
    Khuudas: khojuuKhuudas(() => import('./shiidverlekh')),
  },
  {
    ner: 'Үйлдлүүд',
    icon: 'duguiNemekh',
    iconKhemjee: 26,
    Khuudas: khojuuKhuudas(() => import('./khiijBolokhUildluud')),
  },
  {
    ner: 'Тохиргоо',
    icon: 'khun',
    iconKhemjee: 24,
    Khuudas: khojuuKhuudas(() => import('./khereglegchiinTokhirgoo')),
  },
];

/** What the next screens are made of is run while the user reads his figures, not while he waits. */
async function daraagiigBeldye(): Promise<void> {
  // In a browser lists need all of it.
  await import('react-native');
  await import('../danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud/murZagvar');
  await import('../danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud/daraalaluud');
  await import('../danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud');
  // A part of the kit runs when it is first asked for.
  const kheseguud: object = await import('../bureldekhuunKheseg');
  for (const ner of Object.keys(kheseguud)) {
    Reflect.get(kheseguud, ner);
    await new Promise((daraa) => setTimeout(daraa));
  }
}

/** The home of most role groups. */
export default function Undsen_Tabuud() {
  useEffect(() => {
    iconuudBeldye().catch(() => {});
    const khuleegch = setTimeout(() => daraagiigBeldye().catch(() => {}), 1000);
    return () => clearTimeout(khuleegch);
  }, []);
  return <Tabuud tabuud={TABUUD} />;
}
