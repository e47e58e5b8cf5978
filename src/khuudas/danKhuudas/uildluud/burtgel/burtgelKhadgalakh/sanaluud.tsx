/** What the customer is offered on a priced document, and the screens on which it is chosen. */
import Feather from '@expo/vector-icons/Feather';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sanuulga } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { formatNumber } from '#/server_client/too';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { KuponiiMedeelel } from '#/server_client/turul';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { matritsSongokh } from '../../shiidverlekhBarimtuud/matritsUramshuulal';
import { zuunTovchniiAjillagaa } from './garakh';
import { dungeerOlgokhEsekh } from './khadgalakhShalgalt';
import { khyamdarsanBaraaUgugdul } from './khyamdral';
import type { MuriinUildel } from './niitDungiinMurnuud';
import type { Nukhtsul } from './nukhtsul';
import type { useBarimt } from './useBarimt';

const { UILDLUUD } = APPZAM;

/**
 * Everything the save screen needs from the offers: one function for taps on rows, the state of
 * the coupon dialog and a ready-made row for the amount promotion.
 */
interface Sanaluud {
  neekh: (uildel: Exclude<MuriinUildel, 'shalguulsanBaraa'>) => void;
  kuponTsonkh: {
    dialogKharuulakh: boolean;
    setdialogKharuulakh: (kharuulakh: boolean) => void;
    kharuulakhKuponuud: KuponiiMedeelel[] | null;
    ugluguusKhaakhDun: Too | null;
    sanalTseverlekh: () => void;
  };
  /** The row that leads to the goods of the amount promotion. */
  dungiinUramshuulal: ReactNode;
}

/**
 * Rendering and the effect use the barimt of this render, while the handlers ask odooTuluv() when
 * they run, since a screen opened from here can call back after the document has changed.
 */
export function useSanaluud(
  nukhtsul: Nukhtsul,
  barimtiin: ReturnType<typeof useBarimt>,
  params: BurtgelKhadgalakhParams,
): Sanaluud {
  const { tuluv, odooTuluv, uurchlukh, setbmKhariu, ankhniiUtgaBM } = barimtiin;
  const { barimt } = tuluv;
  const { gorim, ajillakhBuleg, uildel } = nukhtsul;
  const [kuponTsonkh, setKuponTsonkh] = useState(false);
  // What the coupon dialog shows, kept apart from the document: filled when the row is tapped and
  // emptied by sanalTseverlekh, which leaves the document as it is.
  const [kupon, setKupon] = useState<
    Pick<NonNullable<typeof barimt>, 'kuponiiMedeelel' | 'ugluguusKhaakhDun'>
  >({});

  /** @param khbkhuudas opened from the discount view, which then closes too */
  function matritsNeekh(khbkhuudas: boolean): void {
    const { barimt: barimtiinMedeelel, matritsiinZurag } = odooTuluv();
    if (!barimtiinMedeelel) return;
    utgaarIrsenZamiigNeekh(UILDLUUD.MatritsSongokh, {
      barimtiinMedeelel,
      matritsiinZuragEtseg: matritsiinZurag,
      khbkhuudas,
      // Runs once a matrix is chosen. It reads the document again instead of using the one handed
      // to the screen, and passes on a clone, so that work on it can't alter the object held in
      // state. The last argument comes from the matrix screen and is used in place of the outer
      // khbkhuudas.
      matritsSongokh: (songogdsonMatrits: Too, zurag: unknown, khoyorKhuudas: boolean) => {
        uurchlukh({ matritsiinZurag: zurag });
        matritsSongokh(
          {
            ankhniiUtgaBM: ankhniiUtgaBM()!,
            barimtiinMedeelel: structuredClone(odooTuluv().barimt!),
            songogdsonMatrits,
            khbkhuudas: khoyorKhuudas,
          },
          { setbmKhariu },
        );
      },
    });
  }

  function uramshuulsanBaraaKharakh() {
    const barimtiinMedeelel = structuredClone(odooTuluv().barimt!);
    // An empty list counts as no gifts, so without an amount promotion there is nothing to open
    // and a message is shown instead.
    if (!barimtiinMedeelel.uramshuulluud?.length && !barimtiinMedeelel.dungiinUramshuulal)
      return sonorduulgaKharuulakh('Урамшууллын мэдээлэл харуулах боломжгүй байна!', '', 'aldaa');
    // Van distributors handing goods over and storekeepers selling directly get the storekeeper's
    // variant of the gift screen; others get the ordinary one.
    const uuriinUldegdlees =
      ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' ||
      (ajillakhBuleg === 'AguulakhiinNyarav' && uildel === tsesniiKhoch.SHUUD_BORLUULALT);
    // The screen works on the clone, and its result reaches the state only through barimtSolikh or
    // setbmKhariu.
    utgaarIrsenZamiigNeekh(
      uuriinUldegdlees ? UILDLUUD.UramshuulsanBaraa_nyarav : UILDLUUD.UramshuulsanBaraa,
      {
        barimtiinMedeelel,
        setBarimtiinMedeelel: barimtiin.barimtSolikh,
        setbmKhariu,
        ankhniiUgugdul: ankhniiUtgaBM(),
        ajillakhGorim: gorim,
      },
    );
  }

  function khaymdarsanBaraaKharakh() {
    const ugugdul = khyamdarsanBaraaUgugdul(odooTuluv().barimt!);
    if (!ugugdul) return sonorduulgaKharuulakh('Хямдралын мэдээлэл харуулах боломжгүй байна!', '', 'aldaa');
    // A distributor only looks at discounts, whatever the mode of the document. matritsNeekh goes
    // along so that the matrix can be opened from the discount view.
    utgaarIrsenZamiigNeekh(UILDLUUD.KhyamdarsanBaraa, {
      ugugdul,
      ajillakhGorim: ajillakhBuleg === 'Tugeegch' ? 'kharakh' : gorim,
      matritsNeekh,
    });
  }

  // A coupon that must be used whole loses what it is worth more than the document.
  useEffect(() => {
    // Runs again for each new barimt object, so the question can return after the document is
    // replaced. For an indivisible coupon with a dun of 10000 and an ashiglajBolokhDun of 8000 it
    // asks, as 2000 would be lost; at 10000 and 10000 it stays silent.
    const kuponiiMedeelel = barimt?.kuponiiMedeelel;
    const asuukhEsekh =
      gorim === 'kheviin' &&
      (nukhtsul.buleg === 'KhudaldaaniiTuluulugch' || nukhtsul.buleg === 'AmbaariinTugeegch') &&
      kuponiiMedeelel &&
      tegEsekh(kuponiiMedeelel.khuvaakhEsekh) &&
      tooBolgokh(kuponiiMedeelel.dun) > tooBolgokh(kuponiiMedeelel.ashiglajBolokhDun);
    if (!asuukhEsekh) return;
    const dunguud = `Захиалгын нийт дүн(${formatNumber(barimt!.niitDun)}) ашиглаж буй Купоны дүн(${formatNumber(kuponiiMedeelel.dun)}) байна.`;
    sanuulga(
      'Купон анхааруулга',
      `${dunguud}\n\nҮлдсэн купоны дүнг ашиглах боломжгүйг анхаарна уу!\n\nЗахиалгыг үргэлжлүүлэх үү?`,
      [
        {
          text: 'ҮГҮЙ',
          style: 'cancel',
          // Refusing does what the left button does, with the state at the moment of the press.
          // Agreeing has no handler: the alert closes and the coupon stays.
          onPress: () => zuunTovchniiAjillagaa(params, nukhtsul, odooTuluv()),
        },
        { text: 'ТИЙМ' },
      ],
    );
  }, [barimt]);

  return {
    neekh: (neekhUildel) => {
      // Taps before there is a document do nothing. The gift, discount and coupon branches rely on
      // this when they assert that barimt is not null.
      if (!odooTuluv().barimt) return;
      switch (neekhUildel) {
        case 'matrits':
          return matritsNeekh(false);
        case 'uramshuulal':
          return uramshuulsanBaraaKharakh();
        case 'khyamdral':
          return khaymdarsanBaraaKharakh();
        case 'kupon':
          // Fill the dialog before showing it; it reads this snapshot and not the document.
          setKupon(odooTuluv().barimt!);
          return setKuponTsonkh(true);
      }
    },
    kuponTsonkh: {
      dialogKharuulakh: kuponTsonkh,
      setdialogKharuulakh: setKuponTsonkh,
      kharuulakhKuponuud: kupon.kuponiiMedeelel ? [kupon.kuponiiMedeelel] : null,
      ugluguusKhaakhDun: tooBolgokh(kupon.ugluguusKhaakhDun) ? kupon.ugluguusKhaakhDun! : null,
      sanalTseverlekh: () => setKupon({}),
    },
    dungiinUramshuulal: !nukhtsul.tugeegchEsekh &&
      barimt?.dungiinUramshuulal &&
      dungeerOlgokhEsekh(barimt.dungiinUramshuulal) && (
        <DungiinUramshuulal
          dun={barimt.dungiinUramshuulal.uramshuulliinDun}
          songosonEsekh={!!barimt.dungiinUramshuulal.olgolt?.length}
          songokh={() =>
            neekh(UILDLUUD.UramshuulsanBaraaniiJagsaalt, {
              dungiinUramshuulal: odooTuluv().barimt!.dungiinUramshuulal!,
              uramshuulal_damjuulakhUtga: params.uramshuulal_damjuulakhUtga ?? null,
            })
          }
        />
      ),
  };
}

interface DungiinUramshuulalProps {
  dun?: Too | null;
  songosonEsekh: boolean;
  songokh: () => void;
}

function DungiinUramshuulal({ dun, songosonEsekh, songokh }: DungiinUramshuulalProps) {
  // Green once some goods have been allotted, red while the right to them is still unused.
  const ungu = songosonEsekh ? UNGU.todNogoon : UNGU.ulaan;
  return (
    <Khairtsag isTouchable onPress={songokh} style={[styles.mur, { borderColor: ungu }]}>
      <Feather name="gift" size={24} color={ungu} />
      <Text style={{ flex: 1 }}>
        <WEMText text={`${formatNumber(dun)}₮`} style={[styles.dun, { color: ungu }]} />
        <WEMText text="-нд бараа авах эрх байна." style={{ color: UNGU.textSaaral }} />
      </Text>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  mur: { alignItems: 'center', gap: ZAI.x3, minHeight: 56 },
  dun: { fontSize: USEG.undsen, fontWeight: 'bold', textDecorationLine: 'underline' },
});
