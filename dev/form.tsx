import { useRef, useState } from 'react';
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
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';

const session = (buleg: Buleg) => ({
  khandakhErkh: {
    buleg,
    ajiltniiKhoch: '10001',
    ajiltniiNer: 'Б.Болор',
    salbariinKhoch: 'UB',
    aguulakhuud: ['UB-01', 'UB-02'],
    aldaa: '',
  },
});

/** The start of an operation, set up as its screen does: rows are tapped, each opens its window. */
function start(operation: TsesniiNer, role: Buleg) {
  return () => {
    tuluvUgukh({ ...session(role), songogdsonTsesniiNer: operation });
    let fields: Talbar[] = [];
    burtgelEkhleliinTalbaruudAvya(
      (talbaruud) => {
        fields = talbaruud;
      },
      ['UB-01', 'UB-02'],
    );
    return {
      fields,
      settings: {
        khuudasniiNer: operation,
        tolgoinBurtgelKharuulakh: false,
        shiljikhSumKharuulakh: false,
        shiljikhBurtTsonkhNeegdekh: false,
        automatShiljiltIdevkhjuulekh: false,
      },
    };
  };
}

const FORMS = {
  sale: start(tsesniiKhoch.SHUUD_BORLUULALT, 'AguulakhiinNyarav'),
  managerSale: start(tsesniiKhoch.SHUUD_BORLUULALT, 'BorluulaltiinManager'),
  transfer: start(tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav'),
  otherIncoming: start(tsesniiKhoch.BUSAD_ORLOGO, 'AguulakhiinNyarav'),
  distributorToWarehouse: start(tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH, 'Tugeegch'),
  goodsRequest: start(tsesniiKhoch.BARAA_AVAKH_KHUSELT, 'OronNutgiinNyarav'),
  managerGoodsRequest: start(tsesniiKhoch.BARAA_AVAKH_KHUSELT, 'BorluulaltiinManager'),
  bundle: () => {
    tuluvUgukh(session('BorluulaltiinManager'));
    return { fields: BaraaBagtslakhEkhlelTalbaruudAvya(), settings: { khuudasniiNer: 'Бараа багцлах' } };
  },
  customer: () => {
    tuluvUgukh(session('KhudaldaaniiTuluulugch'));
    return {
      fields: khariltsagchBurtgekhiinTalbaruudAvya('kheviin'),
      settings: { khuudasniiNer: 'Шинэ харилцагч бүртгэх' },
    };
  },
  customerApproval: () => {
    tuluvUgukh(session('BorluulaltiinManager'));
    return {
      fields: khariltsagchBurtgekhiinTalbaruudAvya('batlakh'),
      settings: { khuudasniiNer: 'Харилцагч батлах' },
    };
  },
};
type FormName = keyof typeof FORMS;

/**
 * The forms of the app, each with its real fields. A root component of its own, never part of the app:
 * `APP_ROOT=dev/form.tsx npx expo start --web`. The address's `#name` opens a form.
 */
export default function Forms() {
  const [chosen, setChosen] = useState(() => globalThis.location?.hash.slice(1) as FormName | '');
  return (
    <SafeAreaProvider>
      <View style={styles.page}>
        {chosen ? (
          <Form name={chosen} />
        ) : (
          <ScrollView>
            {(Object.keys(FORMS) as FormName[]).map((name) => (
              <Pressable key={name} accessibilityRole="button" onPress={() => setChosen(name)}>
                <Text style={styles.name}>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
        <DavkhragaBair />
      </View>
      <SystemiinSonorduulga />
    </SafeAreaProvider>
  );
}

function Form({ name }: { name: FormName }) {
  const [{ fields, settings }] = useState(FORMS[name]);
  const [talbaruud, setTalbaruud] = useState(fields);
  const [saved, setSaved] = useState<string | null>(null);
  const form = useRef<UdirdagchUildel>(null);

  async function save() {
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
