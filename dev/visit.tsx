/**
 * The app with a shortcut to the screens behind a customer's menu. Log in, tap "visit", choose the customer, his terms
 * and an operation: customer, terms, coupons and start values are set as the menu would set them. "edit an order"
 * opens the cart with an order as the server has stored it.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Baraa } from '#/goods_model/turul';
import App from '#/khuudas/_layout';
import {
  barimtiinMedeelelDuudya_tugeegch,
  barimtiinMedeelelDuudya_tugeegch_butsaalt,
} from '#/khuudas/danKhuudas/uildluud/shiidverlekhBarimtuud/barimtAvya';
import {
  khariltsagchiinZakhialgiinMedeelelKhariu,
  tugeegch_khariuFunc,
} from '#/khuudas/danKhuudas/uildluud/shiidverlekhBarimtuud/barimtNeekh';
import { APPZAM } from '#/server_client/appzam';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import type { Buleg, EkhlelMedeelel } from '#/server_client/turul';
import { customerRow, customers } from '../practice/data/customers';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';

/** What a document brings depends on its customer: see practice/data/offers.ts. */
const CUSTOMERS = {
  shop: 'K10001',
  chain: 'K10004',
  wholesaler: 'K10005',
  kitchen: 'K10009',
  organisation: 'K10007',
};
type CustomerKind = keyof typeof CUSTOMERS;
/**
 * A code in CUSTOMERS that the practice data lacks would make find() return undefined, and
 * customerRow would receive that. The position is the same one that e2e/answers.test.ts passes.
 */
const customerOf = (kind: CustomerKind) =>
  customerRow(customers.find(({ code }) => code === CUSTOMERS[kind])!, 47.9184, 106.9177);

/**
 * The two credit entries differ in the gap between their amounts: 500,000 - 120,000 leaves
 * 380,000, while 20,000 - 15,000 leaves 5,000. The keys are the labels in the panel.
 */
const TERMS = {
  cash: { TulburiinKhelber: 'Бэлэн' },
  'cash or credit': { TulburiinKhelber: 'Бэлэн, Зээл' },
  credit: { TulburiinKhelber: 'Зээл', ZuvshuurugdsunAvlagiinDun: 500_000, UldegdelTootsoo: 120_000 },
  'small credit': { TulburiinKhelber: 'Зээл', ZuvshuurugdsunAvlagiinDun: 20_000, UldegdelTootsoo: 15_000 },
};
type Terms = keyof typeof TERMS;

/**
 * The first coupon is unused, with its full 10,000 left; of the second, 25,000 - 5,000 = 20,000 is
 * left. They also differ in khuvaakhEsekh, and the second alone names a tulburiinKhelber.
 */
const COUPONS = [
  { khoch: 'KUP-01', ner: 'Шинэ жилийн купон', dun: 10_000, ashiglasanDun: 0, khuvaakhEsekh: 1 },
  {
    khoch: 'KUP-02',
    ner: 'Зээлийн купон',
    dun: 25_000,
    ashiglasanDun: 5_000,
    khuvaakhEsekh: 0,
    tulburiinKhelber: 0,
  },
];

interface Visit {
  operation: TsesniiNer;
  /**
   * An entry is listed in the panel if the role of the logged-in employee is among these.
   */
  roles: Buleg[];
  /** Without a customer. */
  alone?: boolean;
  /**
   * Becomes ekhlelMedeelel in the store; an entry without it sets null there.
   */
  start?: EkhlelMedeelel;
  /** In place of the goods list. */
  open?: () => void;
}

/**
 * The first entry has to remain the taking of an order, because "edit an order" uses VISITS[0].
 * The operation's name is the label in the panel, and the journeys in e2e tap it by that text.
 */
const VISITS: Visit[] = [
  {
    operation: tsesniiKhoch.ZAKHIALGA_AVAKH,
    roles: ['KhudaldaaniiTuluulugch', 'OronNutgiinKHT', 'ZakhialgiinBorluulagch'],
  },
  { operation: tsesniiKhoch.BUTSAALTIIN_KHUSELT, roles: ['KhudaldaaniiTuluulugch', 'OronNutgiinKHT'] },
  { operation: tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG, roles: ['AmbaariinTugeegch'] },
  { operation: tsesniiKhoch.BUTSAALT_AVAKH_AMTUG, roles: ['AmbaariinTugeegch'] },
  {
    operation: tsesniiKhoch.ZAKHIALGA_KHURGEKH,
    roles: ['Tugeegch'],
    // The next screen is opened from the callback, when the order has been delivered.
    open: () => barimtiinMedeelelDuudya_tugeegch('', (order) => tugeegch_khariuFunc(true, order)),
  },
  {
    operation: tsesniiKhoch.BUTSAALT_AVAKH,
    roles: ['Tugeegch'],
    open: () =>
      barimtiinMedeelelDuudya_tugeegch_butsaalt('', (returned) => tugeegch_khariuFunc(true, returned)),
  },
  {
    operation: tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH,
    roles: ['Tugeegch', 'AmbaariinTugeegch'],
    alone: true,
    start: { uldegdelKharakhTuluv: 'engiin', aguulakhiinKhoch: 'Төв агуулах' },
  },
  {
    operation: tsesniiKhoch.BAGTS_ZAKHIALAKH,
    roles: ['BorluulaltiinManager'],
    alone: true,
    start: { khuleenAvakhAguulakhiinKhoch: 'Төв агуулах' },
  },
];

/**
 * Writes every one of these fields on each visit, with null where a value does not apply, so that
 * nothing from the visit before remains in the store. An operation that is `alone` gets neither
 * customer nor terms, whatever is chosen in the panel.
 */
function set(
  { operation, alone, start }: Visit,
  terms: Terms,
  coupons: boolean,
  customer: CustomerKind = 'shop',
): void {
  tuluvUgukh({
    songogdsonTsesniiNer: operation,
    zochilsonKhariltsagch: alone ? null : customerOf(customer),
    tulburiinKhelber: alone ? null : TERMS[terms],
    kuponiiMedeelel: coupons ? COUPONS : null,
    ugluguusKhaakhDun: coupons ? 8_000 : null,
    ekhlelMedeelel: start ?? null,
  });
}

/** An order of two goods and one with expiry bands, as the screens that list orders would open it. */
function editOrder(): void {
  // Goods without packages, so that one quantity for each line is enough.
  const unpacked = goods.filter(({ packages }) => packages.length === 0);
  const lines = [
    ...unpacked.filter(({ banded }) => !banded).slice(0, 2),
    unpacked.find(({ banded }) => banded)!,
  ].map((each) => {
    // The quantity of 8 goes to the first band whole and the others get 0, so the bands add up to
    // the line. Goods without bands keep `mushgultuud` undefined.
    const row = goodsRow(each, ['Хүйтэн агуулах']);
    return { ...row, too: 8, mushgultuud: row.mushgultuud?.map((band, i) => ({ ...band, too: i ? 0 : 8 })) };
  });
  // The total is worked out from the same lines: with prices of 1,000, 2,000 and 3,000 it would be
  // 8 × 6,000 = 48,000. The customer is the shop, which is also the default of set().
  khariltsagchiinZakhialgiinMedeelelKhariu(
    {
      // A sample that waits with the sales manager, so that it can be saved and cancelled.
      barimtiinKhoch: 'B100055',
      khariltsagchiinKhoch: customerOf('shop').Khoch,
      khariltsagchiinNer: customerOf('shop').Ner,
      baraanuud: lines as unknown as Baraa[],
      tulukhDun: lines.reduce((sum, { too, negjUne }) => sum + too * negjUne, 0),
      tulburiinKhelber: 0,
      zasakhBolomjtoiEsekh: 1,
    },
    'zasakh',
    APPZAM.UNDSEN,
  );
}

/**
 * The panel over the app. Its choices live in this component, so they survive folding the panel
 * and carry over from one visit to the next.
 */
function Shortcut() {
  // Read through the hook, so the panel appears once a login puts the role into the store.
  const role = useTuluv((state) => state.khandakhErkh?.buleg);
  const [shown, setShown] = useState(false);
  const [terms, setTerms] = useState<Terms>('cash');
  const [coupons, setCoupons] = useState(false);
  const [customer, setCustomer] = useState<CustomerKind>('shop');
  // Has to stay below the hooks: React needs the same hooks in the same order in each render,
  // logged in or not.
  if (!role) return null;
  // The name is both the label and the React key, so names within one list must differ.
  const choice = (name: string, chosen: boolean, choose: () => void) => (
    <Pressable key={name} accessibilityRole="button" onPress={choose} style={styles.choice}>
      <Text style={chosen && styles.chosen}>{name}</Text>
    </Pressable>
  );
  return (
    <View style={[styles.panel, shown && styles.shown]}>
      {choice('visit', false, () => setShown(!shown))}
      {shown && (
        <ScrollView>
          {(Object.keys(TERMS) as Terms[]).map((name) => choice(name, terms === name, () => setTerms(name)))}
          {choice('coupons', coupons, () => setCoupons(!coupons))}
          {(Object.keys(CUSTOMERS) as CustomerKind[]).map((name) =>
            choice(name, customer === name, () => setCustomer(name)),
          )}
          {VISITS.filter(({ roles }) => roles.includes(tuluvAvya().khandakhErkh!.buleg)).map((visit) =>
            choice(`> ${visit.operation}`, false, () => {
              setShown(false);
              // The store is filled before a screen is opened, so that the screen starts with the
              // chosen operation, customer and terms.
              set(visit, terms, coupons, customer);
              // Without an `open` of its own, an operation starts at the goods list.
              if (visit.open) visit.open();
              else utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.BaraaniiJagsaalt);
            }),
          )}
          {role === 'KhudaldaaniiTuluulugch' &&
            choice('> edit an order', false, () => {
              setShown(false);
              // Passes no customer, so the default shop is used even if another one is chosen
              // above. The order built by editOrder() belongs to that shop.
              set(VISITS[0]!, terms, coupons);
              editOrder();
            })}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The shortcut comes after the app, so its absolutely placed panel is drawn on top.
 */
export default function VisitPage() {
  return (
    <View style={{ flex: 1 }}>
      <App />
      <Shortcut />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: '40%', backgroundColor: '#ffffffd0' },
  shown: { left: '10%', right: '10%', maxHeight: '90%', backgroundColor: '#fff', borderWidth: 1 },
  choice: { minHeight: 24, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 3 },
  chosen: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
