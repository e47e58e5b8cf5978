/*
 * Describes a row of the monitoring list and draws it as a card. `barimtiinKhesguud` turns the row
 * into blocks of label and value, already filtered, and the card lays them out under the
 * customer's name and the status badge. A tap hands the unchanged row to
 * `undsenUildluud.barimtSongokh`, so the row also carries fields that are not drawn but are needed
 * for opening the document.
 */
import { StyleSheet, View } from 'react-native';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import {
  Khairtsag,
  KhochNerKharuulakhZagvar,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ognooTsagText } from '#/server_client/ognoo';
import { tooText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import { yavtsiinTuluvZagvarGargakh } from '../yavtsiinTuluv';
import { type KhyanaltiinBarimtiinTurul, TURLIIN_TEMDEG } from './durem';

/** One document of the monitoring list. */
export interface KhyanaltiinMur {
  /**
   * Identifies the document when it is fetched on opening.
   */
  barimtiinKhoch: string;
  /** One of `KhyanaltiinBarimtiinTurul`, as a rule. */
  barimtiinTurul: string;
  /**
   * Decides both the badge and, together with the kind and the user's group, how the document
   * opens.
   */
  suuldKhiigdsenUildel?: string | null;
  /** Who is held responsible for a document that came to nothing. */
  khariutsagch?: string | null;
  khariltsagchiinKhoch: string;
  khariltsagchiinNer: string;
  /**
   * This and the next four fields are not shown on the card. They are copied into the customer
   * when the document opens under the customer of the row.
   */
  khariltsagchiinBulgiinKhoch?: string | null;
  khariltsagchiinSuvgiinKhoch?: string | null;
  nuatTulugchEsekh?: number | string | boolean | null;
  nuatuusChuluulugdsunEsekh?: number | string | boolean | null;
  achiltiinKhoch?: string | null;
  /** 0 credit, else cash. */
  tulburiinKhelber?: Too | null;
  /**
   * Null or undefined hides the line, but 0 is shown, since the check is for a missing value and
   * not for zero.
   */
  niitDun?: Too | null;
  niitUramshuulal?: Too | null;
  niitUramshuulaldUgsunBaraaniiToo?: Too | null;
  /** Coupons: used, and to be used. */
  ashiglasanDun?: Too | null;
  /**
   * Shown only when no coupon has been used yet.
   */
  ashiglakhDun?: Too | null;
  tulukhDun?: Too | null;
  borluulaltiinDun?: Too | null;
  /**
   * Cash and account amounts have their lines left out at zero. They are also passed on as the
   * payment when a distributor opens the document by way of `web`.
   */
  belneer?: Too | null;
  dansaar?: Too | null;
  khudaldaaniiTuluulugchiinKhoch?: string | null;
  khudaldaaniiTuluulugchiinNer?: string | null;
  khudaldaaniiTuluulugchiinUtasniiDugaar?: string | null;
  /**
   * Its presence alone brings the distributor's line; the salesperson's line depends on the name
   * instead.
   */
  tugeegchiinKhoch?: string | null;
  tugeegchiinNer?: string | null;
  tugeegchiinUtasniiDugaar?: string | null;
  burtgesenOgnoo?: string | null;
  /** "YYYY-MM-DD", with or without a time. */
  khurgegdekhOgnoo?: string | null;
}

/**
 * `garchig` is also the React key of the line, and that of the first line is the key of the block,
 * so labels must differ within a block and between the first lines of blocks.
 */
interface Mur {
  garchig: string;
  utga: string;
  ungu?: string;
  garchigUngu?: string;
}

const YAGAAN = '#c2185b';
const KHYAMDARSAN = '#38974a';

/**
 * An empty phone number counts as none, so no empty brackets appear after the name.
 */
const utastai = (ner: string, utas: string | null | undefined) => (utas ? `${ner} (${utas})` : ner);

/** The lines of the card in blocks with a divider between them. Only what is known is shown. */
export function barimtiinKhesguud(mur: KhyanaltiinMur): Mur[][] {
  const { barimtiinTurul, niitDun, tulukhDun, borluulaltiinDun } = mur;
  // A return has its own label for the total and leaves out the discounted and sold amounts.
  const butsaalt = barimtiinTurul === 'Butsaalt';
  // Used coupons win over those still to be used. With 500 used and 300 to be used, the card shows
  // one line, labelled as used, with 500.
  const ashiglasan = tooBolgokh(mur.ashiglasanDun) > 0;
  // Marks a real discount: a total of 1000 with 900 to pay colours both label and amount, while
  // 1000 with 1000 keeps the usual colours.
  const khyamdarsan = tooBolgokh(tulukhDun) !== tooBolgokh(niitDun) ? KHYAMDARSAN : undefined;
  // Either of the two is enough to show both lines, so goods given free appear beside a bonus
  // amount that may be zero.
  const uramshuulaltai =
    tooBolgokh(mur.niitUramshuulal) > 0 || tooBolgokh(mur.niitUramshuulaldUgsunBaraaniiToo) > 0;
  // Lines that do not apply stand as `false`, which keeps the order of lines and blocks fixed
  // whatever is missing. The delivery date keeps only the part before its first space, so a time
  // after it is dropped.
  const khesguud: (Mur | false)[][] = [
    [
      barimtiinTurul === 'Borluulalt' && {
        garchig: 'Төлбөрийн хэлбэр',
        utga: tegEsekh(mur.tulburiinKhelber) ? 'Зээл' : 'Бэлэн',
      },
    ],
    [niitDun != null && { garchig: butsaalt ? 'Нийт дүн' : 'Захиалгын дүн', utga: tooText(niitDun) }],
    uramshuulaltai
      ? [
          { garchig: 'Урамшууллын дүн', utga: tooText(mur.niitUramshuulal), ungu: UNGU.todUndsen },
          {
            garchig: 'Урамшуулсан барааны тоо',
            utga: String(mur.niitUramshuulaldUgsunBaraaniiToo ?? 0),
            ungu: UNGU.todUndsen,
          },
        ]
      : [],
    [
      (ashiglasan || tooBolgokh(mur.ashiglakhDun) > 0) && {
        garchig: ashiglasan ? 'Ашигласан купон' : 'Ашиглах купон',
        utga: tooText(ashiglasan ? mur.ashiglasanDun : mur.ashiglakhDun),
        ungu: YAGAAN,
      },
    ],
    [
      !butsaalt &&
        tulukhDun != null && {
          garchig: 'Хямдарсан дүн',
          utga: tooText(tulukhDun),
          ungu: khyamdarsan,
          garchigUngu: khyamdarsan,
        },
      !butsaalt &&
        borluulaltiinDun != null && {
          garchig: 'Борлуулсан дүн',
          utga: tooText(borluulaltiinDun),
          ungu: UNGU.tsenkher,
        },
      tooBolgokh(mur.belneer) !== 0 && { garchig: 'Бэлэн', utga: tooText(mur.belneer) },
      tooBolgokh(mur.dansaar) !== 0 && { garchig: 'Данс', utga: tooText(mur.dansaar) },
    ],
    [
      mur.khudaldaaniiTuluulugchiinNer != null && {
        garchig: 'ХТ',
        utga: utastai(
          khochNerKharuulakhFunc(mur.khudaldaaniiTuluulugchiinKhoch, mur.khudaldaaniiTuluulugchiinNer),
          mur.khudaldaaniiTuluulugchiinUtasniiDugaar,
        ),
      },
      mur.tugeegchiinKhoch != null && {
        garchig: 'Түгээгч',
        utga: utastai(
          khochNerKharuulakhFunc(mur.tugeegchiinKhoch, mur.tugeegchiinNer),
          mur.tugeegchiinUtasniiDugaar,
        ),
      },
    ],
    [
      mur.burtgesenOgnoo != null && { garchig: 'Огноо', utga: ognooTsagText(mur.burtgesenOgnoo) },
      mur.khurgegdekhOgnoo != null && {
        garchig: 'Хүргэгдэх огноо',
        utga: mur.khurgegdekhOgnoo.split(' ')[0]!,
      },
    ],
  ];
  // Lines go first and blocks after, because a block can become empty only once its `false`
  // entries are gone. The card reads the first line of each block for its key and would fail on an
  // empty one.
  return khesguud
    .map((muruud) => muruud.filter((kheseg) => kheseg !== false))
    .filter(({ length }) => length > 0);
}

/**
 * The statuses whose badge also names, in brackets, who is held responsible.
 */
const KHARIUTSAGCHTAI = ['Tsutsalsan', 'Gargaagui', 'Avaagui'];

/**
 * The responsible one is stored as a code like a status, so the same lookup gives its label. When
 * it is not known the brackets stay empty.
 */
function YavtsiinTemdeg({ suuldKhiigdsenUildel: yavts, khariutsagch }: KhyanaltiinMur) {
  const { garchig, ariinUngu, usegniiUngu } = yavtsiinTuluvZagvarGargakh(yavts);
  return (
    <View style={[styles.yavts, { backgroundColor: ariinUngu }]}>
      <WEMText text={garchig} style={[styles.yavtsiinText, { color: usegniiUngu }]} />
      {KHARIUTSAGCHTAI.includes(yavts ?? '') && (
        <WEMText
          text={`[${khariutsagch ? yavtsiinTuluvZagvarGargakh(khariutsagch).garchig : ''}]`}
          style={[styles.yavtsiinText, { color: 'maroon' }]}
        />
      )}
    </View>
  );
}

type MurProps = JagsaaltiinMurProps<
  KhyanaltiinMur,
  unknown,
  { barimtSongokh: (mur: KhyanaltiinMur) => void }
>;

/** The card of a document in sales monitoring. */
export function YavtsiinKhyanaltBarimtKharagdakhZagvar({
  ugugdul,
  undsenUildluud,
}: Pick<MurProps, 'ugugdul' | 'undsenUildluud'>) {
  // The kind arrives as a plain string, so despite the cast the lookup can find nothing. The card
  // then gets a grey dot and no word.
  const temdeg = TURLIIN_TEMDEG[ugugdul.barimtiinTurul as KhyanaltiinBarimtiinTurul];
  const temdgiinUngu = temdeg?.ungu ?? '#cecece';
  return (
    <Khairtsag isTouchable onPress={() => undsenUildluud.barimtSongokh(ugugdul)} style={styles.khairtsag}>
      <View style={styles.turul}>
        <View style={[styles.tseg, { backgroundColor: temdgiinUngu }]} />
        <WEMText text={temdeg?.ug} style={{ fontSize: USEG.jijig, color: temdgiinUngu }} />
      </View>
      <View style={styles.tolgoi}>
        <KhochNerKharuulakhZagvar
          ner={ugugdul.khariltsagchiinNer}
          khoch={ugugdul.khariltsagchiinKhoch}
          khairtsagKhevShinj={{ flex: 1 }}
        />
        <YavtsiinTemdeg {...ugugdul} />
      </View>
      {barimtiinKhesguud(ugugdul).map((muruud) => (
        <View key={muruud[0]!.garchig} style={styles.kheseg}>
          {muruud.map(({ garchig, utga, ungu, garchigUngu }) => (
            <MurniiKhoyorBagana
              key={garchig}
              zuunGarchig={garchig}
              zuunGarchigKhevShinj={{ color: garchigUngu ?? UNGU.textSaaral }}
              baruunGarchig={utga}
              baruunGarchigKhevShinj={ungu ? { color: ungu } : undefined}
            />
          ))}
        </View>
      ))}
    </Khairtsag>
  );
}

/**
 * The divider is the top border of each block, so it also separates the heading from the first
 * block and leaves none below the last.
 */
const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', alignItems: 'stretch', marginHorizontal: ZAI.x2, paddingTop: ZAI.x1 },
  turul: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x1 },
  tseg: { width: 8, height: 8, borderRadius: 4 },
  tolgoi: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, paddingBottom: ZAI.x2 },
  yavts: {
    flexDirection: 'row',
    gap: ZAI.x1,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    borderRadius: BULAN.dund,
  },
  yavtsiinText: { fontSize: USEG.baga, fontWeight: 'bold' },
  kheseg: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.khuree, paddingVertical: 2 },
});
