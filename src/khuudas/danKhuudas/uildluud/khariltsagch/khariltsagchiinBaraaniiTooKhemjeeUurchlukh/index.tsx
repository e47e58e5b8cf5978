/*
 * Lets the user divide the shortfall of one goods line among the customers who ordered it.
 * Customers are loaded on opening, on a search and on a retry, and a successful answer is merged
 * into the split held in this screen's state. Quantities typed in the rows change the same split,
 * whose sum is shown beside the shortfall. Saving hands the split to the callback in the route
 * params and then goes back, but only when the two agree.
 */
import Feather from '@expo/vector-icons/Feather';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tegEsekh } from '#/goods_model/too';
import type { Baraa, BaraaniiUurchlult } from '#/goods_model/turul';
import {
  EngiinKhailt_gadnaastate,
  formatNumber,
  IkhBieScrollFlashJagsaalt,
  Khairtsag,
  KhochNerKharakhZagvar,
  MurniiKhoyorBagana,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import {
  achaalsanKhariltsagchidtai,
  khadgalakhBolomjguiShaltgaan,
  khariltsagchidTooKhuvaarilakh,
  khuvaarilsanToo,
  shiidverlekhToo,
  type ZakhialsanKhariltsagch,
} from './durem';
import { KhariltsagchZagvar } from './mur';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinBaraaniiTooKhemjeeUurchlukh': {
      songogdsonBaraa: Baraa;
      /** The loading whose customers ordered the goods. */
      achiltiinKhoch?: string | null;
      aguulakhiinKhoch: string | null;
      /** Gets a copy of the line with the split. */
      khuvaarilakh: (baraa: Baraa) => void;
      /**
       * The last member admits other strings while editors still suggest the two names. Only
       * 'ShiljuuljUgukh' is told apart here: it sends a 0 in the request, the rest a 1.
       */
      turuliinKhoch: 'TugeegchiinAguulakhiinToo' | 'ShiljuuljUgukh' | (string & {});
    };
  }
}

/** Takes what was issued too little of off the orders of particular customers. */
export default function KhariltsagchiinBaraaniiTooKhemjeeUurchlukh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/khariltsagchiinBaraaniiTooKhemjeeUurchlukh'>) {
  const { songogdsonBaraa: baraa, turuliinKhoch, achiltiinKhoch, aguulakhiinKhoch } = params;
  // Starts from the split made on an earlier visit. The array is copied, its entries are shared,
  // so they must be replaced and not changed in place.
  const [uurchlultuud, setUurchlultuud] = useState<BaraaniiUurchlult[]>(() => [
    ...(baraa.uurchlultuud ?? []),
  ]);
  const [khariltsagchid, setKhariltsagchid] = useState<ZakhialsanKhariltsagch[]>([]);
  const [tuluv, setTuluv] = useState<'achaallaj' | 'beldsen' | 'amjiltgui'>('achaallaj');
  const [neelttei, setNeelttei] = useState(false);
  // A ref, because a load under way has to see the newest text after its await; a state value
  // would stay as it was when the load began.
  const khaikhUtga = useRef('');
  // Set only by an accepted quantity, so entries that a load adds by itself don't count as typing.
  const bichsenEsekh = useRef(false);
  // When this holds, loading takes the whole order off each customer and the rows are locked.
  const gargaaguiEsekh = tegEsekh(baraa.gargasanToo);

  // Loads can overlap while the user types. Each one remembers its search text, and one whose text
  // is no longer current leaves the state to the later load.
  async function achaalya() {
    const khaisan = khaikhUtga.current;
    setTuluv('achaallaj');
    const savlagaatai = !!baraa.ekhSavlagaaniiKhoch;
    const murnuud = khariuniiJagsaalt<ZakhialsanKhariltsagch>(
      await ilgeeye(KHOLBOKHZAM.JAGSAALT.KHARILTSAGCH.ZakhialsanBaraaniiTooUurchlukh, {
        khuudasniiDugaar: 0,
        khuudasniiKhemjee: 100_000,
        khaikhUtga: khaisan,
        achiltiinKhoch,
        baarKodniiKhoch: baraa.baarKodniiKhoch,
        ekhlekhKhugatsaa: baraa.ekhlekhKhugatsaa,
        duusakhKhugatsaa: baraa.duusakhKhugatsaa,
        khairtsganDakhiToo: savlagaatai ? baraa.khairtsganDakhiToo : '0',
        savlagaaniiKhoch: baraa.ekhSavlagaaniiKhoch || '',
        nyarvaasKhuleenAvakhEsekh: turuliinKhoch === 'ShiljuuljUgukh' ? 0 : 1,
        aguulakhiinKhoch,
      }),
    );
    // The answer to an earlier search.
    if (khaisan !== khaikhUtga.current) return;
    // An empty list is truthy and goes on as a loaded one. After a failure the customers and the
    // split stay as they were.
    if (!murnuud) return setTuluv('amjiltgui');
    setKhariltsagchid(murnuud);
    // Works on the newest split, as quantities may be typed during the request. Customers outside
    // the search result keep their entries, so a search loses nothing. A customer with 8 ordered
    // and 6 left by an earlier decision comes in with 2 taken off, unless he has an entry already.
    setUurchlultuud((umnukh) => achaalsanKhariltsagchidtai(umnukh, murnuud, gargaaguiEsekh));
    setTuluv('beldsen');
  }
  useEffect(() => {
    achaalya();
  }, []);

  // With 10 ordered and 7 issued, 3 must be divided, say as 2 and 1. An empty split or another sum
  // gives a title and text to show, and the screen stays open.
  function khadgalakh() {
    const shaltgaan = khadgalakhBolomjguiShaltgaan(baraa, uurchlultuud);
    if (shaltgaan) return sonorduulgaKharuulakh(...shaltgaan);
    // The clone keeps the receiver's changes away from the line in the route params. The current
    // split must come after the spread, or the line's old one would win.
    params.khuvaarilakh({ ...structuredClone(baraa), uurchlultuud });
    butsakh();
  }

  const shiidverlekh = shiidverlekhToo(baraa);
  const khuvaarilsan = khuvaarilsanToo(uurchlultuud);
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Тоо хэмжээ өөрчлөх"
        onPressLeft={() => asuujButsakh(bichsenEsekh.current)}
        onPressRight={khadgalakh}
        baruunZurag={() => <Feather name="save" size={28} color="#5dcb42" />}
        baruunZuragNer="Хадгалах"
      />
      <View style={styles.niit}>
        <WEMText text={`Шийдвэрлэх: ${shiidverlekh}`} style={styles.too} />
        <WEMText
          text={`Хуваарилсан: ${khuvaarilsan}`}
          style={[styles.too, shiidverlekh === khuvaarilsan ? styles.tentssen : styles.zuruutei]}
        />
      </View>
      <Khairtsag isTouchable onPress={() => setNeelttei(!neelttei)} style={{ marginHorizontal: ZAI.x2 }}>
        <View style={{ flex: 1 }}>
          <View style={styles.baraa}>
            <KhochNerKharakhZagvar ugugdul={baraa} khairtsagKhevShinj={{ flex: 1 }} />
            <Feather name={neelttei ? 'chevron-up' : 'chevron-down'} size={22} color="#ff953d" />
          </View>
          {neelttei && (
            <>
              <MurniiKhoyorBagana
                zuunGarchig="Захиалсан тоо"
                baruunGarchig={formatNumber(baraa.gargakhToo ?? 0)}
              />
              <MurniiKhoyorBagana
                zuunGarchig="Агуулахаас"
                baruunGarchig={formatNumber(baraa.gargasanToo ?? 0)}
              />
            </>
          )}
        </View>
      </Khairtsag>
      <EngiinKhailt_gadnaastate
        placeholder="Харилцагч хайх"
        setRxUtga={(utga) => {
          khaikhUtga.current = utga;
        }}
        onChangeText={achaalya}
      />
      <IkhBieScrollFlashJagsaalt
        jagsaalt={khariltsagchid}
        khoosonText="Харилцагч олдсонгүй"
        jagsaaltDuudajBaina={tuluv === 'achaallaj'}
        amjiltguiEsekh={tuluv === 'amjiltgui'}
        dakhinAsuukh={achaalya}
        renderItem={({ item }) => (
          <KhariltsagchZagvar
            ugugdul={item}
            uurchlult={uurchlultuud.find(({ barimtiinKhoch }) => barimtiinKhoch === item.barimtiinKhoch)}
            zasakhEsekh={!gargaaguiEsekh}
            khariltsagchidTooKhuvaarilakh={(too) => {
              bichsenEsekh.current = true;
              // A 0 drops the entry, except for a customer with an earlier decision: his stays
              // with 0, so that the next load doesn't bring that decision back.
              setUurchlultuud((umnukh) => khariltsagchidTooKhuvaarilakh(umnukh, item, too));
            }}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  niit: { flexDirection: 'row', padding: ZAI.x2 },
  too: { flex: 1, fontSize: 18, textAlign: 'center' },
  tentssen: { color: '#318431' },
  zuruutei: { color: 'red', fontWeight: 'bold' },
  baraa: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
});
