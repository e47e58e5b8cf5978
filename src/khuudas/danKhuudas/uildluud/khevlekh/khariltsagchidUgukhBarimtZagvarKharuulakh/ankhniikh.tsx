/** An older form of the picture: the issue receipt alone, as a table. No route leads here. */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type BaraaniiMuriinBarimt, barimtaar } from '#/khevlekh/baraaniiMur';
import { baraaniiJagsaaltbeldekh, type KhevlekhBaraa } from '#/khevlekh/baraanuud';
import { baraaniiDun, baraaniiToo, khyamdraltaiEsekh } from '#/khevlekh/borluulalt';
import { orchinAvya } from '#/khevlekh/khevlekhKhuselt';
import {
  barimtiinOgnoo,
  dansnuudZagvar,
  dunText,
  nerUtasKharuulakh,
  tsaasBeldye,
  tulburiinKhelberZagvar,
} from '#/khevlekh/tsaas';
import { khevlekhBarimt, khevlekhKhuvaari } from '#/khevlekh/turul';
import { MurniiKhoyorBagana, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ognooTsagText } from '#/server_client/ognoo';
import type { BarimtiinZuragParams } from './params';
import { useZuragBolgokh } from './useZuragBolgokh';
import { BaiguullagiinZuragZagvar, ZurgiinTalbai } from './zurgiinTalbai';

/**
 * One column of the table. The title serves as React key and is also what Khusnegt looks its
 * totals up by, so titles must differ within a table, and renaming Бараа, Тоо or Дүн here empties
 * their totals unless the lookup is renamed too.
 */
interface Bagana {
  garchig: string;
  urgun: number;
  zereg: 'left' | 'center' | 'right';
  /**
   * The index starts at 0 in each table, so the discounted goods are numbered from 1 again.
   */
  utga: (mur: BaraaniiMuriinBarimt, index: number) => string | null | undefined;
}

const KHOCH: Bagana = { garchig: 'Код', urgun: 200, zereg: 'left', utga: (mur) => mur.baarKodniiKhoch };

/**
 * Columns from left to right. Without the optional ones the widths add up to 30 + 300 + 4 × 150 =
 * 930. The barcode adds 200 and the discounted price 150, which makes 1280 at most, before the
 * gaps between cells. Check the picture width below when a column is added.
 */
function baganuud(baarKodtoi: boolean, khyamdraltai: boolean): Bagana[] {
  // The price columns differ in title and field alone. The field is limited to three names, so a
  // misspelt one does not compile.
  const une = (garchig: string, talbar: 'negjUne' | 'khyamdarsanUne' | 'niitDun'): Bagana => ({
    garchig,
    urgun: 150,
    zereg: 'right',
    utga: (mur) => mur[talbar],
  });
  return [
    { garchig: '№', urgun: 30, zereg: 'right', utga: (_, index) => `${index + 1}.` },
    ...(baarKodtoi ? [KHOCH] : []),
    { garchig: 'Бараа', urgun: 300, zereg: 'left', utga: (mur) => mur.baarKodniiBoginoNer },
    {
      garchig: 'Дуусах огноо',
      urgun: 150,
      zereg: 'right',
      // An empty date counts as missing, as null does, and tsuvral is printed in its place. When a
      // row has both, the date wins.
      utga: (mur) => mur.duusakhOgnoo || mur.tsuvral,
    },
    { garchig: 'Тоо', urgun: 150, zereg: 'center', utga: (mur) => mur.too },
    une('Үнэ', 'negjUne'),
    ...(khyamdraltai ? [une('Хямдарсан үнэ', 'khyamdarsanUne')] : []),
    une('Дүн', 'niitDun'),
  ];
}

/**
 * Header, goods and totals all use this cell. Width and alignment come from the column, which
 * keeps the three kinds of row in line with one another.
 */
const Nud = ({ bagana, utga, tod }: { bagana: Bagana; utga?: string | null; tod?: boolean }) => (
  <WEMText
    text={utga}
    style={[{ width: bagana.urgun, textAlign: bagana.zereg, fontSize: USEG.dund }, tod && styles.tod]}
  />
);

/**
 * muruud holds the texts to print, baraanuud the goods that the totals are counted from. Both must
 * describe the same group, or the totals will not fit the rows above them.
 */
interface KhusnegtProps {
  baganuud: Bagana[];
  muruud: BaraaniiMuriinBarimt[];
  niitGarchig: string;
  baraanuud: KhevlekhBaraa[];
}

/**
 * Draws a line for each row and then the totals. These are looked up by column title: Бараа gives
 * the caption, Тоо the count and Дүн the sum as text, while a title such as Үнэ finds nothing and
 * passes undefined.
 */
const Khusnegt = ({ baganuud, muruud, niitGarchig, baraanuud }: KhusnegtProps) => (
  <>
    {muruud.map((mur, index) => (
      <View key={index} style={styles.mur}>
        {baganuud.map((bagana) => (
          <Nud key={bagana.garchig} bagana={bagana} utga={bagana.utga(mur, index)} />
        ))}
      </View>
    ))}
    <View style={[styles.mur, styles.niit]}>
      {baganuud.map((bagana) => (
        <Nud
          key={bagana.garchig}
          tod
          bagana={bagana}
          utga={
            { Бараа: niitGarchig, Тоо: baraaniiToo(baraanuud), Дүн: dunText(baraaniiDun(baraanuud)) }[
              bagana.garchig
            ]
          }
        />
      ))}
    </View>
  </>
);

/**
 * The settings are turned into a column list and a list of title and value pairs first, and the
 * drawing below just walks through them. Both goods tables get the same column list, so the one
 * header row fits the discounted goods as well.
 */
export function KhariltsagchidUgukhBarimtZagvarKharuulakhAnkhniikh(params: BarimtiinZuragParams) {
  const { khevlekhMedeelel, khajuuMedeelel, barimtiinZagvarKharuulakhKhaakh } = params;
  // No overlay is passed, so the hook takes the picture without blocking the screen.
  const { zurag, zuragBolgokh } = useZuragBolgokh(params);
  const [avsanZurag, setAvsanZurag] = useState<string>();

  const barimt = khevlekhBarimt(khevlekhMedeelel);
  // Read once, at the first render. The page draws itself again when a picture has been taken, and
  // the time at the foot stays the same through that.
  const [orchin] = useState(() => orchinAvya());
  const tsaas = tsaasBeldye({ urgun: 110 }, orchin);
  const { tokhirgoo, nemelt } = tsaas;
  // Decides two things that belong together: whether there is a column for the discounted price,
  // and whether the picture is 1400 wide instead of 1200 to make room for it.
  const khyamdraltai = khyamdraltaiEsekh(barimt);
  const khusnegtiinBaganuud = baganuud(tokhirgoo.BaarKodAshiglakhEsekh === 'tiim', khyamdraltai);
  // The goods come back in two groups, each of them twice: as texts for the rows and as goods for
  // the totals. Keep the pairs together when handing them to Khusnegt.
  const { undsen, undsenBaraanuud, uramshuulsan, uramshuulsanBaraanuud } = baraaniiJagsaaltbeldekh(
    barimt,
    khevlekhKhuvaari(khevlekhMedeelel),
    {
      duusakhOgnootoi: tokhirgoo.DuusakhKhugatsaaAshiglakhEsekh === 'tiim',
      buleg: orchin.khandakhErkh?.buleg,
    },
    barimtaar,
  );

  const { khariltsagchiinMedeelel: khariltsagch, khtMedeelel, tugMedeelel } = khajuuMedeelel;
  // Gives a list with one pair or an empty list, so spreading it adds the row or nothing and the
  // order around it holds. Only 'tiim' adds the row; with it on, a customer without a phone number
  // still gets the title.
  const kherev = (tug: string | null | undefined, garchig: string, utga?: string | null) =>
    tug === 'tiim' ? [[garchig, utga] as const] : [];
  // The titles are the React keys of these rows and must stay unique. Жолооч has an empty value on
  // purpose of the layout: its title is printed with nothing beside it.
  const muruud: (readonly [string, string | null | undefined])[] = [
    ['Баримтын огноо:', barimtiinOgnoo(tsaas, barimt)],
    ['ТТД:', orchin.baiguullagiinMedeelel?.tatvarTulugchiinDugaar],
    ['ДДТД:', khevlekhMedeelel.nuatus?.ddtd],
    ['Харилцагчийн нэр:', barimt.khariltsagchiinNer],
    ['Харилцагчийн ТТД:', khariltsagch?.BURTGELIINDUGAAR],
    ...kherev(tokhirgoo.KhariltsagchiinUtasAshiglakhEsekh, 'Харилцагчийн утас:', khariltsagch?.UTAS),
    ...kherev(tokhirgoo.KhariltsagchiinKhochAshiglakhEsekh, 'Харилцагчийн код:', barimt.khariltsagchiinKhoch),
    ...kherev(
      tokhirgoo.KhariltsagchiinBulegAshiglakhEsekh,
      'Харилцагчийн бүлэг:',
      barimt.khariltsagchiinBulgiinKhoch,
    ),
    ...kherev(
      tokhirgoo.KhariltsagchiinSuvagAshiglakhEsekh,
      'Харилцагчийн суваг:',
      barimt.khariltsagchiinSuvgiinKhoch,
    ),
    ['Төлбөрийн хэлбэр:', tulburiinKhelberZagvar(barimt)],
    ['Захиалга авсан ажилтан:', nerUtasKharuulakh(khtMedeelel, barimt.khudaldaaniiTuluulugchiinNer)],
    ['Тvгээлтийн ажилтан:', nerUtasKharuulakh(tugMedeelel, orchin.khandakhErkh?.ajiltniiNer)],
    ['Жолооч:', ''],
  ];

  // Only what lies inside ZurgiinTalbai gets into the picture. The preview and the buttons are
  // placed after it, so they are never part of the receipt.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <ZurgiinTalbai zurag={zurag} urgun={khyamdraltai ? 1400 : 1200}>
        <View style={{ padding: ZAI.x4 }}>
          <BaiguullagiinZuragZagvar />
          <WEMText text={'Зарлагын баримт'.toUpperCase()} style={styles.garchig} />
          <MurniiKhoyorBagana
            zuunGarchig="Санал гомдол:"
            zuunGarchigKhevShinj={styles.gomdol}
            zuunKhevShinj={styles.ner}
            baruunGarchig={nemelt.BarimtanDeerKhevlekhUtasniiDugaar}
            baruunKhevShinj={styles.utga}
          />
          {muruud.map(([garchig, utga]) => (
            <MurniiKhoyorBagana
              key={garchig}
              zuunGarchig={garchig}
              zuunKhevShinj={styles.ner}
              baruunGarchig={utga}
              baruunKhevShinj={styles.utga}
            />
          ))}
          <View style={[styles.mur, styles.tolgoi]}>
            {khusnegtiinBaganuud.map((bagana) => (
              <Nud key={bagana.garchig} bagana={bagana} utga={bagana.garchig} tod />
            ))}
          </View>
          <Khusnegt
            baganuud={khusnegtiinBaganuud}
            muruud={undsen}
            niitGarchig="Нийт барааны дүн"
            baraanuud={undsenBaraanuud}
          />
          {uramshuulsan.length > 0 && (
            <>
              <WEMText text="Хөнгөлөлттэй бараа" style={styles.tod} />
              <Khusnegt
                baganuud={khusnegtiinBaganuud}
                muruud={uramshuulsan}
                niitGarchig="Нийт хөнгөлөлттэй барааны дүн"
                baraanuud={uramshuulsanBaraanuud}
              />
            </>
          )}
          <WEMText text={nemelt.BarimtiinDoorKharagdakhNemeltMedeelel} />
          <WEMText
            text={dansnuudZagvar(tugMedeelel, khajuuMedeelel.khevlekhDaraalalKhariu.kharuulakhDansnuud)}
          />
          <View style={styles.tolgoi} />
          <WEMText text={ognooTsagText(orchin.odoo)} style={{ textAlign: 'right' }} />
        </View>
      </ZurgiinTalbai>
      {avsanZurag && <Image source={{ uri: avsanZurag }} resizeMode="contain" style={styles.avsanZurag} />}
      <View style={{ flexDirection: 'row' }}>
        <Tovch tovchniiNer="Хаах" tovchDarakh={barimtiinZagvarKharuulakhKhaakh} style={{ flex: 1 }} />
        <Tovch
          tovchniiNer="Дахин илгээх"
          tovchDarakh={async () => {
            // There is no address when taking the picture failed or another one is still being
            // taken. The preview of the earlier picture then stays.
            const khayag = await zuragBolgokh();
            if (khayag) setAvsanZurag(khayag);
          }}
          style={{ flex: 1 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  garchig: { textAlign: 'center', fontWeight: 'bold', fontSize: USEG.tom, marginVertical: ZAI.x2 },
  ner: { flex: 0.3 },
  utga: { flex: 0.7, justifyContent: 'flex-start' },
  gomdol: { flex: 1, textAlign: 'right' },
  mur: { flexDirection: 'row', gap: ZAI.x1, paddingVertical: ZAI.x1 },
  tolgoi: { borderBottomWidth: 1, borderBottomColor: UNGU.khuree, marginTop: ZAI.x2 },
  niit: { borderTopWidth: 1, borderTopColor: UNGU.khuree, marginBottom: ZAI.x3 },
  tod: { fontWeight: 'bold' },
  avsanZurag: { width: 200, height: 200, alignSelf: 'center' },
});
