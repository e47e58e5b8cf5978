/*
 * Shows the customers of one loading or of a distributor's request, and starts the actions on
 * them. turuliinKhoch, read once when the screen mounts, decides which of the two it is, and with
 * that the endpoint, the header card and the buttons. The list fetches its own pages and draws
 * rows that report back through undsenUildluud. Ticked customers gather in olonUtga: while it is
 * empty the loading button may show, and its size is given to the selection footer. Completed
 * actions either reload this list or open the loadings screen with a new sergeekh.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JagsaaltBeldets, khochNerKharuulakhFunc, TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { APPZAM } from '#/server_client/appzam';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import { yavtsiinKhyanaltruuShiljikh } from '../../khyanalt/khyanaltNeekh';
import {
  type AchiltiinJolooch,
  type AchiltMedeelel,
  joloochAvya,
  khuseltiinKhochEsekh,
} from '../../shiidverlekhBarimtuud/achilt/achilt';
import {
  achiltBolgokh,
  asuujKhiiye,
  tugeegchiinKhoishluulakhKhuseltButsaakh,
} from '../../shiidverlekhBarimtuud/achilt/uildel';
import { barimtiinMedeelelDuudya, butsaaltiinMedeelelDuudya } from '../../shiidverlekhBarimtuud/barimtAvya';
import {
  barimtiinMedeelelDuudyaKhariu,
  butsaaltiinMedeelelDuudyaKhariu,
} from '../../shiidverlekhBarimtuud/barimtNeekh';
import { udurText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import { SongoltiinKhul, songoltSolikh } from '../../shiidverlekhBarimtuud/songoltiinKhul';
import { achiltAdilEsekh, achiltiinKhochOlokh, jagsaaltiinNemelt } from '../zakhialgiinBorluulalt_tms/durem';
import { KhargalzakhMedeelelZagvar } from './achiltiinMedeelel';
import { type AchiltiinKhariltsagch, type SongogdsonKhariltsagch, songolt, songoltAdilEsekh } from './durem';
import { BorluulaltiinZakhialga_tms, type KhariltsagchiinUildluud } from './mur';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** `sergeekh`: the customers have to be loaded anew. */
    '/danKhuudas/uildluud/burtgel/zakhialgiinJagsaalt': { sergeekh?: Date } | undefined;
  }
}
/**
 * Whoever opens this screen has to fill this entry first, because the screen reads it at mount
 * without a check for its absence.
 */
declare module '#/server_client/tuluv' {
  interface DamjuulakhUtguud {
    '/danKhuudas/uildluud/burtgel/zakhialgiinJagsaalt': {
      ugugdul: AchiltMedeelel;
      shineerBurtgesenJolooch: readonly AchiltiinJolooch[];
      /** The day whose loadings the last screen lists. */
      shuukhOgnoo: string;
    };
  }
}

const { ZakhialgiinBorluulalt_tms, ZakhialgiinJagsaalt: ENE_KHUUDAS, MashiniiJagsaalt } = APPZAM.UILDLUUD;
const { BARAA, BARIMT } = KHOLBOKHZAM.JAGSAALT.SHIIDVERLEKH;

/**
 * Codes without an entry here get the general title set at the header.
 */
const GARCHIG: { readonly [khoch: string]: string } = {
  KhoishluulakhKhariltsagchiinToo: 'Хойшлуулах харилцагчид',
  ShiljuulekhKhariltsagchiinToo: 'Шилжүүлэх харилцагчид',
};

/** The customers of one loading, or those that a distributor asks to be rid of. */
export default function ZakhialgiinJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/burtgel/zakhialgiinJagsaalt'>) {
  // The loadings screen and the dashboard empty both while this screen may still be drawn.
  const [{ ugugdul, shineerBurtgesenJolooch, shuukhOgnoo }] = useState(
    () => tuluvAvya().zakhialgiinJagsaalt_damjuulakhUtga!,
  );
  // An empty code falls back to the default as well, which ?? would not do. Keeping it in state
  // holds rows, requests and buttons to one code even when the shared store changes later.
  const [turuliinKhoch] = useState(() => tuluvAvya().turuliinKhoch || 'TmsZBToo');
  const khuselt = khuseltiinKhochEsekh(turuliinKhoch);
  // Replaced after a refresh, whereas ugugdul stays as it was handed over and serves to find the
  // same loading again.
  const [achilt, setAchilt] = useState(ugugdul);
  // Computed only once, so a refreshed loading does not overwrite a name that the user is typing.
  const [jolooch, setjolooch] = useState(() => joloochAvya(achilt, shineerBurtgesenJolooch));
  // Holds the results of songolt, not the rows themselves, in the form that the vehicle list
  // takes.
  const [olonUtga, setOlonUtga] = useState<SongogdsonKhariltsagch[]>([]);
  const jagsaalt = useRef<JagsaaltBeldetsUildel<AchiltiinKhariltsagch>>(null);

  // The ticks go together with the reload, since a chosen customer may have left the list. Only a
  // ref and a state setter are used, so the empty dependency list cannot leave it with old values.
  const khuudasSergeekh = useCallback(() => {
    setOlonUtga([]);
    jagsaalt.current?.khuudasniiEkhendOchikhSergeekh();
  }, []);
  // A request draws no header card, so only a loading is fetched again besides the list.
  useKharagdakhadSergeekh(params?.sergeekh, () => {
    khuudasSergeekh();
    if (!khuselt) achiltShinechilye();
  });

  /** What the vehicle carries has changed when customers have gone to another one. */
  async function achiltShinechilye() {
    // The search by vehicle number takes just the first 20 results, and achiltAdilEsekh then picks
    // the loading among them. When it is not found, the card keeps the values it had.
    const khariu = await ilgeeye(BARIMT.TMS, {
      khuudasniiDugaar: 0,
      khuudasniiKhemjee: 20,
      khaikhUtga: ugugdul.mashiniiDugaar,
      ...jagsaaltiinNemelt(achiltiinKhochOlokh(turuliinKhoch), { shuukhOgnoo, achaataigKharakh: true }),
    });
    const shine = khariuniiJagsaalt<AchiltMedeelel>(khariu)?.find((neg) => achiltAdilEsekh(neg, ugugdul));
    if (shine) setAchilt(shine);
  }

  // Runs for the back button and is also given to the list for when it is empty. The driver
  // travels along only if the name is filled in and differs: with A stored, typing B hands over B,
  // while clearing the field hands over nothing.
  function zuunTovchniiAjillagaa() {
    const { achiltiinKhoch } = achilt;
    const uurchlugdsun = jolooch !== '' && jolooch !== achilt.jolooch;
    neekh(ZakhialgiinBorluulalt_tms, {
      sergeekh: new Date(),
      ...(uurchlugdsun && { shineJoloochBurtgekh: { jolooch, achiltiinKhoch } }),
    });
  }

  // The typed driver is already part of achigdakh, so the loadings screen gets null instead of a
  // driver to register.
  async function achiltBolgoyo() {
    const { aguulakhuud, mashiniiDugaar, achiltiinKhoch, tugeegchiinKhoch } = achilt;
    const achigdakh = { aguulakhuud, mashiniiDugaar, achiltiinKhoch, tugeegchiinKhoch, jolooch };
    if (await asuujKhiiye(`${mashiniiDugaar ?? ''} машинд ачих уу?`, () => achiltBolgokh([achigdakh])))
      neekh(ZakhialgiinBorluulalt_tms, { sergeekh: new Date(), shineJoloochBurtgekh: null });
  }

  // A falsy result from asuujKhiiye leaves both the list and the ticks as they are, so the user
  // can try again.
  async function songosonBarimtuudiigButsaakh() {
    const tugeegch = khochNerKharuulakhFunc(achilt.tugeegchiinKhoch, achilt.tugeegchiinNer);
    const asuult = `Нийт ${olonUtga.length} харилцагчийг "${tugeegch}" түгээгч рүү БУЦААХ уу?`;
    if (await asuujKhiiye(asuult, () => tugeegchiinKhoishluulakhKhuseltButsaakh(achilt, olonUtga)))
      khuudasSergeekh();
  }

  // Narrows monitoring to the loading's registration day, the code that registered the documents
  // and the customer, whose code goes in as the search text.
  const khyanaltNeekh = (
    garchig: string,
    barimtiinTurul: 'Borluulalt' | 'Butsaalt',
    mur: AchiltiinKhariltsagch,
  ) =>
    yavtsiinKhyanaltruuShiljikh(garchig, udurText(achilt.burtgesenOgnoo), {
      khoch: mur.burtgesenKhoch ?? '',
      barimtiinTurul,
      duriinKhailt: mur.khariltsagchiinKhoch ?? '',
    });

  // Rebuilt on each render, so its functions see the current olonUtga and achilt.
  const undsenUildluud: KhariltsagchiinUildluud = {
    turuliinKhoch,
    // songolt makes a new object on each call, so the choice is compared by content; comparing
    // references would never find a ticked row.
    songogdsonEsekh: (mur) =>
      olonUtga.some((neg) => songoltAdilEsekh(neg, songolt(mur, achilt, turuliinKhoch))),
    // The updater form works on the latest list, so two quick ticks do not overwrite each other.
    barimtShiljuulekh: (mur) =>
      setOlonUtga((umnukh) => songoltSolikh(umnukh, songolt(mur, achilt, turuliinKhoch), songoltAdilEsekh)),
    // Two codes or more lead to monitoring, a single code opens that document, and an empty or
    // null list does nothing. For example, ['A', 'B'] leaves ['B'] in busad and goes to
    // monitoring, while ['A'] leaves it empty and opens A.
    barimtSongokh(mur) {
      const [barimtiinKhoch, ...busad] = mur.Zakhialga ?? [];
      if (busad.length > 0) khyanaltNeekh('Захиалгын баримтууд', 'Borluulalt', mur);
      else if (barimtiinKhoch)
        barimtiinMedeelelDuudya(mur.khariltsagchiinKhoch ?? '', barimtiinKhoch, (barimt) =>
          barimtiinMedeelelDuudyaKhariu(barimt, ENE_KHUUDAS),
        );
    },
    barimtSongokh_butsaalt(mur) {
      const [barimtiinKhoch, ...busad] = mur.Butsaalt ?? [];
      if (busad.length > 0) khyanaltNeekh('Буцаалтын баримтууд', 'Butsaalt', mur);
      else if (barimtiinKhoch)
        butsaaltiinMedeelelDuudya({ barimtiinKhoch }, (barimt) =>
          butsaaltiinMedeelelDuudyaKhariu(barimt, ENE_KHUUDAS),
        );
    },
  };

  // Rows under this excluded code have no check box either, so nothing can be chosen there and no
  // loading started.
  const achikhBolomjtoi = !khuselt && turuliinKhoch !== 'NyaravGargaaguiAchiltiinToo';
  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin
        khuudasniiNer={GARCHIG[turuliinKhoch] ?? 'Түгээлтийн мэдээлэл'}
        onPressLeft={zuunTovchniiAjillagaa}
      />
      {!khuselt && <KhargalzakhMedeelelZagvar ugugdul={achilt} jolooch={jolooch} setjolooch={setjolooch} />}
      <View style={styles.jagsaalt}>
        <JagsaaltBeldets<AchiltiinKhariltsagch, unknown, KhariltsagchiinUildluud>
          ref={jagsaalt}
          jagsaaltbeldekhTurul="axios"
          undsenAjillagaa={{
            // A request is filtered by distributor, with 1 for postponing and 0 for the other
            // kind; a loading is filtered by its own code.
            jagsaaltiinUilchilgeeDuudya: ({ khuudasniiDugaar, khuudasniiKhemjee }) => {
              const khuudas = { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga: '' };
              const { achiltiinKhoch, tugeegchiinKhoch } = achilt;
              return khuselt
                ? jagsaaltAsuuya(BARAA.TMS_TugeegcheesShiljuulekhKhariltsagchid, {
                    ...khuudas,
                    tugeegchiinKhoch,
                    khoishluulakhEsekh: turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo' ? 1 : 0,
                  })
                : jagsaaltAsuuya(BARAA.TMS, { ...khuudas, achiltiinKhoch });
            },
          }}
          JagsaaltandKharagdakhZagvar={BorluulaltiinZakhialga_tms}
          JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
          tsugluulsanMedeelelAvakhTalbar="songogdsonEsekh"
          jagsaaltKhoosonUedKharuulakhText="Харилцагч олдсонгүй"
          jagsaaltKhoosonBolButsakhFunc={zuunTovchniiAjillagaa}
        />
      </View>
      {achikhBolomjtoi && olonUtga.length === 0 && (
        <Tovch
          tovchniiNer="Ачих"
          tovchDarakh={achiltBolgoyo}
          tovchniiKhevShinj={{ backgroundColor: '#dff3e0' }}
          nerniiKhevShinj={{ color: UNGU.todNogoon }}
        />
      )}
      <SongoltiinKhul
        too={olonUtga.length}
        tseverlekh={() => setOlonUtga([])}
        tovchnuud={[
          {
            garchig: 'Шилжүүлэх',
            zurag: 'repeat',
            iconTurul: 'Feather',
            zuragniiUngu: UNGU.undsen,
            // Hands over the refreshed achilt, not the ugugdul that the screen was opened with.
            darakh: () =>
              neekh(MashiniiJagsaalt, {
                ajillakhGorim: 'mashinSolikh',
                khargalzakhMedeelel: achilt,
                olonUtga,
                turuliinKhoch,
              }),
          },
          ...(turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo'
            ? [
                {
                  garchig: 'Буцаах',
                  zurag: 'corner-up-left',
                  iconTurul: 'Feather',
                  zuragniiUngu: UNGU.ulaan,
                  darakh: songosonBarimtuudiigButsaakh,
                },
              ]
            : []),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  jagsaalt: { flex: 1, paddingHorizontal: ZAI.x2 },
});
