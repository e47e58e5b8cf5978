import Feather from '@expo/vector-icons/Feather';
import { useContext, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { CheckTovch, KhochNerKharuulakhZagvar, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { GazriinZurag_TsegSongokh } from '#/khuudas/bureldekhuunKheseg/gazriinZurag';
import { SongokhUgugduluudTsonkh_AraasUtgaAvakh } from '#/khuudas/bureldekhuunKheseg/udirdagch/lavlakhTsonkh';
import { LAVLAKHUUD } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/lavlakhuud';
import { lavlakh } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/uusgekh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sergeejButsakh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { bolovsruulakhUtgaEsekh } from '../../burtgel/zakhialgiinDelgerengui/khochuud';
import { burtgeliinTseg, burtgelShiidverleye } from '../khariltsagchAvya';
import type { KhariltsagchiinBurtgel } from '../turul';
import {
  ekhniiSongolt,
  GARGIIN_NER,
  type Garag,
  garagSongokh,
  type Kht,
  khadgalakhiinUmnukhShalguur,
  khtSongokh,
  type Songolt,
  songosonEsekh,
  tokhirgooBeldekh,
  tsegKhudulsunEsekh,
  tsegSongokh,
} from './durem';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinTsegBatlakh': undefined;
  }
}
declare module '#/server_client/tuluv' {
  interface DamjuulakhUtguud {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinTsegBatlakh': DamjuulsanUtga;
  }
}

interface DamjuulsanUtga {
  turuliinKhoch?: 'khariltsagchiinTsegBatlakhToo';
  khargalzakhMedeelel: KhariltsagchiinBurtgel;
  garchig: string;
  /** "batlakh": the registration is approved with what is chosen here. */
  ajillakhGorim?: AjillakhGorim;
  /** Takes the registration back to be corrected, with what is chosen here. */
  butsakhKhuudas?: string;
  /** As it was taken back before. */
  songolt?: Songolt;
}

const { TsegguiKhariltsagchBatlakh } = KHOLBOKHZAM.UILDEL.KHARILTSAGCH;

const daraaluulj = () => sergeejButsakh(APPZAM.UILDLUUD.ShiidverlekhBarimtuud);

/** The queue below empties the place where the opener leaves the customer. */
function damjuulsanUtgaAvya(): DamjuulsanUtga {
  const utga = tuluvAvya().zakhialgiinDelgerengui_damjuulakhUtga;
  if (!utga || bolovsruulakhUtgaEsekh(utga)) throw new Error('Харилцагч дамжуулаагүй байна');
  return utga;
}

/** Where a customer is, and who visits him on which weekdays. */
export default function KhariltsagchiinTsegBatlakh() {
  const [damjuulsan] = useState(damjuulsanUtgaAvya);
  const { khargalzakhMedeelel: khariltsagch, garchig, ajillakhGorim, butsakhKhuudas } = damjuulsan;
  const [khariltsagchiinTseg] = useState(() => burtgeliinTseg(khariltsagch));
  const [songolt, setSongolt] = useState(() => damjuulsan.songolt ?? ekhniiSongolt(khariltsagchiinTseg));
  const { garaguud, tseg } = songolt;
  const setGaraguud = (shine: Garag[]) => setSongolt((odoo) => ({ ...odoo, garaguud: shine }));
  /** Where the map starts; with another number it does so anew. */
  const [zurag, setZurag] = useState({ ekhlel: tseg, dugaar: 0 });
  const [bairshilAvsanEsekh, setBairshilAvsanEsekh] = useState(false);
  const [songojBuiGarag, setSongojBuiGarag] = useState(garaguud[0]!.khoch);
  const [khtSongojBaina, setKhtSongojBaina] = useState(false);
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  const khtTalbar = useMemo(
    () =>
      lavlakh('ХТ сонгох', 'kht', LAVLAKHUUD.khariltsagchiinKht, {
        utguud: {
          '{nevtersenBuleg}': tuluvAvya().nevtersenKhereglegch,
          '{khariltsagchiinKhoch}': khariltsagch.khoch,
          '{khariltsagchiinSuvgiinKhoch}': khariltsagch.khariltsagchiinSuvgiinKhoch ?? '',
          '{khariltsagchiinBulgiinKhoch}': khariltsagch.khariltsagchiinBulgiinKhoch ?? '',
        },
      }),
    [khariltsagch],
  );

  async function butsya() {
    if (butsakhKhuudas)
      utgaarIrsenZamiigNeekh(butsakhKhuudas, {
        zasvariinGorimUgugdul: khariltsagch,
        ajillakhGorim,
        zurgiinErkhKhaakh: true,
        songolt,
      });
    else if (await uurchlultOrkhikhEsekh(songosonEsekh(songolt))) daraaluulj();
  }

  async function tsegBatlaya(shine: KhariltsagchiinBurtgel): Promise<boolean> {
    const { urtrag, urgurug, khoch, ner, tokhirgoo } = shine;
    const ugugdul = { urtrag, urgurug, khoch, ner, tokhirgoo };
    return amjilttaiEsekh(
      await uildelKhiiye(TsegguiKhariltsagchBatlakh, ugugdul, { khiigdsen: amjilttaiEsekh }),
    );
  }

  async function khadgalakh() {
    const tatgalzal = khadgalakhiinUmnukhShalguur(garaguud);
    if (tatgalzal) return sonorduulgaKharuulakh('Анхаар', tatgalzal);
    if (!tseg) return sonorduulgaKharuulakh('Анхаар', 'Байршил тогтоогдсонгүй!');
    // The map has started where the phone is, which may be anywhere, or a finger that meant the page has moved it.
    if (
      (!khariltsagchiinTseg || tsegKhudulsunEsekh(songolt)) &&
      !(await asuuya('Анхаар', 'Газрын зургийн голд байгаа цэгийг харилцагчийн байршил болгох уу?'))
    ) {
      if (khariltsagchiinTseg) {
        setSongolt((odoo) => ({ ...odoo, tseg: khariltsagchiinTseg }));
        setZurag({ ekhlel: khariltsagchiinTseg, dugaar: zurag.dugaar + 1 });
      }
      return;
    }
    const shine = {
      ...khariltsagch,
      urtrag: tseg.longitude,
      urgurug: tseg.latitude,
      tokhirgoo: tokhirgooBeldekh(garaguud),
    };
    if (!(await (ajillakhGorim === 'batlakh' ? burtgelShiidverleye : tsegBatlaya)(shine))) return;
    sonorduulgaKharuulakh('Амжилттай', 'Харилцагчийн тохиргоо хадгаллаа', 'amjilttai');
    daraaluulj();
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom }}>
      <TolgoiEngiin
        khuudasniiNer={garchig}
        onPressLeft={butsya}
        onPressRight={khadgalakh}
        baruunZurag={() => <Feather name="save" size={28} color={UNGU.todNogoon} />}
        baruunZuragNer="Хадгалах"
      />
      <KhochNerKharuulakhZagvar
        ner={khariltsagch.ner || null}
        khoch={khariltsagch.khoch}
        khairtsagKhevShinj={styles.khariltsagch}
      />
      <View style={{ flex: 2 }}>
        <GazriinZurag_TsegSongokh
          key={zurag.dugaar}
          setDraggableMarker={(shine) => setSongolt((odoo) => tsegSongokh(odoo, shine))}
          bairshilAvsanEsekh={bairshilAvsanEsekh}
          setBairshilAvsanEsekh={setBairshilAvsanEsekh}
          ankhniiBairshil={zurag.ekhlel && { lat: zurag.ekhlel.latitude, lon: zurag.ekhlel.longitude }}
        />
      </View>
      <WEMText
        text={tseg && `${Number(tseg.latitude.toFixed(6))} : ${Number(tseg.longitude.toFixed(6))}`}
        style={styles.tseg}
      />
      <View style={{ flex: 3 }}>
        <WEMText text="Гараг сонгох:" style={styles.garchig} />
        <ScrollView>
          {garaguud.map(({ khoch, songogdson, khariutsakhKht }) => (
            <View key={khoch} style={styles.garag}>
              <View style={styles.garagiinNer}>
                <CheckTovch
                  ner={GARGIIN_NER[khoch]}
                  songogdson={songogdson}
                  songokh={() => setGaraguud(garagSongokh(garaguud, khoch))}
                />
              </View>
              {songogdson && (
                <Darakh
                  onPress={() => {
                    setSongojBuiGarag(khoch);
                    setKhtSongojBaina(true);
                  }}
                  style={styles.kht}
                >
                  <WEMText
                    text={khariutsakhKht?.Ner ?? 'ХТ сонгох'}
                    style={[styles.khtNer, { color: khariutsakhKht ? '#7b2fa8' : UNGU.ulaan }]}
                  />
                </Darakh>
              )}
            </View>
          ))}
        </ScrollView>
      </View>
      <SongokhUgugduluudTsonkh_AraasUtgaAvakh
        talbar={khtTalbar}
        dialogKharuulakh={khtSongojBaina}
        setdialogKharuulakh={setKhtSongojBaina}
        ilertsSongokh_Lavlakh={(mur) => {
          setGaraguud(khtSongokh(garaguud, songojBuiGarag, mur as unknown as Kht));
          setKhtSongojBaina(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khariltsagch: { justifyContent: 'center', padding: ZAI.x2 },
  tseg: { fontSize: USEG.jijig, color: UNGU.textSaaral, textAlign: 'center', padding: ZAI.x1 },
  garchig: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.textSaaral, paddingHorizontal: ZAI.x3 },
  garag: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: UNGU.zuraas },
  // Half the row even while the other half is empty: a second tap must not land on what the first has brought up.
  garagiinNer: { width: '50%' },
  kht: { flex: 1, minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center', paddingHorizontal: ZAI.x2 },
  khtNer: { fontSize: USEG.dund, textDecorationLine: 'underline' },
});
