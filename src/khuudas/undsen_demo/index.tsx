import { khojuuKhuudas } from '#/khuudas/khojuuKhuudas';
import { type TabMedeelel, Tabuud } from '#/khuudas/undsen/tabuud';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/undsen_demo': undefined;
  }
}

const TABUUD: TabMedeelel[] = [
  {
    ner: 'Шийдвэрлэх',
    icon: 'duguiZuv',
    iconKhemjee: 28,
    Khuudas: khojuuKhuudas(() => import('./shiidverlekh')),
  },
  {
    ner: 'Тохиргоо',
    icon: 'khun',
    iconKhemjee: 24,
    Khuudas: khojuuKhuudas(() => import('./khereglegchiinTokhirgoo')),
  },
];

/** The home of the demo, which shows a sales representative's work on sample data and asks no server. */
export default function Undsen_Tabuud_DEMO() {
  return <Tabuud tabuud={TABUUD} />;
}
