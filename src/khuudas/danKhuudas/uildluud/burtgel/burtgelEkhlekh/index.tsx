import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { RadioTovch, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { burtgelEkhleliinTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/burtgelEkhlel';
import { Udirdagch, type UdirdagchUildel } from '#/khuudas/bureldekhuunKheseg/udirdagch/udirdagch';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  khangamjEsekhZagvar,
  nuatguiShaltgaan,
  nuatTootsokhZagvar,
  soligchZagvar,
  tugeegcheerDamjuulakhEsekhZagvar,
} from '#/khuudas/danKhuudas/uildluud/baraa/ekhlelSoligch';
import type { TsugluulakhKhuudasniiParams } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/turul';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch, uildliinGarchig } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import {
  ekhlelMedeelelBeldekh,
  khariltsagchBeldekh,
  khariltsagchtaiEsekh,
  SOLIGCHUUD,
  type Soligchuud,
  songosonMur,
  tatgalzakhShaltgaan,
  ULDEGDEL_KHARAKH_TULUV,
  type UldegdelKharakhTuluv,
} from './durem';
import { useAguulakhuud } from './useAguulakhuud';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/burtgelEkhlekh':
      | Pick<TsugluulakhKhuudasniiParams, 'nemeltMedeelel'>
      | undefined;
  }
}

const { SHUUD_BORLUULALT, BUSAD_ORLOGO, BUSAD_ZARLAGA, KHUDULGUUN, KHUDULGUUN_TUGEEGCH_AGUULAKH } =
  tsesniiKhoch;

const khyamdUramshTootsokhZagvar = soligchZagvar('Хямдрал, урамшуулал тооцох');
const nkhatTootsokhZagvar = soligchZagvar('НХАТ тооцох');

/** The first step of an operation that starts away from a customer: where from, where to, for whom. */
export default function BurtgelEkhlekh({ route }: KhuudasProps<typeof APPZAM.UILDLUUD.BurtgelEkhlekh>) {
  const [{ songogdsonTsesniiNer: uildel, khandakhErkh }] = useState(tuluvAvya);
  const [uldegdelKharakhTuluv, setUldegdelKharakhTuluv] = useState<UldegdelKharakhTuluv>('engiin');
  const aguulakhuud = useAguulakhuud(uildel, uldegdelKharakhTuluv);
  const [talbaruud, setTalbaruud] = useState<Talbar[] | null>(null);
  const [soligchuud, setSoligchuud] = useState<Soligchuud>(SOLIGCHUUD);
  const form = useRef<UdirdagchUildel>(null);

  const khariltsagch = songosonMur(talbaruud ?? [], 'khariltsagch');
  const soligch = (ner: keyof Soligchuud) =>
    [soligchuud[ner], (utga: boolean) => setSoligchuud((umnukh) => ({ ...umnukh, [ner]: utga }))] as const;

  useEffect(() => {
    setTalbaruud(null);
    if (aguulakhuud) burtgelEkhleliinTalbaruudAvya(setTalbaruud, aguulakhuud);
  }, [aguulakhuud]);

  useEffect(() => {
    if (nuatguiShaltgaan(khariltsagch)) soligch('nuatTootsokh')[1](false);
  }, [khariltsagch]);

  async function urgeljluulekh() {
    if (!talbaruud || !(await form.current?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya())) return;
    const tatgalzal = tatgalzakhShaltgaan(uildel, talbaruud);
    if (tatgalzal) {
      sonorduulgaKharuulakh('Анхаар', tatgalzal.tailbar);
      if (tatgalzal.talbar) form.current?.talbarluuShiljikh(talbaruud.indexOf(tatgalzal.talbar));
      return;
    }
    if (khariltsagchtaiEsekh(uildel)) tuluvUgukh({ zochilsonKhariltsagch: khariltsagchBeldekh(talbaruud) });
    tuluvUgukh({
      ekhlelMedeelel: ekhlelMedeelelBeldekh(uildel, { talbaruud, soligchuud, uldegdelKharakhTuluv }),
    });
    neekh(APPZAM.UILDLUUD.BaraaniiJagsaalt, { nemeltMedeelel: route.params?.nemeltMedeelel ?? null });
  }

  function tovchniiKheseg() {
    if (!aguulakhuud) return <ActivityIndicator accessibilityLabel="Уншиж байна" color={UNGU.undsen} />;
    if (uildel === KHUDULGUUN_TUGEEGCH_AGUULAKH && aguulakhuud.length === 0)
      return <WEMText text="Үлдэгдэлтэй бараа байхгүй байна" style={styles.bolomjgui} />;
    if (khandakhErkh?.buleg !== 'BorluulaltiinManager' && aguulakhuud.length === 0)
      return (
        <WEMText
          text={`${khandakhErkh?.ajiltniiNer ?? ''}-д агуулах тохируулна уу!`}
          style={styles.bolomjgui}
        />
      );
    return <Tovch tovchniiNer="Үргэлжлүүлэх" tovchDarakh={urgeljluulekh} />;
  }

  const SOLIGCHNUUD: Record<string, () => ReactNode> = {
    [SHUUD_BORLUULALT]: () => (
      <>
        {khyamdUramshTootsokhZagvar(...soligch('khyamdUramshTootsokh'))}
        {nkhatTootsokhZagvar(...soligch('nkhatTootsokh'))}
      </>
    ),
    [KHUDULGUUN]: () => (
      <>
        {khangamjEsekhZagvar(...soligch('khangamjEsekh'))}
        {tugeegcheerDamjuulakhEsekhZagvar(...soligch('tugeegcheerDamjuulakhEsekh'))}
      </>
    ),
    [BUSAD_ORLOGO]: busadGuilgee,
    [BUSAD_ZARLAGA]: busadGuilgee,
  };
  function busadGuilgee() {
    return (
      <>
        {nuatTootsokhZagvar(...soligch('nuatTootsokh'), khariltsagch)}
        {khangamjEsekhZagvar(...soligch('khangamjEsekh'))}
      </>
    );
  }

  return (
    <Udirdagch
      ref={form}
      khuudasniiNer={uildliinGarchig(uildel)}
      talbaruud={talbaruud}
      setTalbaruud={setTalbaruud}
      tolgoinBurtgelKharuulakh={false}
      shiljikhSumKharuulakh={false}
      shiljikhBurtTsonkhNeegdekh={false}
      automatShiljiltIdevkhjuulekh={false}
      tolgoiBuglukhiinDoodTaliinZagvar={
        uildel === KHUDULGUUN_TUGEEGCH_AGUULAKH && (
          <UldegdelKharakhTurul songogdson={uldegdelKharakhTuluv} songokh={setUldegdelKharakhTuluv} />
        )
      }
      jasgaaltiinDoodTaliinZagvar={talbaruud && SOLIGCHNUUD[uildel]?.()}
      tovchniiKhesgiinZagvar={<View style={styles.tovchniiKheseg}>{tovchniiKheseg()}</View>}
    />
  );
}

interface UldegdelKharakhTurulProps {
  songogdson: UldegdelKharakhTuluv;
  songokh: (turul: UldegdelKharakhTuluv) => void;
}

function UldegdelKharakhTurul({ songogdson, songokh }: UldegdelKharakhTurulProps) {
  return (
    <View style={styles.turul}>
      <WEMText text="Үлдэгдэл харах төрөл" style={styles.turliinGarchig} />
      <View style={styles.turluud}>
        {Object.entries(ULDEGDEL_KHARAKH_TULUV).map(([turul, ner]) => (
          <RadioTovch
            key={turul}
            ugugdul={{ ner, songogdson: turul === songogdson }}
            radioButtonUurchlukh={() => songokh(turul as UldegdelKharakhTuluv)}
            radioAriinKhevShinj={styles.radio}
            zuunKhairtsag={styles.turliinKheseg}
            baruunKhairtsag={styles.turliinKheseg}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  turul: {
    margin: ZAI.x3,
    marginBottom: ZAI.x2,
    padding: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: BULAN.dund,
  },
  turliinGarchig: { fontSize: USEG.baga, color: UNGU.textSaaral, textAlign: 'center' },
  turluud: { flexDirection: 'row', justifyContent: 'space-around' },
  // Three of them stand side by side, each as wide as its text.
  turliinKheseg: { flex: undefined, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  radio: { width: 32, height: 32, backgroundColor: 'transparent' },
  tovchniiKheseg: { minHeight: 70, justifyContent: 'center' },
  bolomjgui: { fontSize: USEG.dund, color: UNGU.ulaan, textAlign: 'center', padding: ZAI.x3 },
});
