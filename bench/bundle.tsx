import { SafeAreaProvider } from 'react-native-safe-area-context';
import BaraaBagtslakhKhadgalakh from '#/khuudas/danKhuudas/uildluud/bagts/baraaBagtslakhKhadgalakh';
import { DavkhragaBair } from '#/platform/davkhraga';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';

const tsugluulsanBaraa = Array.from({ length: 200 }, (_, index) => ({
  baarKodniiKhoch: String(2000000000000 + index),
  baarKodniiNer: `Алимны жүүс ${index + 1}л, Бор шанд`,
  negjUne: 1000 + 37 * index,
  too: (index % 5) + 1,
  jin: 400,
  ezlekhuun: 300,
  bolomjitUldegdel: 90,
}));
const route = { key: '', params: { damjuulakhUtga: { tsugluulsanBaraa } } };

/** A bundle of 200 goods that gets its price. */
export default function Bundle() {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BAGTS_ZAKHIALAKH });
  return (
    <SafeAreaProvider>
      <BaraaBagtslakhKhadgalakh route={route} />
      <DavkhragaBair />
    </SafeAreaProvider>
  );
}
