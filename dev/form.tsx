/*
 * Opens one form of the app at a time, outside the screens it belongs to, so that a test or a
 * developer can fill it in and see what it would save. A name from the list or from the address
 * logs in the role of that form, and only then is the form mounted and its fields taken. The
 * form's button checks the required fields and replaces the form with its values as JSON. Login
 * and operation live in the app's shared state, so the order of these steps matters.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Tovch } from '#/khuudas/bureldekhuunKheseg/tovch';
import type { Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { BaraaBagtslakhEkhlelTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/baraaBagtslakh';
import { burtgelEkhleliinTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/burtgelEkhlel';
import { khariltsagchBurtgekhiinTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/khariltsagch';
import { Udirdagch, type UdirdagchUildel } from '#/khuudas/bureldekhuunKheseg/udirdagch/udirdagch';
import { SystemiinSonorduulga } from '#/khuudas/systemiinSonorduulga';
import { DavkhragaBair } from '#/platform/davkhraga';
import { SanuulgaDavkhraga } from '#/platform/sanuulga';
import { type TsesniiNer, tsesniiKhoch, uildliinGarchig } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { logIn } from './logIn';

interface Shown {
  role: Buleg;
  /** Taken once the employee is logged in: some start values are the employee's own. */
  fields: () => Talbar[];
  /**
   * Spread last onto the form, so they win over the props that all forms share.
   */
  settings: Partial<ComponentProps<typeof Udirdagch>>;
}

/** The start of an operation, set up as its screen does: rows are tapped, each opens its window. */
function start(operation: TsesniiNer, role: Buleg): Shown {
  return {
    role,
    // The operation goes into the shared state before the fields are built. The builder hands them
    // to a callback, and they are returned right after, so the callback must have run by the time
    // the builder returns; otherwise the form would start with an empty list.
    fields: () => {
      tuluvUgukh({ songogdsonTsesniiNer: operation });
      let fields: Talbar[] = [];
      burtgelEkhleliinTalbaruudAvya((talbaruud) => {
        fields = talbaruud;
      }, tuluvAvya().khandakhErkh?.aguulakhuud);
      return fields;
    },
    settings: {
      khuudasniiNer: uildliinGarchig(operation),
      tolgoinBurtgelKharuulakh: false,
      shiljikhSumKharuulakh: false,
      shiljikhBurtTsonkhNeegdekh: false,
      automatShiljiltIdevkhjuulekh: false,
    },
  };
}

/**
 * The satisfies at the end checks each entry against Shown but keeps the literal keys, from which
 * FormName is made. A new entry gets its button and its address without further work.
 */
const FORMS = {
  sale: start(tsesniiKhoch.SHUUD_BORLUULALT, 'AguulakhiinNyarav'),
  managerSale: start(tsesniiKhoch.SHUUD_BORLUULALT, 'BorluulaltiinManager'),
  transfer: start(tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav'),
  otherIncoming: start(tsesniiKhoch.BUSAD_ORLOGO, 'AguulakhiinNyarav'),
  distributorToWarehouse: start(tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH, 'Tugeegch'),
  goodsRequest: start(tsesniiKhoch.BARAA_AVAKH_KHUSELT, 'OronNutgiinNyarav'),
  managerGoodsRequest: start(tsesniiKhoch.BARAA_AVAKH_KHUSELT, 'BorluulaltiinManager'),
  bundle: {
    role: 'BorluulaltiinManager',
    fields: BaraaBagtslakhEkhlelTalbaruudAvya,
    settings: { khuudasniiNer: 'Бараа багцлах' },
  },
  customer: {
    role: 'KhudaldaaniiTuluulugch',
    fields: () => khariltsagchBurtgekhiinTalbaruudAvya('kheviin'),
    settings: { khuudasniiNer: 'Шинэ харилцагч бүртгэх' },
  },
  customerApproval: {
    role: 'BorluulaltiinManager',
    fields: () => khariltsagchBurtgekhiinTalbaruudAvya('batlakh'),
    settings: { khuudasniiNer: 'Харилцагч батлах' },
  },
} satisfies Record<string, Shown>;
type FormName = keyof typeof FORMS;

/**
 * The forms of the app, each with its real fields and the practice server behind it. A root component of its own,
 * never part of the app: `npm start -- --root dev/form.tsx`. `/app/#name` opens a form.
 */
export default function Forms() {
  const [chosen, setChosen] = useState<FormName | null>(null);

  // The login is awaited before the form is chosen, because mounting the form calls its fields
  // function, which reads the logged-in employee.
  async function open(name: FormName) {
    await logIn(FORMS[name].role);
    setChosen(name);
  }
  useEffect(() => {
    const name = globalThis.location.hash.slice(1);
    // The address `#sale` gives `sale`. An empty or unknown name leaves the list on the screen,
    // and the check is what makes the cast below it hold.
    if (name in FORMS) open(name as FormName);
  }, []);

  return (
    <SafeAreaProvider>
      <View style={styles.page}>
        {chosen ? (
          <Form {...FORMS[chosen]} />
        ) : (
          <ScrollView>
            {(Object.keys(FORMS) as FormName[]).map((name) => (
              <Pressable key={name} accessibilityRole="button" onPress={() => open(name)}>
                <Text style={styles.name}>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
        <DavkhragaBair />
      </View>
      <SanuulgaDavkhraga />
      <SystemiinSonorduulga />
    </SafeAreaProvider>
  );
}

function Form({ fields, settings }: Shown) {
  // The function itself is passed, not its result: React calls it for the first render only.
  // Calling it here would build the fields, and set the operation again, on every render.
  const [talbaruud, setTalbaruud] = useState(fields);
  const [saved, setSaved] = useState<string | null>(null);
  const form = useRef<UdirdagchUildel>(null);

  async function save() {
    // Nothing is saved while the check says no, or while the form has no handle yet. Fields turn
    // into pairs of code and value: a field with the code `a` and the value 1 gives `{"a":1}`. Of
    // two fields with the same code the later one wins, and an undefined value is left out of the
    // JSON.
    if (await form.current?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya())
      setSaved(JSON.stringify(Object.fromEntries(talbaruud.map(({ khoch, utga }) => [khoch, utga]))));
  }

  if (saved) return <Text testID="saved">{saved}</Text>;
  return (
    <Udirdagch
      ref={form}
      talbaruud={talbaruud}
      setTalbaruud={setTalbaruud}
      tovchniiKhesgiinZagvar={<Tovch tovchniiNer="Үргэлжлүүлэх" tovchDarakh={save} />}
      {...settings}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  name: { padding: 14, fontSize: 18 },
});
