import Feather from '@expo/vector-icons/Feather';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DialogniiAnkhaaruulga,
  Tovch,
  WEMText,
  ZuragAvakhKharuulakhZagvar,
  zuragAvya,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { ShaltgaanBichikhTsonkh } from '#/khuudas/bureldekhuunKheseg/shaltgaanBichikhTsonkh';
import { khochoorOlokh, utguudiinText } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { TIIM_UGUI } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/uusgekh';
import { Udirdagch, type UdirdagchUildel } from '#/khuudas/bureldekhuunKheseg/udirdagch/udirdagch';
import { SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { AvsanZurag } from '#/khuudas/bureldekhuunKheseg/zurag';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import { burtgelShiidverleye } from '../khariltsagchAvya';
import { khtTaaruulakh, type Songolt, songosonEsekh } from '../khariltsagchiinTsegBatlakh/durem';
import type { KhariltsagchiinBurtgel } from '../turul';
import { burtgeegduiKhariltsagch, ustgasanZurag, utgaBuglukh, zasvariinGorimUtgaBuglukh } from './durem';
import { burtgelKhadgalya, burtgelUstgaya, tatvarTulugchAvya } from './khuselt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/shineKhariltsagch':
      | {
          /** A registration sent in before, to be corrected, or with the mode "batlakh" to be approved. */
          zasvariinGorimUgugdul?: KhariltsagchiinBurtgel;
          ajillakhGorim?: AjillakhGorim;
          /** The photo can't be changed. */
          zurgiinErkhKhaakh?: boolean;
          /** Point and weekdays, chosen on the next screen before the user came back to correct the registration. */
          songolt?: Songolt;
        }
      | undefined;
  }
}

const { UILDLUUD, UNDSEN } = APPZAM;

/** Registers a customer, corrects or approves a registration, or starts an order of somebody not registered yet. */
export default function ShineKhariltsagchBurtgekh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/shineKhariltsagch'>) {
  const { zasvariinGorimUgugdul: burtgel, ajillakhGorim, zurgiinErkhKhaakh, songolt } = params ?? {};
  const [buleg] = useState(() => tuluvAvya().khandakhErkh?.buleg);
  const batlakhEsekh = ajillakhGorim === 'batlakh';
  const zakhialgaEsekh = buleg === 'ZakhialgiinBorluulagch';

  // What the approver has filled in outlives the way to the next screen and back, which replaces the params.
  const [talbaruud, setTalbaruud] = useState(() => zasvariinGorimUtgaBuglukh(ajillakhGorim, burtgel));
  const [ankhniiUtguud] = useState(() => utguudiinText(talbaruud));
  const [irsenZurag, setIrsenZurag] = useState(burtgel?.zurag ?? null);
  /** Taken here, or null when the photo was deleted; undefined as long as it is the received one. */
  const [shineZurag, setShineZurag] = useState<AvsanZurag | null>();
  const zuragEtseg = shineZurag === undefined ? irsenZurag : shineZurag;
  const [irsenShaltgaan] = useState(burtgel?.shaltgaan);
  const [shaltgaan, setShaltgaan] = useState('');
  const [shaltgaanBichijBaina, setShaltgaanBichijBaina] = useState(false);
  const form = useRef<UdirdagchUildel>(null);
  const shalgaltIdevkhtei = useTuluv(
    ({ NuatusAshiglakhEsekh }) => String(NuatusAshiglakhEsekh).toLowerCase() === 'tiim',
  );

  useEffect(() => {
    // The queue hands on what it has: its row can be tapped before the photo is there.
    if (burtgel?.zurgiinZam && !irsenZurag) zuragAvya(burtgel.zurgiinZam, (_, zurag) => setIrsenZurag(zurag));
  }, []);

  const negUdaa = (uildel: () => Promise<void>) => () => negUdaaKhiiye('shineKhariltsagch', uildel);
  const buglusunEsekh = async () => !!(await form.current?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya());
  const butsya = () => sergeejButsakh(burtgel ? UILDLUUD.ShiidverlekhBarimtuud : UNDSEN);

  const garakh = () =>
    asuujButsakh(
      shineZurag !== undefined ||
        utguudiinText(talbaruud) !== ankhniiUtguud ||
        (!!songolt && songosonEsekh(songolt)),
    );

  const khadgalakh = negUdaa(async () => {
    if (!(await buglusunEsekh())) return;
    const shine = { ...utgaBuglukh(talbaruud, burtgel), ...ustgasanZurag(irsenZurag, zuragEtseg) };
    if (!(await burtgelKhadgalya(shine, zuragEtseg))) return;
    sonorduulgaKharuulakh('Амжилттай', `${shine.ner} харилцагчийг хадгаллаа.`, 'amjilttai');
    butsya();
  });

  const shineKhariltsagchaarZakhialgaAvakh = negUdaa(async () => {
    if (!(await buglusunEsekh())) return;
    tuluvUgukh({
      zochilsonKhariltsagch: burtgeegduiKhariltsagch(utgaBuglukh(talbaruud, burtgel)),
      songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
    });
    neekh(UILDLUUD.BaraaniiJagsaalt);
  });

  const urgeljluulekh = negUdaa(async () => {
    if (!(await buglusunEsekh())) return;
    const khargalzakhMedeelel = { ...utgaBuglukh(talbaruud, burtgel, !!burtgel), shaltgaan: '' };
    tuluvUgukh({
      zakhialgiinDelgerengui_damjuulakhUtga: {
        khargalzakhMedeelel,
        ajillakhGorim,
        garchig: 'Шинэ харилцагчийн тохиргоо',
        butsakhKhuudas: UILDLUUD.ShineKhariltsagch,
        songolt: songolt && burtgel && khtTaaruulakh(songolt, burtgel, khargalzakhMedeelel),
      },
    });
    neekh(UILDLUUD.KhariltsagchiinTsegBatlakh);
  });

  function dakhinShalguulakh() {
    if (!shaltgaan.trim()) return sonorduulgaKharuulakh('Анхаар', 'Шалтгаан бичнэ үү!');
    setShaltgaanBichijBaina(false);
    negUdaa(async () => {
      if (await burtgelShiidverleye({ ...utgaBuglukh(talbaruud, burtgel), shaltgaan }))
        sergeejButsakh(UILDLUUD.ShiidverlekhBarimtuud);
    })();
  }

  const ustgakh = negUdaa(async () => {
    if (!(await asuuya('Шинэ харилцагчийн бүртгэл устгах уу?'))) return;
    if (!(await burtgelUstgaya(burtgel?.udk))) return;
    sonorduulgaKharuulakh('Амжилттай', `${burtgel?.udk} харилцагчийг устгалаа.`, 'amjilttai');
    butsya();
  });

  const nuatusKhariltsagchShalgay = negUdaa(async () => {
    const shine = utgaBuglukh(talbaruud, burtgel, batlakhEsekh && !!burtgel);
    const { burtgeliinDugaar } = shine;
    const khtEsekh = buleg === 'KhudaldaaniiTuluulugch';
    if (khtEsekh && !burtgeliinDugaar)
      return sonorduulgaKharuulakh('Анхаар', 'Бүртгэлийн дугаар оруулна уу!');
    const tatvarTulugch = await tatvarTulugchAvya(khtEsekh ? { burtgeliinDugaar } : shine);
    if (!tatvarTulugch) return;
    if (!tatvarTulugch.ner) return sonorduulgaKharuulakh('Анхаар', 'Мэдээлэл олдсонгүй');
    khochoorOlokh(talbaruud, 'ner')!.utga = tatvarTulugch.ner;
    khochoorOlokh(talbaruud, 'nuatTulugchEsekh')!.utga = TIIM_UGUI[tatvarTulugch.nuatTulugchEsekh ? 0 : 1];
    setTalbaruud([...talbaruud]);
    sonorduulgaKharuulakh('Татварт бүртгэлтэй нэр:', tatvarTulugch.ner, 'amjilttai');
  });

  return (
    <>
      <Udirdagch
        ref={form}
        khuudasniiNer={
          batlakhEsekh ? 'Харилцагч батлах' : burtgel ? 'Харилцагч засах' : 'Шинэ харилцагч бүртгэх'
        }
        butsakhShalguurtai={garakh}
        tolgoinBaruunUildel={
          burtgel && {
            func: ustgakh,
            zurag: <Feather name="trash-2" size={26} color={UNGU.ulaan} />,
            ner: 'Устгах',
          }
        }
        talbaruud={talbaruud}
        setTalbaruud={setTalbaruud}
        tolgoiBuglukhiinDoodTaliinZagvar={
          !!irsenShaltgaan && (
            <DialogniiAnkhaaruulga
              ankhaaruulga={irsenShaltgaan}
              todUngu={batlakhEsekh ? UNGU.todNogoon : undefined}
              khairtsagKhevShinj={batlakhEsekh && styles.batlakhShaltgaan}
            />
          )
        }
        jasgaaltiinDoodTaliinZagvar={
          !zakhialgaEsekh && (
            <ZuragAvakhKharuulakhZagvar
              setZurgiinMedeelel={setShineZurag}
              zuragEtseg={zuragEtseg}
              zurgiinErkhKhaakh={zurgiinErkhKhaakh}
              urjuulekhUndur={0.2}
              khairtsagKhevShinj={{ marginHorizontal: ZAI.x3 }}
            />
          )
        }
        floatTovchKharuulakh={
          shalgaltIdevkhtei && (
            <Darakh onPress={nuatusKhariltsagchShalgay} style={styles.shalgakh}>
              <WEMText text="РД шалгах" style={styles.shalgakhNer} />
            </Darakh>
          )
        }
        tovchniiKhesgiinZagvar={
          batlakhEsekh ? (
            <View style={styles.tovchnuud}>
              <Tovch
                tovchniiNer="Дахин шалгуулах"
                tovchDarakh={() => setShaltgaanBichijBaina(true)}
                tovchniiKhevShinj={{ backgroundColor: UNGU.ankhaaruulgiinAr }}
                nerniiKhevShinj={{ fontSize: USEG.dund, color: UNGU.ulaan }}
                style={{ flex: 1 }}
              />
              <Tovch
                tovchniiNer="Үргэлжлүүлэх"
                tovchDarakh={urgeljluulekh}
                nerniiKhevShinj={{ fontSize: USEG.dund }}
                style={{ flex: 1 }}
              />
            </View>
          ) : (
            <Tovch
              tovchniiNer={zakhialgaEsekh ? 'Захиалга авах' : 'Хадгалах'}
              tovchDarakh={zakhialgaEsekh ? shineKhariltsagchaarZakhialgaAvakh : khadgalakh}
              tovchniiKhevShinj={{ backgroundColor: UNGU.todNogoon }}
              nerniiKhevShinj={{ color: UNGU.tsagaan }}
            />
          )
        }
      />
      <ShaltgaanBichikhTsonkh
        kharuulakh_shaltgaanBichikh={shaltgaanBichijBaina}
        setkharuulakh_shaltgaanBichikh={setShaltgaanBichijBaina}
        shaltgaan={shaltgaan}
        setshaltgaan={setShaltgaan}
        uildel={dakhinShalguulakh}
      />
    </>
  );
}

const styles = StyleSheet.create({
  batlakhShaltgaan: { backgroundColor: '#dff3e0' },
  tovchnuud: { flexDirection: 'row' },
  shalgakh: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x4,
    borderRadius: 24,
    backgroundColor: UNGU.todUndsen,
    ...SUUDER,
  },
  shalgakhNer: { fontSize: USEG.baga, fontWeight: 'bold', color: UNGU.tsagaan },
});
