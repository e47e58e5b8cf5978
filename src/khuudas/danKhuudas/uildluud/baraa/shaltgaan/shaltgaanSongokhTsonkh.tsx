/*
 * Collects the reasons for a shortfall and hands them to the caller through a callback; it sends
 * nothing itself. Opening the window builds groups in state, a single one for the line or one for
 * each package that qualifies, and the rows then edit those groups. Saving first checks that the
 * groups add up, then passes on either a flat list of reasons or a list of packages. The goods and
 * the mode decide between the two forms, so the caller has to expect the matching shape.
 */
import { useEffect, useState } from 'react';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Savlagaa, Shaltgaan } from '#/goods_model/turul';
import { useAnkhaaruulga } from '#/goods_rows/baraaniiTsonkh/tuluv';
import { DialogniiAnkhaaruulga, IkhBieScroll, Tsonkh } from '#/khuudas/bureldekhuunKheseg';
import {
  khuudasBeldekh,
  khuvaarilaltiinAldaa,
  khuvaarilsanToo,
  type ShaltgaaniiBuleg,
  savlagaaniiBuleg,
  shaltgaantaiSavlagaanuud,
  songosonShaltgaanuud,
  zuruu,
} from './durem';
import { ShaltgaanguiMedeelel, ShaltgaaniiBulguud, ShaltgaaniiDun } from './shaltgaaniiBulguud';

const SAVLAGAANII_GORIMUUD = ['savBaglaa', 'duusakhKhugatsaaSavBaglaatai'];

interface ShaltgaanSongokhTsonkhProps {
  kharuulakh_shaltgaanSongokh: boolean;
  /**
   * Null and an empty list both lead to the notice that there are no reasons.
   */
  shaltgaaniiJagsaalt?: readonly Shaltgaan[] | null;
  songogdsonMedeelel?: Baraa | null;
  /** The callbacks hide the window. */
  shaltgaanKhadgalakh: (baraa: Baraa, shaltgaanuud: Shaltgaan[] | Savlagaa[]) => void;
  shaltgaanTsutslakh: () => void;
  /** Chosen by the goods when absent; "savBaglaa" and "duusakhKhugatsaaSavBaglaatai" settle packages. */
  ajillakhGorim?: string | null;
  /** The packages as they were counted: those that now hold less need reasons. */
  uldegdelteiMedeelel?: readonly Savlagaa[] | null;
}

/** Reasons for what a line, or each of its packages, fell short of, in a window over the calling screen. */
export function ShaltgaanSongokhTsonkh({
  kharuulakh_shaltgaanSongokh,
  shaltgaaniiJagsaalt,
  songogdsonMedeelel: baraa,
  shaltgaanKhadgalakh,
  shaltgaanTsutslakh,
  ajillakhGorim,
  uldegdelteiMedeelel,
}: ShaltgaanSongokhTsonkhProps) {
  const [bulguud, setBulguud] = useState<ShaltgaaniiBuleg[]>([]);
  const [ankhaaruulga, ankhaaruulya] = useAnkhaaruulga();
  // Decides how the groups are built, which shape is saved and whether the total is shown below.
  // It follows from `baraa` and `ajillakhGorim` alone, and both are dependencies of the effect, so
  // the effect works with the current value.
  const savlagaagaar = baraa != null && savlagaagaarEsekh(baraa, ajillakhGorim);
  // With gargakhToo 10 and gargasanToo 7 there are 3 to settle.
  const shiidverlekhToo = baraa ? zuruu(baraa.gargakhToo, baraa.gargasanToo) : 0;

  // Runs at each opening, so quantities left from a cancelled round are dropped. Dependencies are
  // compared by identity: a caller that passes a newly made object or list while the window is
  // open also resets what was typed.
  useEffect(() => {
    if (!kharuulakh_shaltgaanSongokh || !baraa) return;
    const jagsaalt = shaltgaaniiJagsaalt ?? [];
    ankhaaruulya('');
    setBulguud(
      savlagaagaar
        ? savlagaaniiBulguud(baraa, jagsaalt, ajillakhGorim, uldegdelteiMedeelel)
        : [{ shiidverlekhToo, shaltgaanuud: khuudasBeldekh(jagsaalt, baraa.shaltgaanuud) }],
    );
  }, [kharuulakh_shaltgaanSongokh, baraa, shaltgaaniiJagsaalt, ajillakhGorim, uldegdelteiMedeelel]);

  function khadgalakh() {
    if (!baraa) return;
    const aldaa = khuvaarilaltiinAldaa(bulguud);
    if (aldaa) return ankhaaruulya(aldaa);
    // For a line the result is flat and without zeros: A 2, B 0, C 1 becomes A 2, C 1. Packages
    // stay separate, each with its own reasons and totals.
    shaltgaanKhadgalakh(
      baraa,
      savlagaagaar ? shaltgaantaiSavlagaanuud(bulguud) : bulguud.flatMap(songosonShaltgaanuud),
    );
  }
  return (
    <Tsonkh
      show={kharuulakh_shaltgaanSongokh}
      tsonkhniiNer="Шалтгаан сонгох"
      style={{ height: '90%' }}
      childStyle={{ height: '100%' }}
      khulAjillagaa={{
        zuunTovch_khul: { utga: 'Буцах', darakhUildel: shaltgaanTsutslakh },
        baruunTovch_khul: { utga: 'ХАДГАЛАХ', darakhUildel: khadgalakh },
      }}
    >
      {!!ankhaaruulga && <DialogniiAnkhaaruulga ankhaaruulga={ankhaaruulga} />}
      <IkhBieScroll>
        {shaltgaaniiJagsaalt?.length ? (
          <ShaltgaaniiBulguud
            bulguud={bulguud}
            setBulguud={setBulguud}
            khetersen={() => ankhaaruulya('Шийдвэрлэх тооноос хэтэрч болохгүй!')}
          />
        ) : (
          <ShaltgaanguiMedeelel />
        )}
      </IkhBieScroll>
      {!savlagaagaar && (
        <ShaltgaaniiDun
          shiidverlekhToo={shiidverlekhToo}
          khuvaarilsan={bulguud[0] ? khuvaarilsanToo(bulguud[0]) : 0}
        />
      )}
    </Tsonkh>
  );
}

/**
 * Without a package whose `uldegdelKhutlukhEsekh` is other than zero the line is settled as a
 * whole, whatever the mode says.
 */
function savlagaagaarEsekh(baraa: Baraa, ajillakhGorim: string | null | undefined): boolean {
  const uldegdelKhutlukh = baraa.savlagaanuud?.some((s) => tooBolgokh(s.uldegdelKhutlukhEsekh) !== 0);
  if (!uldegdelKhutlukh) return false;
  // A given mode decides alone; one that is not in the list means the whole line, even when
  // packages are marked.
  if (ajillakhGorim) return SAVLAGAANII_GORIMUUD.includes(ajillakhGorim);
  return tegEsekh(baraa.duusakhKhugatsaataiEsekh) || negEsekh(baraa.duusakhKhugatsaataiEsekh);
}

/** In the order of the line's packages. */
function savlagaaniiBulguud(
  baraa: Baraa,
  jagsaalt: readonly Shaltgaan[],
  ajillakhGorim: string | null | undefined,
  uldegdelteiMedeelel: readonly Savlagaa[] | null | undefined,
): ShaltgaaniiBuleg[] {
  const savlagaanuud = jagsaalt.length > 0 ? (baraa.savlagaanuud ?? []) : [];
  // Without a mode the packages bring their own reasons. An empty list of reasons still counts;
  // only null or undefined leaves a package out.
  if (!ajillakhGorim)
    return savlagaanuud
      .filter(({ shaltgaanuud }) => shaltgaanuud != null)
      .map((savlagaa) => savlagaaniiBuleg(savlagaa, jagsaalt));
  // With a mode the need is worked out from two counts, and `flatMap` lets a package give one
  // group or none.
  return savlagaanuud.flatMap((savlagaa) => {
    const umnukh = uldegdelteiMedeelel?.find((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa));
    // Counted as 10 and now holding 7, a package has 3 to settle. One that holds as much or more
    // gives zero or less and is skipped, as is one without an earlier count.
    const shiidverlekhToo = zuruu(umnukh?.too, savlagaa.too);
    if (!umnukh || shiidverlekhToo <= 0) return [];
    // The package is copied so that the goods keep their own `gargakhToo`; the copy carries the
    // earlier count into what is saved. Null means no earlier quantities are taken over.
    return {
      savlagaa: { ...savlagaa, gargakhToo: umnukh.too },
      shiidverlekhToo,
      shaltgaanuud: khuudasBeldekh(jagsaalt, null),
    };
  });
}
