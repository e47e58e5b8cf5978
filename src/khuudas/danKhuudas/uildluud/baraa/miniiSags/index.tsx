import { useCallback, useEffect, useMemo, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { niitDunTootsoolokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh } from '#/goods_model/too';
import { type Baraa, NUUTSALSAN_UNE } from '#/goods_model/turul';
import { useKeyboardTuluv } from '#/khuudas/bureldekhuunKheseg/jagsaalt/khuudasniiAsuulga';
import { UneSolikhTsonkh } from '#/khuudas/bureldekhuunKheseg/uneSolikhTsonkh';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import { gorimAvya } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { damjuulakhParams, useKhadgalsanParams } from '../../useKhadgalsanParams';
import { KhariltsagchiinLimitZagvar } from '../khariltsagchiinLimit';
import { KuponTsonkh } from '../kuponTsonkh';
import { TsugluulgiinTsonkhnuud } from '../tsugluulga/tsonkhnuud';
import { useAjillakhBuleg } from '../tsugluulga/useAjillakhBuleg';
import { useTsugluulga } from '../tsugluulga/useTsugluulga';
import { useUurchlult } from '../tsugluulga/uurchlult';
import { bolomjitUldegdelAvya, garchigAvya, khuliinTovchnuud, negjUneUurchlukh, SAGSNII_NER } from './durem';
import { SagsniiKhul } from './khul';
import { mushgultuudKhuvaarilya, uldegdelTatya } from './khuselt';
import { SagsniiMurnuud } from './murnuud';
import { SagsniiTolgoi } from './tolgoi';
import {
  ekhniiTulburiinKhelber,
  khyamdraltaiMushgulttei,
  tulburiinKhelberSongokhEsekh,
  zeeldShiljuulekh,
  zeeleerEsekh,
} from './tulburiinKhelber';
import { TulburiinKhelber } from './tulburiinKhelberKhairtsag';
import {
  burtgelKhadgalakhParams,
  type KuponiiSanal,
  type KuponiiSongolt,
  kuponiiSanalAvya,
  tatgalzakhShaltgaan,
  uneNuukhEsekh,
} from './urgeljluulekh';
import { useBarimtiinKhariltsagch } from './useBarimtiinKhariltsagch';

const { UILDLUUD } = APPZAM;

/** The goods collected for an operation, or those of a stored document, on their way to the save screen. */
export default function MiniiSags({ route }: KhuudasProps<'/danKhuudas/uildluud/baraa/miniiSags'>) {
  const params = useKhadgalsanParams(route.params);
  const ajillakhBuleg = useAjillakhBuleg(params);
  useBarimtiinKhariltsagch(params);
  const uurchlugdsunEsekh = useUurchlult(params);
  const { khargalzakhMedeelel, turuliinKhoch, barimtiinSuuldKhiigdsenUildel } = params;
  const ajillakhGorim = gorimAvya(params.ajillakhGorim);

  const [tulburiinKhelber, setTulburiinKhelber] = useState(() => ekhniiTulburiinKhelber(params));
  const [uneSolikhTsonkh, setUneSolikhTsonkh] = useState(false);
  const [kuponTsonkh, setKuponTsonkh] = useState(false);
  const [kuponiiSanal, setKuponiiSanal] = useState<KuponiiSanal | null>(null);
  const keyboard = useKeyboardTuluv(true);

  const tsugluulga = useTsugluulga({
    khuudas: UILDLUUD.MiniiSags,
    params,
    ajillakhBuleg,
    khuvaarilaltKhadgalakh: true,
    // A new cart without goods has nothing to show.
    khoosonBolokhod: () => baraaniiJagsaaltRuuShiljikh(),
    nemeltUildluud: {
      negjUneUurchlukh: () => setUneSolikhTsonkh(true),
      baraaUstgakh: songosonBaraaUstgakh,
    },
    mushgulttaiEsekh: ({ mushgultuud }) =>
      !!mushgultuud?.some(({ duusakhKhugatsaa }) => tooBolgokh(duusakhKhugatsaa) !== 0),
    zadargaaniiUtguud: (_uildel, baraa) => ({
      ajillakhGorim: baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul,
      turuliinKhoch,
    }),
    tsonkhniiUtguud: {
      ajillakhGorim,
      ankhniiBaraanuud: khargalzakhMedeelel?.baraanuud,
      tulburiinKhelber,
    },
  });
  const { tuluv, odooTuluv, muriinUildluud, setTsugluulsanBaraa } = tsugluulga;

  const undsenUildluud = useMemo(
    () => ({ ...muriinUildluud, turuliinKhoch, barimtiinSuuldKhiigdsenUildel }),
    [muriinUildluud, turuliinKhoch, barimtiinSuuldKhiigdsenUildel],
  );

  const baraaniiJagsaaltRuuShiljikh = () => {
    const damjuulakh = damjuulakhParams(params, odooTuluv());
    neekh(UILDLUUD.BaraaniiJagsaalt, {
      ...damjuulakh,
      damjuulakhUtga: { ...damjuulakh.damjuulakhUtga, tulburiinKhelber },
      sagsUurchlugdsunEsekh: !!khargalzakhMedeelel && uurchlugdsunEsekh(odooTuluv().tsugluulsanBaraa),
    });
  };

  useEffect(() => {
    const { zochilsonKhariltsagch } = tuluvAvya();
    tuluvUgukh({
      logKharuulakh: [{ khargalzakhMedeelel, ajillakhBuleg, ajillakhGorim, zochilsonKhariltsagch }],
    });
  }, [params, ajillakhBuleg]);

  /** Changes one line in place and shows it. */
  function murUurchlukh(baarKodniiKhoch: string | undefined, uurchlukh: (mur: Baraa) => void) {
    const { tsugluulsanBaraa } = odooTuluv();
    const mur = tsugluulsanBaraa.find((baraa) => baraa.baarKodniiKhoch === baarKodniiKhoch);
    if (!mur) return;
    uurchlukh(mur);
    setTsugluulsanBaraa([...tsugluulsanBaraa]);
  }

  async function songosonBaraaUstgakh(baraa: Baraa) {
    const asuult = `Та захиалганаас "${baraa.baarKodniiNer ?? ''}"-г устгахдаа итгэлтэй байна уу ?`;
    if (await asuuya('Анхаар', asuult)) tsugluulga.baraaTsugluulakh(baraa, 0);
  }

  // Stays the same while quantities are typed, and with it the rows.
  const uldegdelTatakhFunc = useCallback(
    (baarKodniiKhoch: string) =>
      uldegdelTatya(baarKodniiKhoch, (uldegdel) =>
        murUurchlukh(baarKodniiKhoch, (mur) => {
          mur.bolomjitUldegdel = bolomjitUldegdelAvya(baarKodniiKhoch, uldegdel, khargalzakhMedeelel);
        }),
      ),
    [khargalzakhMedeelel],
  );

  async function zeeldShiljuulya(baraanuud: Baraa[]) {
    const shuudBorluulaltEsekh = tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.SHUUD_BORLUULALT;
    const mushgultuud = zeeldShiljuulekh(baraanuud, shuudBorluulaltEsekh);
    setTsugluulsanBaraa([...odooTuluv().tsugluulsanBaraa]);
    if (mushgultuud.length === 0) return;
    await mushgultuudKhuvaarilya(mushgultuud);
    setTsugluulsanBaraa([...odooTuluv().tsugluulsanBaraa]);
  }

  const tulburiinKhelberSongokh = tulburiinKhelberSongokhEsekh(params, ajillakhBuleg);
  // Credit chosen before more goods were fetched holds for these too. The cart of an edited order waits beneath the list.
  useEffect(() => {
    if (!tulburiinKhelberSongokh || tulburiinKhelber.length < 2 || !zeeleerEsekh(tulburiinKhelber)) return;
    const shineBaraanuud = odooTuluv().tsugluulsanBaraa.filter(khyamdraltaiMushgulttei);
    if (shineBaraanuud.length > 0) zeeldShiljuulya(shineBaraanuud);
  }, [params.damjuulakhUtga]);

  const tugsguliinKhuudasruuShiljikh = (songolt?: KuponiiSongolt | null) =>
    neekh(
      UILDLUUD.BurtgelKhadgalakh,
      burtgelKhadgalakhParams(params, odooTuluv(), tulburiinKhelber, songolt),
    );

  function baruunTovchniiAjillagaa() {
    const { tsugluulsanBaraa } = odooTuluv();
    const shaltgaan = tatgalzakhShaltgaan(tsugluulsanBaraa, params);
    if (shaltgaan) return sonorduulgaKharuulakh('Анхаар', shaltgaan);
    if (uneNuukhEsekh()) {
      for (const baraa of tsugluulsanBaraa) baraa.negjUne = NUUTSALSAN_UNE;
      setTsugluulsanBaraa([...tsugluulsanBaraa]);
    }
    const sanal = kuponiiSanalAvya(params, tulburiinKhelber);
    if (!sanal) return tugsguliinKhuudasruuShiljikh();
    setKuponiiSanal(sanal);
    setKuponTsonkh(true);
  }

  const keyboardKhaakhEsvel = (uildel: () => void) => () =>
    keyboard === 'opened' ? Keyboard.dismiss() : uildel();
  const zuunTovchniiAjillagaa = keyboardKhaakhEsvel(baraaniiJagsaaltRuuShiljikh);

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <SagsniiTolgoi
        params={params}
        uurchlugdsunEsekh={() => uurchlugdsunEsekh(odooTuluv().tsugluulsanBaraa)}
        baraaniiJagsaaltRuu={zuunTovchniiAjillagaa}
      />
      {tulburiinKhelberSongokh && (
        <TulburiinKhelber
          tulburiinKhelber={tulburiinKhelber}
          setTulburiinKhelber={setTulburiinKhelber}
          sonsokhFunc={(shine) => {
            const { tsugluulsanBaraa } = odooTuluv();
            if (zeeleerEsekh(shine)) zeeldShiljuulya(tsugluulsanBaraa);
            // The phone keeps the choice with the goods.
            else setTsugluulsanBaraa([...tsugluulsanBaraa]);
          }}
        />
      )}
      <KhariltsagchiinLimitZagvar ajillakhGorim={ajillakhGorim} khargalzakhMedeelel={khargalzakhMedeelel} />
      <SagsniiMurnuud
        khailtiinTailbar={garchigAvya(params) === SAGSNII_NER ? 'Сагснаас бараа хайх' : 'Бараа хайх'}
        undsenUildluud={undsenUildluud}
        ajillakhGorim={ajillakhGorim}
        uldegdelTatakhFunc={uldegdelTatakhFunc}
      />
      <SagsniiKhul
        {...khuliinTovchnuud(params, ajillakhBuleg)}
        niitDun={niitDunTootsoolokh(tuluv.tsugluulsanBaraa)}
        baraaNemekh={zuunTovchniiAjillagaa}
        urgeljluulya={baruunTovchniiAjillagaa}
        budeg={keyboard === 'opened'}
      />

      <TsugluulgiinTsonkhnuud tsugluulga={tsugluulga} />
      <UneSolikhTsonkh
        dialogKharuulakh={uneSolikhTsonkh}
        setdialogKharuulakh={setUneSolikhTsonkh}
        songogdsonBaraa={tuluv.songogdsonBaraa}
        setsongogdsonBaraa={(songogdsonBaraa) => tsugluulga.tuluvUgukh({ songogdsonBaraa })}
        uildel={(une, baraa) => {
          murUurchlukh(baraa?.baarKodniiKhoch, (mur) => negjUneUurchlukh(mur, une));
          setUneSolikhTsonkh(false);
        }}
      />
      <KuponTsonkh
        dialogKharuulakh={kuponTsonkh}
        setdialogKharuulakh={setKuponTsonkh}
        kharuulakhKuponuud={kuponiiSanal?.kuponuud}
        ugluguusKhaakhDun={kuponiiSanal?.ugluguusKhaakhDun}
        sanalTseverlekh={() => setKuponiiSanal(null)}
        uildel={(khariu, kupon, ugluguusKhaakhDun) => {
          tugsguliinKhuudasruuShiljikh(khariu === 'ашиглах' ? { kupon, ugluguusKhaakhDun } : null);
          setKuponTsonkh(false);
        }}
        ajillakhGorim={ajillakhGorim}
        khargalzakhMedeelel={khargalzakhMedeelel}
      />
    </View>
  );
}
