/** What the breakdown screens of a goods line do to the collected goods they were opened for. */
import type { baraaTsugluulakh } from '#/goods_model/baraaTsugluulakh';
import type { Baraa, BaraaniiAguulakh, Too } from '#/goods_model/turul';
import type { SongosonAguulakh } from '#/goods_rows/turul';
import { murOlokh } from './shaltgaan';

interface Jagsaalt {
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa: (jagsaalt: Baraa[]) => void;
}

/** The listed line; a copy of the goods that joins the list when there is none. */
function murNemj(jagsaalt: Baraa[], baraa: Baraa): Baraa {
  const khuuchin = murOlokh(jagsaalt, baraa);
  if (khuuchin) return khuuchin;
  const mur = structuredClone(baraa);
  jagsaalt.push(mur);
  return mur;
}

/** Stores how a line is split over warehouses. */
export function baraaniiAguulakhTooKhuvaarilakhAjillagaa({
  aguulakhuud,
  niitToo,
  songogdsonBaraa,
  tsugluulsanBaraa,
  setTsugluulsanBaraa,
  khadgalsniiDaraakhFunc,
}: Jagsaalt & {
  aguulakhuud: BaraaniiAguulakh[];
  niitToo: Too;
  songogdsonBaraa: Baraa;
  khadgalsniiDaraakhFunc: () => void;
}): void {
  const mur = murNemj(tsugluulsanBaraa, songogdsonBaraa);
  mur.aguulakhuud = aguulakhuud;
  mur.too = niitToo;
  setTsugluulsanBaraa([...tsugluulsanBaraa]);
  khadgalsniiDaraakhFunc();
}

/** Stores a breakdown over packages or lots and collects the line again with its quantity. */
export function baraaniiZadargaaKhadgalakhFunc({
  zadargaataiBaraaniiMedeelel: zadarsan,
  tsugluulsanBaraa,
  setTsugluulsanBaraa,
  baraaTsugluulakh_func,
  shuult_songogdsonAguulakh,
}: Jagsaalt & {
  zadargaataiBaraaniiMedeelel: Baraa;
  baraaTsugluulakh_func: typeof baraaTsugluulakh;
  shuult_songogdsonAguulakh?: SongosonAguulakh | null;
}): void {
  const mur = murNemj(tsugluulsanBaraa, zadarsan);
  mur.too = zadarsan.too;
  if (zadarsan.savlagaanuud?.length) mur.savlagaanuud = zadarsan.savlagaanuud;
  if (zadarsan.mushgultuud?.length) mur.mushgultuud = zadarsan.mushgultuud;
  setTsugluulsanBaraa([...tsugluulsanBaraa]);
  baraaTsugluulakh_func(
    false,
    zadarsan,
    zadarsan.too ?? '',
    tsugluulsanBaraa,
    setTsugluulsanBaraa,
    shuult_songogdsonAguulakh,
  );
}
