/*
 * Draws the screen where waiting loadings are ticked and then loaded or cancelled together. The
 * kind read once at the start picks the title, the summary path and the bulk action from
 * ACHILTIIN_KHOCHUUD. With a summary path, the day summaries are fetched first, and the day of the
 * first one goes into the filter that the list starts from; without one, the list is drawn at
 * once. Rows get their handlers through undsenUildluud, and each action that succeeds here ends in
 * shinechilye, which empties the selection and loads again. Typed drivers are kept apart from the
 * rows and joined to them just before sending.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  JagsaaltBeldets,
  khochNerKharuulakhFunc,
  SoligddogIconFunc,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { AchaalaaguiJagsaalt, Achaalal } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { JagsaaltaasSongokhTsonkh } from '#/khuudas/bureldekhuunKheseg/jagsaaltaasSongokhTsonkh';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { type KhuseltiinShaltgaan, shaltgaanuudAvya } from '../../khariltsagch/khariltsagchiinKhuselt';
import type { AchiltiinJolooch, AchiltMedeelel } from '../../shiidverlekhBarimtuud/achilt/achilt';
import {
  achiltBolgokh,
  asuujKhiiye,
  nyaBatlaaguigTsutslaya,
  tugeegchiinKhoishluulakhKhuseltButsaakh,
} from '../../shiidverlekhBarimtuud/achilt/uildel';
import { udurText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import { SongoltiinKhul, songoltSolikh } from '../../shiidverlekhBarimtuud/songoltiinKhul';
import {
  ACHILTIIN_KHOCHUUD,
  type AchiltiinNukhtsul,
  achiltAdilEsekh,
  achiltiinKhochOlokh,
  bichsenJoloochShinechlekh,
  jagsaaltiinNemelt,
  joloochtoiAchiltuud,
  type TmsTolgoiMedeelel,
} from './durem';
import { type AchiltiinUildluud, KhyanaltiinMedeelelKharagdakhZagvar } from './mur';
import { Toim } from './toim';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/zakhialgiinBorluulalt_tms':
      | {
          /** Everything has to be loaded anew. */
          sergeekh?: Date;
          /** The driver typed in the customer list of a loading. */
          shineJoloochBurtgekh?: AchiltiinJolooch | null;
        }
      | undefined;
  }
}

/** The vehicle loadings of a day, or what distributors ask for, as they wait for the transport manager. */
export default function Shiidverlekh_tms_zakhBor({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/burtgel/zakhialgiinBorluulalt_tms'>) {
  // The dashboard empties the code while this screen may still be drawn.
  const [turuliinKhoch] = useState(() => achiltiinKhochOlokh(tuluvAvya().turuliinKhoch));
  const { garchig, toimiinZam, bugdiinUildel } = ACHILTIIN_KHOCHUUD[turuliinKhoch];
  // Stays 'achaallaj' for kinds without toimiinZam, as nothing is fetched for them, so the loading
  // sign below also tests toimiinZam.
  const [toimuud, setToimuud] = useState<TmsTolgoiMedeelel[] | 'achaallaj' | 'amjiltgui'>('achaallaj');
  const [nukhtsul, setNukhtsul] = useState<AchiltiinNukhtsul>({ shuukhOgnoo: '', achaataigKharakh: true });
  const [songogdson, setSongogdson] = useState<AchiltMedeelel[]>([]);
  const [bichsenJolooch, setBichsenJolooch] = useState<AchiltiinJolooch[]>([]);
  const [shaltgaanuud, setShaltgaanuud] = useState<KhuseltiinShaltgaan[]>();
  // Null keeps the reason dialog closed; an array opens it. It is held apart from shaltgaanuud so
  // that closing the dialog does not lose the loaded reasons.
  const [songokhShaltgaanuud, setSongokhShaltgaanuud] = useState<KhuseltiinShaltgaan[] | null>(null);
  // Empty while the list is not drawn, which is why each call through it uses "?.".
  const jagsaalt = useRef<JagsaaltBeldetsUildel<AchiltMedeelel, AchiltiinNukhtsul>>(null);
  /** Whose customer list was opened last. */
  const neesenAchilt = useRef<string | null | undefined>(null);
  // Number of the newest summary request; answers to older ones are recognised by it and dropped.
  const suuliinAsuult = useRef(0);

  // Runs on opening, on new params, on coming back and after each finished action. The selection
  // goes first, since its loadings may no longer be in the reloaded list.
  async function shinechilye() {
    setSongogdson([]);
    // Without summaries there is nothing to fetch here, so the list itself is told to reload.
    if (!toimiinZam) return jagsaalt.current?.khuudasniiEkhendOchikhSergeekh();
    // Also takes the list off the screen, because beldsen turns false. It is mounted anew when the
    // answer comes and so starts from the new filter.
    setToimuud('achaallaj');
    suuliinAsuult.current += 1;
    const asuult = suuliinAsuult.current;
    const shine = khariuniiJagsaalt<TmsTolgoiMedeelel>(await ilgeeye(toimiinZam));
    // If request 1 is still running when request 2 starts, the counter is 2 by the time answer 1
    // arrives, and that answer is ignored. Without this a slow old answer could overwrite the
    // newer one.
    if (asuult !== suuliinAsuult.current) return;
    // A missing list is a failure and offers a retry. An empty array is truthy, passes on and
    // leads to the "no orders" text instead.
    if (!shine) return setToimuud('amjiltgui');
    // Set before the summaries, because those are what lets the list mount, and it must find the
    // right day by then. A reload therefore goes back to the first day and switches the
    // loaded-only filter on again.
    setNukhtsul({ shuukhOgnoo: udurText(shine[0]?.ognoo), achaataigKharakh: true });
    setToimuud(shine);
  }

  // Runs on mount and whenever the params object is replaced, so a caller asks for a reload by
  // passing new params.
  useEffect(() => {
    tuluvUgukh({ zakhialgiinJagsaalt_damjuulakhUtga: null });
    if (params?.sergeekh) {
      // Copied out before the ref is emptied: the updater below may run later, when the ref
      // already holds null.
      const neesen = neesenAchilt.current;
      neesenAchilt.current = null;
      setBichsenJolooch((umnukh) => bichsenJoloochShinechlekh(umnukh, neesen, params.shineJoloochBurtgekh));
    }
    shinechilye();
  }, [params]);
  // Back from the vehicles, where a loading was moved without an answer.
  useKharagdakhadSergeekh(null, shinechilye);
  // Reasons are needed for cancelling alone, and one load per mount is enough.
  useEffect(() => {
    if (bugdiinUildel === 'Цуцлах') shaltgaanuudAvya(setShaltgaanuud);
  }, []);

  // The filter lives in two places: the state feeds the drawing and the customer list, while the
  // list keeps its own copy. Old rows and the page number are cleared before the list gets the new
  // filter, so that rows of two filters don't mix. The selection is left as it is; a caller that
  // needs it emptied does so itself.
  function nukhtsulSolikh(shine: AchiltiinNukhtsul) {
    setNukhtsul(shine);
    jagsaalt.current?.setJagsaalt([]);
    jagsaalt.current?.setkhuudasniiDugaar(0);
    jagsaalt.current?.setnemeltNukhtsul(shine);
  }

  async function achiltBolgoyo() {
    // Joined once before the question, so the loadings that are sent and those whose typed drivers
    // are forgotten afterwards are the same.
    const achigdakh = joloochtoiAchiltuud(songogdson, bichsenJolooch);
    const asuult = `Сонгосон ${songogdson.length} машиныг ачилт болгох уу?`;
    // A refusal or a failure leaves the selection and typed drivers as they were, ready for
    // another try.
    if (!(await asuujKhiiye(asuult, () => achiltBolgokh(achigdakh)))) return;
    // Forgets the typed drivers of the loadings just sent and keeps the rest: with three typed and
    // two of those loadings sent, one remains.
    setBichsenJolooch((umnukh) =>
      umnukh.filter((neg) => !achigdakh.some((achilt) => achiltAdilEsekh(achilt, neg))),
    );
    shinechilye();
  }

  // First half of cancelling: it checks that reasons exist, asks, and opens the dialog. The
  // cancelling itself waits for shaltgaanaarTsutslakh, which runs once a reason is picked. Reasons
  // still loading and an empty list of reasons both end in the warning.
  async function nyaBatlaaguigTsutslakh() {
    if (!shaltgaanuud?.length) return sanuulga('Мэдээлэл олдсонгүй.', 'Шалтгааны экселийг татаж оруулна уу!');
    if (await asuuya('Анхаар', `Сонгосон ${songogdson.length} машиныг цуцлах уу?`))
      setSongokhShaltgaanuud([...shaltgaanuud]);
  }

  // Second half of cancelling: the one picked reason is put on each selected loading. The list is
  // reloaded, and the selection emptied, only if the call reports success.
  async function shaltgaanaarTsutslakh({ ner: shaltgaan }: KhuseltiinShaltgaan) {
    const tsutslakh = joloochtoiAchiltuud(songogdson, bichsenJolooch).map((achilt) => ({
      ...achilt,
      shaltgaan,
    }));
    if (await nyaBatlaaguigTsutslaya(tsutslakh)) shinechilye();
  }

  // Built anew at each render, so the handlers see the current selection, filter and typed
  // drivers.
  const undsenUildluud: AchiltiinUildluud = {
    turuliinKhoch,
    songogdsonMashinuud: songogdson,
    shineerBurtgesenJolooch: bichsenJolooch,
    // Uses the same comparison as the tick in the row, so the mark and the selection can't
    // disagree about which loading is meant.
    mashinSongokh: (achilt) => setSongogdson((umnukh) => songoltSolikh(umnukh, achilt, achiltAdilEsekh)),
    // Remembers the loading, since a driver typed there comes back in params and has to be matched
    // with it. The shared value is written before the screen is opened so that it is already in
    // place.
    jagsaaltSongokh(achilt) {
      neesenAchilt.current = achilt.achiltiinKhoch;
      const { shuukhOgnoo } = nukhtsul;
      tuluvUgukh({
        zakhialgiinJagsaalt_damjuulakhUtga: {
          ugugdul: achilt,
          shineerBurtgesenJolooch: bichsenJolooch,
          shuukhOgnoo,
        },
      });
      neekh(APPZAM.UILDLUUD.ZakhialgiinJagsaalt);
    },
    // Only opens the vehicle list in its moving mode. Nothing has changed yet, so there is no
    // reload here; that happens on return.
    async achiltShiljuulya(achilt) {
      if (await asuuya('Анхаар', `${achilt.mashiniiDugaar ?? ''} машины ачилтыг шилжүүлэх үү?`))
        neekh(APPZAM.UILDLUUD.MashiniiJagsaalt, {
          ajillakhGorim: 'achiltShiljuulekh',
          khargalzakhMedeelel: achilt,
          turuliinKhoch,
        });
    },
    async barimtButsaakh(achilt) {
      const tugeegch = khochNerKharuulakhFunc(achilt.tugeegchiinKhoch, achilt.tugeegchiinNer);
      const asuult = `Хойшлуулах хүсэлтийг "${tugeegch}" түгээгч рүү БУЦААХ уу?`;
      if (await asuujKhiiye(asuult, () => tugeegchiinKhoishluulakhKhuseltButsaakh(achilt))) shinechilye();
    },
  };

  const { achaataigKharakh } = nukhtsul;
  // Tells whether the list may be drawn. Without toimiinZam it is true at once; with it, loading,
  // failure and an empty array all give false, and one summary is enough for true.
  const beldsen = !toimiinZam || (Array.isArray(toimuud) && toimuud.length > 0);
  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin khuudasniiNer={garchig} onPressLeft={() => sergeejButsakh(APPZAM.UNDSEN)} />
      {toimiinZam && toimuud === 'achaallaj' && <Achaalal />}
      {toimuud === 'amjiltgui' && <AchaalaaguiJagsaalt dakhinAsuukh={shinechilye} />}
      {toimiinZam && beldsen && (
        <Toim
          toimuud={toimuud as TmsTolgoiMedeelel[]}
          songogdsonUdur={nukhtsul.shuukhOgnoo}
          barimtiinOgnooUurchlukh={(shuukhOgnoo) => {
            // The ticked loadings belong to the day being left; kept, they would be sent together
            // with those of the new day.
            setSongogdson([]);
            nukhtsulSolikh({ shuukhOgnoo, achaataigKharakh });
          }}
        />
      )}
      {toimiinZam && Array.isArray(toimuud) && !beldsen && (
        <WEMText text="Шийдвэрлэх захиалга байхгүй байна..." style={styles.khooson} />
      )}
      {beldsen && (
        <View style={styles.jagsaalt}>
          <JagsaaltBeldets<AchiltMedeelel, AchiltiinNukhtsul, AchiltiinUildluud>
            ref={jagsaalt}
            jagsaaltbeldekhTurul="axios"
            undsenAjillagaa={{
              nemeltNukhtsul_ankhniiUtga: nukhtsul,
              // Paging fields pass through unchanged, while the filter is translated for the kind
              // by jagsaaltiinNemelt. That part is spread last, so it wins where names coincide.
              jagsaaltiinUilchilgeeDuudya: ({ nemeltNukhtsul, ...khuudas }) =>
                jagsaaltAsuuya(KHOLBOKHZAM.JAGSAALT.SHIIDVERLEKH.BARIMT.TMS, {
                  ...khuudas,
                  ...jagsaaltiinNemelt(turuliinKhoch, nemeltNukhtsul),
                }),
            }}
            JagsaaltandKharagdakhZagvar={KhyanaltiinMedeelelKharagdakhZagvar}
            JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
            tsugluulsanMedeelelAvakhTalbar="songogdsonMashinuud"
            khailtiinTailbar="Машин хайх"
            jagsaaltKhoosonUedKharuulakhText="Машин олдсонгүй"
            khailtiinBaruunTaliinZagvar={() => (
              <SoligddogIconFunc
                garchig="Ачаатай"
                idevkhteiTuluv={achaataigKharakh}
                tuluvSolikh={() => nukhtsulSolikh({ ...nukhtsul, achaataigKharakh: !achaataigKharakh })}
              />
            )}
          />
        </View>
      )}
      <SongoltiinKhul
        too={songogdson.length}
        tseverlekh={() => setSongogdson([])}
        tovchnuud={
          bugdiinUildel === 'Цуцлах'
            ? [
                {
                  garchig: 'Цуцлах',
                  zurag: 'delete',
                  zuragniiUngu: UNGU.ulaan,
                  ungu: '#ffe3e3',
                  darakh: nyaBatlaaguigTsutslakh,
                },
              ]
            : [
                {
                  garchig: 'Ачих',
                  zurag: 'truck-loading',
                  iconTurul: 'FontAwesome5',
                  zuragniiUngu: UNGU.nogoon,
                  ungu: '#dff3e0',
                  darakh: achiltBolgoyo,
                },
              ]
        }
      />
      <JagsaaltaasSongokhTsonkh
        garchig="Шалтгаан сонгох:"
        dialogKharuulakh={songokhShaltgaanuud !== null}
        setdialogKharuulakh={() => setSongokhShaltgaanuud(null)}
        jagsaalt={songokhShaltgaanuud}
        setjagsaalt={setSongokhShaltgaanuud}
        utgaSongokh={shaltgaanaarTsutslakh}
        dugaarlaltKharuulakh
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  jagsaalt: { flex: 1, paddingHorizontal: ZAI.x2 },
  khooson: { flex: 1, textAlign: 'center', marginTop: 200, fontSize: USEG.undsen, color: UNGU.textSaaral },
});
