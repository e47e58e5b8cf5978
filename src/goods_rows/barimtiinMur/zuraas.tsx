/** The blocks under the head of a document line: what it is made up of, what was taken off it, and its buttons. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  findIndexNukhtsul_duusakhOgnoo,
  findIndexNukhtsul_tsuvral_duusakhOgnoo,
  findIndexNukhtsul_tsuvral_nariivchlal,
} from '#/goods_model/adilkhan';
import { negEsekh, tooBolgokh } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiMushgult,
  KHEVIIN_MUSHGULT,
  type Savlagaa,
  type Too,
  type Tsuvral,
  ZADGAI,
} from '#/goods_model/turul';
import { formatNumber, MurniiKhoyorBagana, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BuuruulsanToo } from '../khurgeltiinTovchBurduulekh';
import { MuriinZuraas } from '../muriinKhuree';
import type { BarimtiinMurProps } from '../turul';
import {
  khugatsaaniiText,
  ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa,
  ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo,
  ZuraasniiDoorKharagdakhZagvar_Savlagaa,
  ZuraasniiDoorKharagdakhZagvar_Tsuvral,
} from '../zuraas';
import { butsaaltEsekh, zuruuEsekh } from './durem';

const tootoi = (mur: { too?: Too | null }): boolean => tooBolgokh(mur.too) > 0;

const erembelekh = <T,>(murnuud: readonly T[], utga: (mur: T) => string | number): T[] =>
  [...murnuud].sort((a, b) => (utga(a) < utga(b) ? -1 : utga(a) > utga(b) ? 1 : 0));
export const khugatsaagaar = (mushgultuud: readonly BaraaniiMushgult[]): BaraaniiMushgult[] =>
  erembelekh(mushgultuud, (m) => tooBolgokh(m.duusakhKhugatsaa));
const ognoogoor = (mushgultuud: readonly BaraaniiMushgult[]): BaraaniiMushgult[] =>
  erembelekh(mushgultuud, (m) => m.duusakhOgnoo ?? '');

/** The packages with a quantity, each with its lots and serials. */
export function SavlagaanuudiinZuraas({ savlagaanuud }: { savlagaanuud?: readonly Savlagaa[] | null }) {
  return savlagaanuud?.filter(tootoi).map((savlagaa, i) => (
    <View key={i} style={styles.savlagaa}>
      <ZuraasniiDoorKharagdakhZagvar_Savlagaa ugugdul={savlagaa} />
      <View style={styles.dotor}>
        {savlagaa.mushgultuud?.filter(tootoi).map((mushgult, j) => (
          <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo key={j} ugugdul={mushgult} />
        ))}
        {savlagaa.tsuvraluud?.filter(tootoi).map((tsuvral, j) => (
          <ZuraasniiDoorKharagdakhZagvar_Tsuvral key={j} ugugdul={tsuvral} savlagaa={savlagaa} />
        ))}
      </View>
    </View>
  ));
}

interface BuuruulsanProps {
  ankhniiToo?: Too | null;
  too?: Too | null;
  darakh: () => void;
}

/** What was taken off a line; nothing while its quantity is the first one. */
export function BuuruulsanZuraas({ ankhniiToo, too, darakh }: BuuruulsanProps) {
  if (ankhniiToo == null || tooBolgokh(ankhniiToo) === tooBolgokh(too)) return null;
  return (
    <View style={styles.buuruulsan}>
      <WEMText text="Бууруулсан:" style={{ fontSize: USEG.baga }} />
      <BuuruulsanToo ankhniiToo={ankhniiToo} too={too ?? 0} darakh={darakh} />
    </View>
  );
}

/** A block with the buttons of the line at its right. */
export function TovchtoiMur({ tovchnuud, children }: { tovchnuud: ReactNode; children?: ReactNode }) {
  return (
    <>
      <MuriinZuraas />
      <View style={styles.mur}>
        <View style={{ flex: 1 }}>{children}</View>
        {tovchnuud}
      </View>
    </>
  );
}

interface ZadargaaniiProps {
  baraa: Baraa;
  uurchlugdsun?: Baraa | null;
  turuliinKhoch: string;
  tovchnuud: ReactNode;
}

/** The line's own package, when it stands for one. */
function uuriinSavlagaa({ savlagaaniiKhoch, savlagaaniiNer, khairtsganDakhiToo }: Baraa): Savlagaa | null {
  if (!savlagaaniiKhoch || savlagaaniiKhoch === ZADGAI.khoch) return null;
  return { khoch: savlagaaniiKhoch, ner: savlagaaniiNer, khairtsganDakhiToo };
}

interface ShiljuulekhProps extends ZadargaaniiProps, BuuruulsanProps {}

/** Goods that change hands: the first quantities, and what is left of them. */
export function ShiljuulekhZuraas({
  baraa,
  uurchlugdsun,
  turuliinKhoch,
  tovchnuud,
  ...buuruulsan
}: ShiljuulekhProps) {
  const savlagaa = uuriinSavlagaa(baraa);
  const zadgai = !baraa.tsuvraluud?.length && !baraa.mushgultuud?.length;
  const mushguultuud = uurchlugdsun?.mushgultuud?.length ? uurchlugdsun.mushgultuud : baraa.mushgultuud;
  const tsuvraluud = uurchlugdsun?.tsuvraluud?.length ? uurchlugdsun.tsuvraluud : baraa.tsuvraluud;
  const odooginMushgult = (mushgult: BaraaniiMushgult) =>
    mushguultuud?.find((m) =>
      mushgult.savlagaaniiTsuvral
        ? findIndexNukhtsul_tsuvral_duusakhOgnoo(m, mushgult)
        : findIndexNukhtsul_duusakhOgnoo(m, mushgult),
    );
  const odooginTsuvral = (tsuvral: Tsuvral) =>
    tsuvraluud?.find((t) => findIndexNukhtsul_tsuvral_nariivchlal(t, tsuvral));
  const tooniiKheseg = (
    mur: { too?: Too | null; ankhniiGargasanToo?: Too | null },
    odoogin?: { too?: Too | null },
  ) => {
    const too = odoogin?.too ?? mur.too ?? 0;
    const { ankhniiGargasanToo: ankhniiToo } = mur;
    return ankhniiToo == null || tooBolgokh(ankhniiToo) === tooBolgokh(too) ? (
      <WEMText text={formatNumber(mur.too ?? 0)} style={styles.too} />
    ) : (
      <BuuruulsanToo ankhniiToo={ankhniiToo} too={too} darakh={buuruulsan.darakh} />
    );
  };
  const khugatsaatai =
    negEsekh(baraa.duusakhKhugatsaataiEsekh) &&
    baraa.duusakhKhugatsaa != null &&
    tooBolgokh(baraa.duusakhKhugatsaa) !== KHEVIIN_MUSHGULT;
  const khuleenAvakhEsekh = turuliinKhoch === 'ShiljuuljAvakh';

  return (
    <TovchtoiMur tovchnuud={tovchnuud}>
      {khugatsaatai && <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={baraa} tooKharuulakhgui />}
      {savlagaa && <ZuraasniiDoorKharagdakhZagvar_Savlagaa ugugdul={savlagaa} tooKharuulakhgui />}
      {khuleenAvakhEsekh && <UuriinMushgult baraa={baraa} urt="100%" />}
      {zadgai && <BuuruulsanZuraas {...buuruulsan} />}
      <View style={savlagaa && styles.dotor}>
        {baraa.mushgultuud?.map((mushgult, i) => (
          <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo
            key={i}
            ugugdul={mushgult}
            tooKharuulakhgui
            urt="100%"
            style={styles.saaral}
            nemeltZagvar={tooniiKheseg(mushgult, odooginMushgult(mushgult))}
          />
        ))}
        {baraa.tsuvraluud?.map((tsuvral, i) => (
          <ZuraasniiDoorKharagdakhZagvar_Tsuvral
            key={i}
            ugugdul={tsuvral}
            tooKharuulakhgui
            urt="100%"
            style={styles.saaral}
            nemeltZagvar={() => tooniiKheseg(tsuvral, odooginTsuvral(tsuvral))}
          />
        ))}
      </View>
    </TovchtoiMur>
  );
}

/** The one lot and the one serial that a line stands for. */
function UuriinMushgult({ baraa, urt }: { baraa: Baraa; urt: '50%' | '100%' }) {
  return (
    <>
      {!!baraa.duusakhOgnoo && (
        <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo ugugdul={baraa} tooKharuulakhgui urt={urt} />
      )}
      {!!baraa.tsuvral && (
        <ZuraasniiDoorKharagdakhZagvar_Tsuvral
          ugugdul={{
            tsuvral: baraa.tsuvral,
            savlagaaniiTsuvral: baraa.savlagaaniiTsuvral,
            duusakhOgnoo: baraa.duusakhOgnoo,
          }}
          tooKharuulakhgui
          urt={urt}
        />
      )}
    </>
  );
}

type Shaltgaanuud = BarimtiinMurProps['undsenUildluud']['baraaniiShaltgaanuud'];

/** Returned goods: what came back, and why. */
export function ButsaaltiinZuraas({ baraa, shaltgaanuud }: { baraa: Baraa; shaltgaanuud?: Shaltgaanuud }) {
  const { savlagaaniiTsuvral, tsuvral, duusakhOgnoo, savlagaanuud } = baraa;
  if (!savlagaaniiTsuvral && !tsuvral && !duusakhOgnoo && !savlagaanuud?.length) return null;
  const savlagaa = uuriinSavlagaa(baraa);
  return (
    <>
      <MuriinZuraas />
      {savlagaa && <ZuraasniiDoorKharagdakhZagvar_Savlagaa ugugdul={savlagaa} tooKharuulakhgui />}
      <UuriinMushgult baraa={baraa} urt="50%" />
      <View style={!!duusakhOgnoo && styles.dotor}>
        {savlagaanuud
          ?.filter((s) => s.khoch !== ZADGAI.khoch && tootoi(s))
          .map((s, i) => (
            <ZuraasniiDoorKharagdakhZagvar_Savlagaa key={i} ugugdul={s} />
          ))}
      </View>
      {!!shaltgaanuud?.length && (
        <View style={styles.shaltgaanuud}>
          <WEMText text="Шалтгаан:" style={{ fontSize: USEG.baga }} />
          {shaltgaanuud.map(({ SHALTGAAN, BUTSAAKHTOO }, i) => (
            <MurniiKhoyorBagana
              key={i}
              zuunGarchig={`${i + 1}. ${SHALTGAAN}`}
              zuunKhevShinj={{ flex: 0.75 }}
              baruunGarchig={formatNumber(BUTSAAKHTOO)}
              baruunKhevShinj={{ flex: 0.25 }}
              baruunGarchigKhevShinj={{ color: '#ff4335' }}
            />
          ))}
        </View>
      )}
    </>
  );
}

interface BusadProps extends ZadargaaniiProps {
  barimt: BarimtiinMurProps['undsenUildluud']['barimt'];
  shaltgaanuud?: Shaltgaanuud;
}

/** The block of every document but deliveries and goods that change hands. */
export function BusadZuraas({ baraa, turuliinKhoch, tovchnuud, barimt, shaltgaanuud }: BusadProps) {
  const { savlagaanuud, tsuvraluud, mushgultuud } = baraa;
  const zuruu = zuruuEsekh(turuliinKhoch);
  const mashin = turuliinKhoch === 'mashiniiBorluulalt';

  if ((zuruu || mashin) && savlagaanuud?.length)
    return (
      <>
        <MuriinZuraas />
        <SavlagaanuudiinZuraas savlagaanuud={savlagaanuud} />
      </>
    );
  if (zuruu && tsuvraluud?.length)
    return (
      <>
        <MuriinZuraas />
        {tsuvraluud.map((tsuvral, i) => (
          <ZuraasniiDoorKharagdakhZagvar_Tsuvral key={i} ugugdul={tsuvral} />
        ))}
      </>
    );
  if (butsaaltEsekh(turuliinKhoch)) return <ButsaaltiinZuraas baraa={baraa} shaltgaanuud={shaltgaanuud} />;
  if (turuliinKhoch === 'BagtsBaraaGargakhToo')
    return (
      <TovchtoiMur tovchnuud={tovchnuud}>
        <WEMText text={`Захиалсан:   ${baraa.burtgesenOgnoo ?? ''}`} style={styles.saaralText} />
      </TovchtoiMur>
    );
  if (zuruu && mushgultuud?.length)
    return (
      <>
        <MuriinZuraas />
        {ognoogoor(mushgultuud).map((mushgult, i) => (
          <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo key={i} ugugdul={mushgult} />
        ))}
      </>
    );
  if (turuliinKhoch === 'TugeegcheesAguulakhButsaaltZuruu')
    return mushgultuud?.length ? (
      <>
        <MuriinZuraas />
        {ognoogoor(mushgultuud).map((mushgult, i) => (
          <View key={i}>
            <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo ugugdul={mushgult} />
            <View style={styles.dotor}>
              <SavlagaanuudiinZuraas savlagaanuud={mushgult.savlagaanuud} />
            </View>
          </View>
        ))}
      </>
    ) : mushgultuud == null && savlagaanuud?.length ? (
      <>
        <MuriinZuraas />
        <SavlagaanuudiinZuraas savlagaanuud={savlagaanuud} />
      </>
    ) : null;
  if (turuliinKhoch === 'BagtsBaraaBeldekhToo' || turuliinKhoch === 'BagtsZadlakhKhuselt') {
    const too = turuliinKhoch === 'BagtsZadlakhKhuselt' ? baraa.gargakhToo : baraa.undsenGargakhToo;
    return (
      <TovchtoiMur tovchnuud={tovchnuud}>
        <View style={{ flexDirection: 'row' }}>
          <WEMText text="1 багцад орох тоо: " style={styles.saaralText} />
          <WEMText
            text={tooBolgokh(too) / (tooBolgokh(barimt?.too) || 1)}
            style={{ fontSize: USEG.dund, fontWeight: 'bold' }}
          />
        </View>
      </TovchtoiMur>
    );
  }
  if (mashin && mushgultuud?.length)
    return (
      <>
        <MuriinZuraas />
        {khugatsaagaar(ognoogoor(mushgultuud.filter(tootoi))).map((mushgult, i) => (
          <View key={i}>
            {mushgult.duusakhOgnoo && khugatsaaniiText(mushgult) === null ? (
              <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo ugugdul={mushgult} />
            ) : (
              <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={mushgult} />
            )}
            <View style={styles.dotor}>
              <SavlagaanuudiinZuraas savlagaanuud={mushgult.savlagaanuud} />
            </View>
          </View>
        ))}
      </>
    );
  const khugatsaatai = negEsekh(baraa.duusakhKhugatsaataiEsekh) && khugatsaaniiText(baraa) !== null;
  if (!khugatsaatai && !tovchnuud) return null;
  return (
    <TovchtoiMur tovchnuud={tovchnuud}>
      {khugatsaatai && <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={baraa} tooKharuulakhgui />}
    </TovchtoiMur>
  );
}

const styles = StyleSheet.create({
  savlagaa: { marginBottom: 10 },
  dotor: { marginLeft: 20 },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  buuruulsan: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: ZAI.x2,
    borderRadius: BULAN.baga,
    backgroundColor: '#fdeef1',
  },
  too: { fontSize: USEG.undsen, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  saaral: { backgroundColor: '#ececec82' },
  saaralText: { fontSize: 15, color: UNGU.textSaaral },
  shaltgaanuud: {
    marginTop: ZAI.x2,
    padding: ZAI.x2,
    borderWidth: 1,
    borderColor: '#833ab4',
    borderRadius: BULAN.baga,
    backgroundColor: '#fff',
  },
});
