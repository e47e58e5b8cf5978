/*
 * Shows the discounts of a priced document in tabs: those on goods, on the document total and from
 * the matrix. A tab exists only when the document carries that kind, and the chosen label decides
 * which part is drawn. Goods lines share one row layout, with either a single percentage or a list
 * of expiry bands below the name, while the total and matrix discounts share one card. Amounts and
 * percentages come from the document, except the price of a band, which is calculated here. The
 * screen changes nothing itself: a new matrix percentage is chosen through a callback from the
 * route.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { DungiinKhyamdral, MatritsiinMedeelel } from '#/goods_model/barimt';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiKhyamdral,
  type BaraaniiMushgult,
  KHEVIIN_MUSHGULT,
} from '#/goods_model/turul';
import { BaraaniiZurag } from '#/goods_rows/baraaniiZurag';
import { MuriinZuraas } from '#/goods_rows/muriinKhuree';
import {
  BaganiiKhoyorMur,
  formatNumber,
  JagsaaltKhatuuUgugdulteiBeldets,
  Khairtsag,
  KhochNerKharakhZagvar,
  MurniiKhoyorBagana,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { Icon } from '#/khuudas/bureldekhuunKheseg/icon';
import { useZurguud } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { KHURELTSEKH_KHEMJEE, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { Zurguud } from '#/server_client/jagsaalt/zurguud';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';

/** The discounts that a priced document carries. */
export interface KhyamdralteiUgugdul {
  /** Each goods discount with the lines it applies to. */
  khyamdraluud?: (BaraaniiKhyamdral & { baraanuud: Baraa[] })[] | null;
  /** The lines priced by expiry band. */
  musgultiinKhyamdraluud?: Baraa[] | null;
  /**
   * Null, a missing value and an object without fields all mean that there is no such discount.
   */
  dungiinKhyamdral?: DungiinKhyamdral | null;
  matritsiinMedeelel?: MatritsiinMedeelel | null;
}

/**
 * Adds this route to the shared parameter table, so that KhuudasProps can type the parameters by
 * the path. The key must equal the path used in the component's props.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/khyamdarsanBaraa': {
      ugugdul: KhyamdralteiUgugdul;
      /**
       * Decides whether the matrix percentage can be chosen anew from this screen.
       */
      ajillakhGorim: AjillakhGorim;
      /** Opens the matrix choice; true says that it was opened from here. */
      matritsNeekh: (khbkhuudas: true) => void;
    };
  }
}

/**
 * An object without own keys counts as absent. A plain truth test would not do, since {} is truthy
 * and would open an empty tab.
 */
const talbartaiEsekh = (ugugdul?: object | null): boolean => !!ugugdul && Object.keys(ugugdul).length > 0;

/**
 * Returns the labels of the tabs to show, in display order. A document with goods lines and an
 * empty dungiinKhyamdral object gives just 'Барааны'.
 */
function khyamdraliinTurluud(ugugdul: KhyamdralteiUgugdul): string[] {
  const { khyamdraluud, musgultiinKhyamdraluud, dungiinKhyamdral, matritsiinMedeelel } = ugugdul;
  // The labels double as the keys of the switch in zurakh. A label changed here alone would end in
  // its default branch and show the message that nothing was found.
  const turluud: [string, boolean][] = [
    ['Барааны', !!khyamdraluud?.length || !!musgultiinKhyamdraluud?.length],
    ['Баримтын', talbartaiEsekh(dungiinKhyamdral)],
    ['Матриц', talbartaiEsekh(matritsiinMedeelel)],
  ];
  return turluud.filter(([, baigaa]) => baigaa).map(([turul]) => turul);
}

/** The discounts of a document as the server priced it. */
export default function KhyamdarsanBaraa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/khyamdarsanBaraa'>) {
  const { ugugdul, ajillakhGorim, matritsNeekh } = params;
  const { dungiinKhyamdral, matritsiinMedeelel } = ugugdul;
  // Loaded once for the screen and handed down, so the goods rows share it.
  const zurguud = useZurguud(false);
  // The choice is offered in the 'kheviin' and 'zasakh' modes; in others, such as 'kharakh', the
  // row for it is not drawn.
  const matritsSolijBolokh = ajillakhGorim === 'kheviin' || ajillakhGorim === 'zasakh';

  // Gets the label of the chosen tab. The non-null assertions rest on khyamdraliinTurluud, which
  // lists the total and matrix tabs only when their objects have fields.
  function zurakh(turul?: string) {
    switch (turul) {
      case 'Барааны':
        return <BaraaniiKhyamdraluud ugugdul={ugugdul} zurguud={zurguud} />;
      case 'Баримтын':
        // The percentage is passed on its own because the two kinds keep it under different names:
        // khyamdrakhKhuvi here, songogdsonKhuvi in the matrix.
        return (
          <BarimtiinKhyamdral
            khyamdral={dungiinKhyamdral!}
            khuvi={dungiinKhyamdral!.khyamdrakhKhuvi}
            tootssonDuniiNer="Хямдрал тооцсон дүн"
          />
        );
      case 'Матриц':
        return (
          <BarimtiinKhyamdral
            khyamdral={matritsiinMedeelel!}
            khuvi={matritsiinMedeelel!.songogdsonKhuvi}
            tootssonDuniiNer="Баримтын дүн"
            solikh={matritsSolijBolokh ? () => matritsNeekh(true) : null}
          />
        );
      default:
        // Reached when no tab exists, so that a document without discounts gets a message instead
        // of a blank screen.
        return <WEMText text="Хямдралын мэдээлэл олдсонгүй" style={styles.khooson} />;
    }
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <JagsaaltKhatuuUgugdulteiBeldets
        tolgoiAjillagaa={{ khuudasniiNer: 'Хямдралтай бараа', zuunTovch_tolgoi: butsakh }}
        nemeltZagvar_tolgoinDoor={{
          kharuulakhTurul: khyamdraliinTurluud(ugugdul),
          khairtsagKhevShinj: { marginHorizontal: ZAI.x3 },
        }}
        IkhBieZagvar={({ songogdsonTurul }) => (
          <View style={{ padding: ZAI.x2 }}>{zurakh(songogdsonTurul)}</View>
        )}
      />
    </View>
  );
}

interface BaraaniiKhyamdraluudProps {
  ugugdul: KhyamdralteiUgugdul;
  zurguud: Zurguud;
}

/**
 * Draws a card for each goods discount, then one common card for the lines priced by expiry band.
 * Either list may be missing, and both can appear together.
 */
function BaraaniiKhyamdraluud({ ugugdul, zurguud }: BaraaniiKhyamdraluudProps) {
  const { khyamdraluud, musgultiinKhyamdraluud } = ugugdul;
  // The double negation before the second card matters: a bare length of 0 would be handed to
  // React as a number to draw, which React Native does not accept outside a text element.
  return (
    <>
      {khyamdraluud?.map(({ bagtsiinNer, tailbar, baraanuud }, i) => (
        <Khairtsag key={i} style={styles.khairtsag}>
          <WEMText text={bagtsiinNer} style={styles.ner} />
          {!!tailbar && <WEMText text={`Тайлбар: ${tailbar}`} style={styles.tailbar} />}
          {baraanuud.map((baraa, index) => (
            <KhyamdarsanBaraaZagvar
              key={index}
              baraa={baraa}
              zurguud={zurguud}
              suuliinEsekh={index === baraanuud.length - 1}
            >
              <NegKhyamdral baraa={baraa} />
            </KhyamdarsanBaraaZagvar>
          ))}
        </Khairtsag>
      ))}
      {!!musgultiinKhyamdraluud?.length && (
        <Khairtsag style={styles.khairtsag}>
          <WEMText text="Дуусах хугацааны хямдрал" style={styles.ner} />
          {musgultiinKhyamdraluud.map((baraa, index) => (
            <KhyamdarsanBaraaZagvar
              key={index}
              baraa={baraa}
              zurguud={zurguud}
              suuliinEsekh={index === musgultiinKhyamdraluud.length - 1}
            >
              <MushgultuudiinKhyamdral baraa={baraa} />
            </KhyamdarsanBaraaZagvar>
          ))}
        </Khairtsag>
      )}
    </>
  );
}

interface MurProps {
  baraa: Baraa;
  zurguud: Zurguud;
  /**
   * True for the last row of a card, which gets no dividing line below it.
   */
  suuliinEsekh: boolean;
  /**
   * The discount details, which differ between a single percentage and expiry bands.
   */
  children: ReactNode;
}

/** Goods with the discount below their name. */
function KhyamdarsanBaraaZagvar({ baraa, zurguud, suuliinEsekh, children }: MurProps) {
  return (
    <>
      <View style={styles.mur}>
        <BaraaniiZurag baraa={baraa} zurguud={zurguud} />
        <View style={{ flex: 1 }}>
          <View>
            <KhochNerKharakhZagvar ugugdul={baraa} />
          </View>
          {children}
        </View>
      </View>
      {!suuliinEsekh && <MuriinZuraas />}
    </>
  );
}

function NegKhyamdral({ baraa }: { baraa: Baraa }) {
  // Read from the shared state while drawing and without a subscription, so a later change of the
  // group does not redraw the row by itself.
  const tugeegchEsekh = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  // A distributor sees the issued quantity. The fallback to too applies to null and undefined
  // alone, so an issued quantity of 0 is shown as it is.
  const too = tugeegchEsekh ? (baraa.gargasanToo ?? baraa.too) : baraa.too;
  // The quantity is left out when neither number is known; 0 still counts as known.
  return (
    <>
      <View style={styles.khos}>
        <View style={styles.shoshgotoi}>
          <WEMText text="Хямдрал: " style={styles.shoshgo} />
          <WEMText
            text={`${tooBolgokh(baraa.khyamdraliinMedeelel?.khyamdrakhKhuvi)}%`}
            style={styles.khuvi}
          />
        </View>
        {too != null && <Shoshgotoi ner="Тоо: " utga={tooBolgokh(too)} />}
      </View>
      <View>
        <UniinMedeelelKharakhZagvar ugugdul={baraa} khairtsagKhevShinj={styles.une} />
      </View>
    </>
  );
}

/**
 * Shows the undiscounted price struck through with the total quantity, then the bands. The
 * quantity prefers too and falls back to gargasanToo, the other way round from a distributor's
 * view in NegKhyamdral.
 */
function MushgultuudiinKhyamdral({ baraa }: { baraa: Baraa }) {
  // Bands with a zero quantity are filtered out before drawing. The ones that remain get the same
  // converted unit price as the struck-through one, so the prices can be compared.
  return (
    <>
      <View style={styles.khos}>
        <WEMText text={`${formatNumber(uneBolgokh(baraa.negjUne))}₮`} style={styles.khuuchinUne} />
        <Shoshgotoi ner="Нийт тоо: " utga={tooBolgokh(baraa.too ?? baraa.gargasanToo)} />
      </View>
      {baraa.mushgultuud
        ?.filter(({ too }) => !tegEsekh(too))
        .map((mushgult, i) => (
          <MushgultiinKhyamdral key={i} mushgult={mushgult} negjUne={uneBolgokh(baraa.negjUne)} />
        ))}
    </>
  );
}

/**
 * One expiry band with its percentage, quantity and the price that results from them.
 */
function MushgultiinKhyamdral({ mushgult, negjUne }: { mushgult: BaraaniiMushgult; negjUne: number }) {
  const { ekhlekhKhugatsaa, duusakhKhugatsaa, too } = mushgult;
  // Converted first, so that a text such as '15.0000' can be calculated with and is shown as 15.
  const khuvi = tooBolgokh(mushgult.khuvi);
  // The upper bound tells the normal band from the others. Number() makes the comparison work for
  // a bound that arrives as text.
  const kheviinEsekh = Number(duusakhKhugatsaa) === KHEVIIN_MUSHGULT;
  // The percentage is taken off the unit price: 2500 at 20% gives 2500 − 2500 × 20 / 100 = 2000.
  // At 0% the price stays unchanged.
  const une = formatNumber(negjUne - (negjUne * khuvi) / 100);
  // The normal band is labelled as such instead of with a range of days, and its price is called a
  // plain price, not a discounted one.
  return (
    <View style={styles.mushgult}>
      <WEMText
        text={
          kheviinEsekh ? `Хэвийн  ${khuvi}%` : `${ekhlekhKhugatsaa} - ${duusakhKhugatsaa} хоногт ${khuvi}%`
        }
        style={styles.mushgultiinNer}
      />
      <View style={styles.khos}>
        <Shoshgotoi ner="Тоо: " utga={tooBolgokh(too)} />
        <Shoshgotoi ner={kheviinEsekh ? 'Үнэ: ' : 'Хям.үнэ: '} utga={`${une}₮`} />
      </View>
    </View>
  );
}

/**
 * A small caption with a bold value beside it; both sit on one baseline because their font sizes
 * differ.
 */
const Shoshgotoi = ({ ner, utga }: { ner: string; utga?: string | number | null }) => (
  <View style={styles.shoshgotoi}>
    <WEMText text={ner} style={styles.shoshgo} />
    <WEMText text={utga} style={styles.utga} />
  </View>
);

/**
 * Serves both the total discount and the matrix. Fields that the two types share are read from
 * khyamdral; what differs between them comes in separately.
 */
interface BarimtiinKhyamdralProps {
  khyamdral: DungiinKhyamdral | MatritsiinMedeelel;
  khuvi?: string | number | null;
  /**
   * The caption for tootssonDun, which the two kinds of discount name differently.
   */
  tootssonDuniiNer: string;
  /** Opens the choice of another percentage. */
  solikh?: (() => void) | null;
}

/** A discount on the document as a whole. */
function BarimtiinKhyamdral({ khyamdral, khuvi, tootssonDuniiNer, solikh }: BarimtiinKhyamdralProps) {
  // The name, the description and the calculated amount exist under the same names in both types,
  // so no check of the kind is needed.
  const { bagtsiinNer, tailbar, tootssonDun } = khyamdral;
  // Missing amounts are shown as 0₮, and the description is skipped when empty. The percentage
  // appears a second time in the pressable row, written with a space before the sign, when a new
  // choice is allowed.
  return (
    <Khairtsag style={[styles.khairtsag, { borderColor: 'orange', borderWidth: 1 }]}>
      <WEMText text={bagtsiinNer} style={styles.ner} />
      {!!tailbar && <BaganiiKhoyorMur deedGarchig="Тайлбар: " doodGarchig={tailbar} />}
      <MurniiKhoyorBagana zuunGarchig="Хямдралын хувь" baruunGarchig={`${tooBolgokh(khuvi)}%`} />
      <MurniiKhoyorBagana
        zuunGarchig="Хямдарсан дүн"
        baruunGarchig={`${formatNumber(khyamdral.khyamdral ?? 0)}₮`}
      />
      <MurniiKhoyorBagana
        zuunGarchig={tootssonDuniiNer}
        baruunGarchig={`${formatNumber(tootssonDun ?? 0)}₮`}
      />
      {solikh && (
        <Darakh onPress={solikh} style={styles.solikh}>
          <Icon turul="AntDesign" ner="check-circle" ungu={UNGU.nogoon} khemjee={24} />
          <WEMText text="Матрицийн хувь:" style={{ fontSize: USEG.dund }} />
          <WEMText text={`${tooBolgokh(khuvi)} %`} style={styles.songosonKhuvi} />
        </Darakh>
      )}
    </Khairtsag>
  );
}

/**
 * TOO_TEGSHLEKH is spread into the styles of quantities and the old price. The negative space of
 * the bands is a left border with padding, which sets them apart from the line they belong to.
 */
const styles = StyleSheet.create({
  khooson: { textAlign: 'center', color: UNGU.textSaaral, marginTop: ZAI.x8 },
  khairtsag: { flexDirection: 'column' },
  ner: { fontSize: USEG.undsen, fontWeight: 'bold', marginBottom: ZAI.x1 },
  tailbar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  mur: { flexDirection: 'row', gap: ZAI.x3, paddingVertical: ZAI.x2 },
  khos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: ZAI.x3 },
  shoshgotoi: { flexDirection: 'row', alignItems: 'baseline' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  utga: { fontSize: USEG.dund, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  khuvi: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.todNogoon },
  une: { paddingLeft: 0, flexDirection: 'row', justifyContent: 'flex-start' },
  khuuchinUne: {
    fontSize: USEG.dund,
    color: UNGU.textSaaral,
    textDecorationLine: 'line-through',
    ...TOO_TEGSHLEKH,
  },
  mushgult: { marginTop: ZAI.x1, paddingLeft: ZAI.x2, borderLeftWidth: 2, borderLeftColor: UNGU.zuraas },
  mushgultiinNer: { fontSize: USEG.baga, color: UNGU.todNogoon },
  solikh: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    minHeight: KHURELTSEKH_KHEMJEE,
    marginTop: ZAI.x2,
  },
  songosonKhuvi: {
    fontSize: USEG.tom,
    fontWeight: 'bold',
    color: UNGU.todNogoon,
    textDecorationLine: 'underline',
  },
});
