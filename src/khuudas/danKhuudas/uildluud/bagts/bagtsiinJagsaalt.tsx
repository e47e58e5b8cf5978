/*
 * Lists the bundles page by page under a stock filter, and leads on to one bundle or to the making
 * of a new one. The list component holds the filter: ShuultiinMur shows the value of the current
 * page request and changes it through the ref, and bagtsuudAvya turns it into the code that the
 * goods request takes. On both ways forward the operation's name is written to the shared state
 * before the next screen is opened. A date in the route params makes the list refresh itself.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { Baraa } from '#/goods_model/turul';
import {
  formatNumber,
  JagsaaltBeldets,
  Khairtsag,
  MurniiKhoyorBagana,
  TolgoiEngiin,
  TsesniiKharagdakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { baraaniiJagsaaltAvya_observable } from '#/server_client/jagsaaltAvya';
import { butsakh, type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';

/**
 * Declaration merging adds this route to the shared interface, which is how KhuudasProps with the
 * same path knows the type of params.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** The screens of a bundle come back with a new date: its stock has changed. */
    '/danKhuudas/uildluud/bagts/bagtsiinJagsaalt': { sergeekh?: Date } | undefined;
  }
}

/** The stock filter, and what the goods list takes for it. */
const ULDEGDLIIN_SHUULT = { Бүгд: 2, Үлдэгдэлтэй: 0, Үлдэгдэлгүй: 1 } as const;
type UldegdliinShuult = keyof typeof ULDEGDLIIN_SHUULT;
interface Shuult {
  shuukhNukhtsul: UldegdliinShuult;
}
/**
 * Serves as the first filter of the list and as what the filter row shows while there is no page
 * request yet, so the two agree from the start.
 */
const EKHNII_SHUULT: Shuult = { shuukhNukhtsul: 'Бүгд' };

/**
 * Maps the filter's name to its code: 'Үлдэгдэлгүй' sends 1, and a name outside the table would
 * send 0, the same as 'Үлдэгдэлтэй'. The page request itself is passed along whole as shalguur.
 */
const bagtsuudAvya = (khuudas: Khuudas<Shuult>) =>
  baraaniiJagsaaltAvya_observable({
    shalguur: khuudas,
    uldegdelguiBaraaAvakhEsekh: ULDEGDLIIN_SHUULT[khuudas.nemeltNukhtsul.shuukhNukhtsul] ?? 0,
    barimtiinTurul: 'BagtsBaraaniiZakhialga',
    baraaniiTurul: 'Bagts_baraa',
  });

/** The bundles of the branch: goods made up of other goods and sold as one. */
export default function BagtsiinJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/bagts/bagtsiinJagsaalt'>) {
  // Null until the list has mounted, hence the optional calls on it. The filter row and the
  // refresh both reach the list this way, so this screen keeps no copy of the filter.
  const jagsaalt = useRef<JagsaaltBeldetsUildel<Baraa, Shuult>>(null);
  useKharagdakhadSergeekh(params?.sergeekh, () => jagsaalt.current?.khuudasSergeekh());

  function bagtslakh() {
    // Written before neekh, so that the screen being opened already finds the new operation in the
    // shared state.
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BAGTS_ZAKHIALAKH });
    neekh(APPZAM.UILDLUUD.BaraaBagtslakhEkhlel);
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Багц бараа"
        onPressLeft={butsakh}
        onPressRight={() => sergeejButsakh(APPZAM.UNDSEN)}
      />
      <TsesniiKharagdakhZagvar uildel={{ ner: 'Бараа багцлах' }} uildelSongokh={bagtslakh} />
      <JagsaaltBeldets<Baraa, Shuult>
        ref={jagsaalt}
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{
          jagsaaltiinUilchilgeeDuudya: bagtsuudAvya,
          nemeltNukhtsul_ankhniiUtga: EKHNII_SHUULT,
        }}
        khailtiinTailbar="Бараа хайх"
        jagsaaltKhoosonUedKharuulakhText="Бараа олдсонгүй"
        khailtiinDoodTaliinZagvar={(khuudas) => (
          <ShuultiinMur
            songogdson={(khuudas?.nemeltNukhtsul ?? EKHNII_SHUULT).shuukhNukhtsul}
            songokh={(shuukhNukhtsul) => jagsaalt.current?.setnemeltNukhtsul({ shuukhNukhtsul })}
          />
        )}
        JagsaaltandKharagdakhZagvar={BagtsiinKhairtsag}
      />
    </View>
  );
}

interface ShuultiinMurProps {
  songogdson: UldegdliinShuult;
  songokh: (shuult: UldegdliinShuult) => void;
}

/**
 * The buttons follow the keys of ULDEGDLIIN_SHUULT in the order they are written there, so a
 * filter added to that table gets its button without a change here. Object.keys returns plain
 * strings, which is why the cast is needed. The style of the chosen one comes last in its array
 * and so overrides the black of the others.
 */
const ShuultiinMur = ({ songogdson, songokh }: ShuultiinMurProps) => (
  <View style={styles.shuult}>
    {(Object.keys(ULDEGDLIIN_SHUULT) as UldegdliinShuult[]).map((shuult) => (
      <Darakh
        key={shuult}
        aria-selected={shuult === songogdson}
        onPress={() => songokh(shuult)}
        style={styles.shuultiinTovch}
      >
        <WEMText text={shuult} style={[styles.shuultiinNer, shuult === songogdson && styles.songogdson]} />
      </Darakh>
    ))}
  </View>
);

/**
 * Stands outside the component and needs nothing from it, so the cards get the same function on
 * every render. The whole goods object travels in the params, because the next screen takes price,
 * name and stock from it.
 */
function bagtsNeekh(songogdsonBagts: Baraa) {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BAGTS_BARAANII_JAGSAALT });
  neekh(APPZAM.UILDLUUD.BagtsiinMedeelel, { songogdsonBagts });
}

/**
 * A bundle without a stock figure is shown with 0. The price passes through uneBolgokh before it
 * is formatted.
 */
function BagtsiinKhairtsag({ ugugdul }: JagsaaltiinMurProps<Baraa>) {
  const { baarKodniiKhoch, baarKodniiBoginoNer, negjUne, bolomjitUldegdel } = ugugdul;
  return (
    <Khairtsag isTouchable item={ugugdul} onPress={bagtsNeekh} style={styles.khairtsag}>
      <Mur ner="Баар код" utga={baarKodniiKhoch} />
      <Mur ner="Багцын нэр" utga={baarKodniiBoginoNer} />
      <Mur ner="Багцын үнэ" utga={`${formatNumber(uneBolgokh(negjUne))}₮`} ungu={UNGU.tsenkher} />
      <Mur ner="Үлдэгдэл" utga={formatNumber(bolomjitUldegdel ?? 0)} ungu={UNGU.ulaan} />
    </Khairtsag>
  );
}

/**
 * The shares 0.35 and 0.65 are the same in each row, which keeps the values of a card in one
 * column. A value with a colour is also bold; without one the right side gets no style of its own.
 */
const Mur = ({ ner, utga, ungu }: { ner: string; utga?: string | null; ungu?: string }) => (
  <MurniiKhoyorBagana
    zuunGarchig={ner}
    zuunGarchigKhevShinj={{ color: UNGU.textSaaral }}
    zuunKhevShinj={{ flex: 0.35 }}
    baruunGarchig={utga}
    baruunGarchigKhevShinj={ungu ? { color: ungu, fontWeight: 'bold' } : null}
    baruunKhevShinj={{ flex: 0.65 }}
  />
);

const styles = StyleSheet.create({
  shuult: { flexDirection: 'row', justifyContent: 'space-around' },
  shuultiinTovch: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center', paddingHorizontal: ZAI.x2 },
  shuultiinNer: { fontSize: USEG.dund, color: '#000' },
  songogdson: { color: UNGU.todNogoon, fontWeight: 'bold' },
  khairtsag: { flexDirection: 'column', marginHorizontal: ZAI.x2 },
});
