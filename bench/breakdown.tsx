import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Baraa } from '#/goods_model/turul';
import BaraaniiZadargaaBusad from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad';
import { DavkhragaBair } from '#/platform/davkhraga';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';

const line: Baraa = {
  baarKodniiKhoch: '2000000000000',
  ner: 'Данх 600Вт, Хөх дэрс',
  negjUne: 23500,
  savlagaanuud: Array.from({ length: 30 }, (_, box) => ({
    khoch: `H${box}`,
    ner: `Хайрцаг ${40 - box}ш`,
    khairtsganDakhiToo: 40 - box,
    uldegdelKhutlukhEsekh: 1,
    uldegdel: 1_000_000,
    tsuvraluud: Array.from({ length: 10 }, (_, serial) => ({
      tsuvral: `N${box * 10 + serial}`,
      uldegdel: 100_000,
    })),
  })),
};

const route = {
  key: '',
  params: {
    sergeekh: new Date(),
    ajillakhGorim: 'baraa_tsuvral_savBaglaa',
    damjuulakhUtga: { songogdsonBaraa: line, etsegKhuudas: '/' },
    setuurchlultteiBaraanuud: () => {},
    gorim: 'kheviin' as const,
  },
};

/** The breakdown of 30 packages with 10 serials each. */
export default function Breakdown() {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH });
  return (
    <SafeAreaProvider>
      <BaraaniiZadargaaBusad route={route} />
      <DavkhragaBair />
    </SafeAreaProvider>
  );
}
