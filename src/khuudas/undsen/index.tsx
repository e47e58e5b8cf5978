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

/** The home of most role groups. */
export default function Undsen_Tabuud() {
  useEffect(() => {
    iconuudBeldye().catch(() => {});
  }, []);
  return <Tabuud tabuud={TABUUD} />;
}
