/*
 * Shows the expiry bands of the selected item in a window and decides where the user goes from
 * there. The outer component holds the balance state and draws nothing until the window is shown
 * for an item; the inner one fetches balances when that item changes and hands each row its band,
 * its balance and the payment state. Rows write typed quantities into the owner's list themselves.
 * Continuing passes the totals to duusakhKhugatsaaUrDun, while a tap on a row may leave for
 * allocation or for the breakdown instead.
 */
import { useEffect, useMemo } from 'react';
import { mushgultiinUldegdelAvya } from '#/goods_model/mushgultTsuvraliinUldegdel';
import { tegEsekh } from '#/goods_model/too';
import { duusakhKhugatsaaUrDun } from '#/goods_model/tsonkhniiUrDun';
import { baraaniiDuusakhOgnooAvya_resolve } from '#/goods_model/tugeegchiinUldegdel';
import type { Baraa, BaraaniiMushgult, KhugatsaataiMushgult } from '#/goods_model/turul';
import { neekh } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import { BaraaniiTsonkh } from '../baraaniiTsonkh';
import { khuvaarilaltRuuShiljikh } from '../baraaniiTsonkh/durem';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';
import { type KhadgalsanTuluv, useAnkhaaruulga, useKhadgalsanTuluv } from '../baraaniiTsonkh/tuluv';
import { mushgultiinNer, mushgultiinUldegdelOlokh } from './durem';
import { DuusakhKhugatsaaMurniiZagvar } from './mur';

/**
 * Extends the owner's props, so the whole props object can be handed on as ezen to the shared
 * window and to the rows.
 */
interface DuusakhKhugatsaaTsonkhProps extends TsonkhniiEzen {
  showDuusakhKhugatsaa: boolean;
  setShowDuusakhKhugatsaa: (kharuulakh: boolean) => void;
  /** The band whose dates the allocation dialog is about. */
  setsongogdsonMushgult?: (mushgult: BaraaniiMushgult | null) => void;
  /** The cart's payment forms; elsewhere absent, and then none restricts the bands. */
  tulburiinKhelber?: readonly { ner: string; songogdson?: boolean | null }[] | null;
  /** Opens the breakdown of a band in a storekeeper's direct sale. */
  DKH_SB_shuudBor_duudya?: (
    ajillakhGorim: string | null,
    baraa: Baraa,
    mushgult: BaraaniiMushgult,
    duudlaga: 'tsonkhnoosDuudakh',
  ) => void;
}

/** The window in which a quantity is split over expiry bands. */
export function DuusakhKhugatsaaTsonkhniiAjillagaa(props: DuusakhKhugatsaaTsonkhProps) {
  const { showDuusakhKhugatsaa, songogdsonBaraa } = props;
  // Called before the early return because React needs the same hooks on each render. Kept in this
  // component, the state is not unmounted along with the inner window when that closes.
  const tuluv = useKhadgalsanTuluv<KhugatsaataiMushgult>(songogdsonBaraa?.baarKodniiKhoch);
  if (!showDuusakhKhugatsaa || !songogdsonBaraa) return null;
  return <DuusakhKhugatsaaTsonkh ezen={props} songogdsonBaraa={songogdsonBaraa} tuluv={tuluv} />;
}

/**
 * The item is not nullable here, as the outer component has already turned away the case without
 * one.
 */
interface NeelttiiTsonkhProps {
  ezen: DuusakhKhugatsaaTsonkhProps;
  songogdsonBaraa: Baraa;
  tuluv: KhadgalsanTuluv<KhugatsaataiMushgult>;
}

function DuusakhKhugatsaaTsonkh({
  ezen,
  songogdsonBaraa,
  tuluv: { uldegdluud, uldegdelAvakh, uldegdelgui },
}: NeelttiiTsonkhProps) {
  const { ajillakhGorim, ankhniiBaraanuud, setShowDuusakhKhugatsaa } = ezen;
  const [ankhaaruulga, ankhaaruulya] = useAnkhaaruulga();
  // A deep copy, so that nothing done to these bands can reach the selected item. The memo keeps
  // the same copy until another item object arrives, and an item without bands gives an empty
  // list.
  const mushgultuud = useMemo(() => structuredClone(songogdsonBaraa.mushgultuud ?? []), [songogdsonBaraa]);
  // Looks at the first selected form only. Without a list, or with nothing selected, the
  // comparison is false and credit restricts nothing.
  const zeeleerEsekh = ezen.tulburiinKhelber?.find((khelber) => khelber.songogdson)?.ner === 'Зээл';

  // Serves both the first load and the window's refresh. A document being approved returns before
  // any request, so its balances stay unset. The role is read at the time of the call.
  async function uldegdelSergeekh() {
    if (ajillakhGorim === 'batlakh') return;
    await mushgultiinUldegdelAvya(
      songogdsonBaraa,
      uldegdelAvakh,
      ajillakhGorim,
      ankhniiBaraanuud?.map((mur) => mur.baarKodniiKhoch),
      tuluvAvya().ajillakhBuleg,
      ankhniiBaraanuud,
    );
  }
  // Depends on the identity of the item object, so a new object for the same goods fetches again,
  // while a change of mode alone does not.
  useEffect(() => {
    uldegdelSergeekh();
  }, [songogdsonBaraa]);

  function khuvaarilakh(mushgult: BaraaniiMushgult) {
    // The date lookup is started here and its result handed over. When no dates are found the
    // window stays open with a warning; otherwise the owner is given the band before the window is
    // hidden, so the dialog that follows knows which band it is about.
    khuvaarilaltRuuShiljikh(ezen, {
      asuult: baraaniiDuusakhOgnooAvya_resolve(songogdsonBaraa, mushgult),
      oldsongui: () => ankhaaruulya('Дуусах огнооны мэдээлэл олдсонгүй!'),
      shiljikh() {
        ezen.setsongogdsonMushgult?.(mushgult);
        setShowDuusakhKhugatsaa(false);
      },
    });
  }

  // Only the drawing is filtered: the rows still receive the full mushgultuud, hidden bands
  // included. With the uldegdelgui switch on, bands without stock are drawn too.
  const kharagdakhMushgultuud = mushgultuud.filter((m) => uldegdelgui[0] || !tegEsekh(m.bolomjitUldegdel));
  return (
    <BaraaniiTsonkh
      ezen={ezen}
      songogdsonBaraa={songogdsonBaraa}
      garchig="Дуусах хугацаа"
      medegdel={songogdsonBaraa.mkhBelenEsekh === true && 'Бэлэн төлөлттэй үед тухайн бараа хямдарна.'}
      ankhaaruulga={ankhaaruulga}
      uldegdelgui={uldegdelgui}
      sergeekh={uldegdelSergeekh}
      khoosonText="Мөшгөлтийн мэдээлэл олдсонгүй"
      butsakh={() => {
        // Going back clears the band, so that one chosen earlier does not linger with the owner.
        ezen.setsongogdsonMushgult?.(null);
        setShowDuusakhKhugatsaa(false);
      }}
      urgeljluulekh={(niitToo, khariltsagchDeerkhBaraaniiUldegdel, sanalBolgokhToo) =>
        duusakhKhugatsaaUrDun({
          ...ezen,
          songogdsonBaraa,
          niitToo,
          khariltsagchDeerkhBaraaniiUldegdel,
          sanalBolgokhToo,
          navigation: neekh,
        })
      }
    >
      {kharagdakhMushgultuud.map((mushgult) => (
        <DuusakhKhugatsaaMurniiZagvar
          key={mushgultiinNer(mushgult)}
          ezen={ezen}
          orchin={{
            songogdsonBaraa,
            mushgult,
            mushgultuud,
            ajillakhGorim,
            uldegdel: mushgultiinUldegdelOlokh(mushgult, uldegdluud),
            uldegdelIreeguiEsekh: !uldegdluud,
            zeeleerEsekh,
          }}
          ankhaaruulya={ankhaaruulya}
          khuvaarilakh={khuvaarilakh}
          zadlakh={(m) => ezen.DKH_SB_shuudBor_duudya?.(null, songogdsonBaraa, m, 'tsonkhnoosDuudakh')}
        />
      ))}
    </BaraaniiTsonkh>
  );
}
