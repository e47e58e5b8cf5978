/*
 * Shows the terms of one loan request, taken entirely from the route parameters without a fetch of
 * its own. Approving and sending back both run through shiidverlekh, which passes the request to
 * negUdaaKhiiye and returns to the queue when the answer allows it. Sending back first asks for a
 * reason in a dialog whose visibility and text are held in the screen's state.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Too } from '#/goods_model/turul';
import {
  formatNumber,
  IkhBieScroll,
  Khuree,
  MurniiKhoyorBagana,
  TolgoiEngiin,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { ShaltgaanBichikhTsonkh } from '#/khuudas/bureldekhuunKheseg/shaltgaanBichikhTsonkh';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { type Khariu, khiigdsenEsekh, negUdaaKhiiye } from '#/server_client/khariu';
import { butsakh, type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import {
  qodZakhiral_zeeliinKhuselt_batlakh,
  qodZakhiral_zeeliinKhuselt_butsaakh,
} from '../../uildluud/shiidverlekhBarimtuud/barimtKhadgalakh';

/**
 * A text field that may be null, not the react-native component, which is not imported here.
 */
type Text = string | null;

/**
 * Only gereeniiKhoch is required, since both decisions name the request by it. Apart from
 * ekhlekhOgnoo, which also dates the approval, the other fields are just displayed.
 */
interface ZeeliinKhuselt {
  gereeniiKhoch: string;
  dun?: Too | null;
  buteegdekhuuniiNer?: Text;
  khariltsagchiinOvog?: Text;
  khariltsagchiinNer?: Text;
  khariltsagchiinTurul?: Text;
  /** Percent a year, and months. */
  khuu?: Too | null;
  khugatsaa?: Too | null;
  ekhlekhOgnoo?: Text;
  duusakhOgnoo?: Text;
  khuseltiinOgnoo?: Text;
  khuvaaritUdruud?: Too | null;
  nemegduulsenKhuu?: Too | null;
  shimtgeliinKhuvi?: Too | null;
  valyut?: Text;
  nemegduulsenKhuuniiArgiinNer?: Text;
  uilAjillagaaniiChigleliinNer?: Text;
  zoriulaltiinNer?: Text;
}

/**
 * Adds this screen's path to the shared parameter map, which is what gives KhuudasProps with that
 * path its typed geree.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/qod/geree/gereeKharakh': { geree: ZeeliinKhuselt };
  }
}

/**
 * Goes out with both decisions and is also the first argument of negUdaaKhiiye, so approving and
 * sending back use the same one.
 */
const barimtiinTurul = 'ZeeliinKhuseltUusgekh';
/**
 * Keeps what stands before the first space: '2024-05-01 13:20:00' becomes '2024-05-01'. Null,
 * undefined and an empty text all give ''.
 */
const udur = (ognoo?: Text): string => ognoo?.split(' ')[0] ?? '';
/**
 * Compares with null instead of testing for truth, so a rate of 0 is shown as '0%' while a missing
 * one stays blank and does not become 'null%'.
 */
const negjtei = (utga: Too | null | undefined, negj: string) => (utga == null ? '' : `${utga}${negj}`);

/** Caption and value; a long value stands below its caption. */
const medeelel = (
  geree: ZeeliinKhuselt,
): [garchig: string, utga: string | Too | null | undefined, doorEsekh?: true][] => [
  ['Гэрээний дугаар', geree.gereeniiKhoch],
  ['Зээлийн хэмжээ', formatNumber(geree.dun)],
  ['Бүтээгдэхүүн', geree.buteegdekhuuniiNer, true],
  ['Харилцагчийн овог', geree.khariltsagchiinOvog],
  ['Харилцагчийн нэр', geree.khariltsagchiinNer],
  ['Харилцагчийн төрөл', geree.khariltsagchiinTurul],
  ['Зээлийн хүү (жил)', negjtei(geree.khuu, '%')],
  ['Хугацаа', negjtei(geree.khugatsaa, ' сар')],
  ['Эхлэх огноо', udur(geree.ekhlekhOgnoo)],
  ['Дуусах огноо', udur(geree.duusakhOgnoo)],
  ['Хүсэлтийн огноо', udur(geree.khuseltiinOgnoo)],
  ['Хуваарьт өдрүүд', geree.khuvaaritUdruud],
  ['Нэмэгдүүлсэн хүү', geree.nemegduulsenKhuu],
  ['Шимтгэл', negjtei(geree.shimtgeliinKhuvi, '%')],
  ['Валют', geree.valyut],
  ['Хүү бодох арга', geree.nemegduulsenKhuuniiArgiinNer, true],
  ['Үйл ажиллагааны чиглэл', geree.uilAjillagaaniiChigleliinNer, true],
  ['Зориулалт', geree.zoriulaltiinNer, true],
];

/** The terms of a loan request, which the director approves or sends back. */
export default function GereeniiMedeelel({
  route: {
    params: { geree },
  },
}: KhuudasProps<'/danKhuudas/qod/geree/gereeKharakh'>) {
  const [shaltgaanBichikh, setShaltgaanBichikh] = useState(false);
  // Held here and not cleared by a sending, so the reason is still there for another try after a
  // refusal.
  const [shaltgaan, setShaltgaan] = useState('');
  const { gereeniiKhoch } = geree;

  // Takes the request as a function that has not been started, so that negUdaaKhiiye decides
  // whether it runs at all. Both buttons share this path and therefore the same rule for leaving
  // the screen.
  async function shiidverlekh(uildel: () => Promise<Khariu | undefined>) {
    const khariu = await negUdaaKhiiye(barimtiinTurul, uildel);
    // An answer of the kind 'sergeekh' leads back to the queue as well. With any other answer that
    // khiigdsenEsekh does not accept, or none, the screen stays open and the decision can be made
    // again.
    if (khiigdsenEsekh(khariu) || khariu?.turul === 'sergeekh')
      sergeejButsakh(APPZAM.UILDLUUD.ShiidverlekhBarimtuud);
  }
  // The server function takes a list, here with a single request. The document date is the start
  // day at midnight: '2024-05-01 13:20:00' is sent as '2024-05-01 00:00:00'. Without a start date
  // today is used; this needs || and not ??, because udur returns '' and never null.
  const batlakh = () =>
    shiidverlekh(() =>
      qodZakhiral_zeeliinKhuselt_batlakh({
        jagsaalt: [gereeniiKhoch],
        barimtiinTurul,
        barimtiinOgnoo: `${udur(geree.ekhlekhOgnoo) || ognooText()} 00:00:00`,
      }),
    );
  // Without a reason nothing is sent and the dialog stays open under the notice. Otherwise the
  // dialog closes before the request starts, so the answer meets the plain screen.
  function dakhinShalguulakh() {
    if (!shaltgaan) return sonorduulgaKharuulakh('Анхаар', 'Шалтгаан бичнэ үү!');
    setShaltgaanBichikh(false);
    shiidverlekh(() => qodZakhiral_zeeliinKhuselt_butsaakh({ gereeniiKhoch, barimtiinTurul, shaltgaan }));
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin
        khuudasniiNer="Гэрээний мэдээлэл"
        onPressLeft={butsakh}
        onPressRight={() => sergeejButsakh(APPZAM.UNDSEN)}
      />
      <IkhBieScroll>
        <Khuree style={styles.khuree}>
          {medeelel(geree).map(([garchig, utga, doorEsekh], index) => (
            <Fragment key={garchig}>
              {index > 0 && <View style={styles.zuraas} />}
              {doorEsekh ? (
                <View style={styles.davkhar}>
                  <WEMText text={garchig} style={styles.garchig} />
                  <WEMText text={utga} style={styles.utga} />
                </View>
              ) : (
                <MurniiKhoyorBagana
                  zuunGarchig={garchig}
                  zuunGarchigKhevShinj={styles.garchig}
                  baruunGarchig={utga}
                  baruunGarchigKhevShinj={styles.utga}
                />
              )}
            </Fragment>
          ))}
        </Khuree>
      </IkhBieScroll>
      <View style={{ flexDirection: 'row' }}>
        <Tovch
          tovchniiNer="Буцаах"
          tovchDarakh={() => setShaltgaanBichikh(true)}
          tovchniiKhevShinj={{ backgroundColor: '#f4d2d1' }}
          nerniiKhevShinj={{ color: '#c62828' }}
          style={{ flex: 4 }}
        />
        <Tovch
          tovchniiNer="Батлах"
          tovchDarakh={batlakh}
          tovchniiKhevShinj={{ backgroundColor: '#e2f6e7' }}
          nerniiKhevShinj={{ color: '#13781a' }}
          style={{ flex: 6 }}
        />
      </View>
      <ShaltgaanBichikhTsonkh
        kharuulakh_shaltgaanBichikh={shaltgaanBichikh}
        setkharuulakh_shaltgaanBichikh={setShaltgaanBichikh}
        shaltgaan={shaltgaan}
        setshaltgaan={setShaltgaan}
        uildel={dakhinShalguulakh}
      />
    </View>
  );
}

/**
 * Both row layouts use garchig and utga, so a change there keeps the side-by-side rows and the
 * stacked ones alike. The line zuraas is drawn above each row but the first.
 */
const styles = StyleSheet.create({
  khuree: { padding: ZAI.x3 },
  zuraas: { height: 1, backgroundColor: '#e3e3e3' },
  davkhar: { paddingVertical: ZAI.x2 },
  garchig: { fontSize: 16, color: '#707070' },
  utga: { fontSize: 16, fontWeight: 'bold', color: '#000' },
});
