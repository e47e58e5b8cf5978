/** Exports the Android bundle, writes the native project into a temporary copy and checks what it says. */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const HOUSE = path.join(__dirname, '..');
const folder = mkdtempSync(path.join(tmpdir(), 'android-'));
const results: boolean[] = [];

/**
 * Notes a result instead of stopping, so one failure doesn't hide the checks after it. The exit
 * code is worked out from the list at the end.
 */
function check(name: string, holds: boolean): void {
  results.push(holds);
  console.log(`${holds ? '✓' : '✗'} ${name}`);
}

/**
 * Waits for the command to end and prints its output only when it failed. A command that couldn't
 * be started has the status null and so counts as failed too.
 */
function expo(cwd: string, ...args: string[]): boolean {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
  const { status, stdout, stderr } = spawnSync('npx', ['expo', ...args], { cwd, env, encoding: 'utf8' });
  if (status !== 0) console.error(stdout, stderr);
  return status === 0;
}

const bundle = path.join(folder, 'bundle');
check(
  'the Android bundle is exported',
  expo(HOUSE, 'export', '--platform', 'android', '--output-dir', bundle),
);

const copy = path.join(folder, 'project');
for (const name of ['app.config.ts', 'assets', 'index.ts', 'package.json', 'tsconfig.json'])
  cpSync(path.join(HOUSE, name), path.join(copy, name), { recursive: true });
// A link spares copying the packages, and the config in the copy still finds them. Prebuild then
// writes its android folder into the copy, not into the working tree.
symlinkSync(path.join(HOUSE, 'node_modules'), path.join(copy, 'node_modules'));
check('the native project is written', expo(copy, 'prebuild', '--platform', 'android', '--no-install'));

function read(name: string): string {
  const file = path.join(copy, 'android/app/src/main', name);
  // A file that wasn't written reads as empty text, so its checks fail one by one and the script
  // goes on to clean up.
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}
const manifest = read('AndroidManifest.xml');
// The name must be followed at once by the end of the tag: an entry that carries a removal mark
// doesn't count as a permission asked for.
for (const permission of [
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'BLUETOOTH_CONNECT',
  'POST_NOTIFICATIONS',
  'USE_BIOMETRIC',
])
  check(`permission ${permission}`, manifest.includes(`"android.permission.${permission}"/>`));
// Being absent isn't enough. The manifests of libraries are merged in when the app is built, and
// only the removal mark keeps out a permission that one of them brings.
for (const permission of ['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'])
  check(
    `no permission ${permission}`,
    manifest.includes(`"android.permission.${permission}" tools:node="remove"/>`),
  );
check('servers can be reached by plain http', manifest.includes('android:usesCleartextTraffic="true"'));
check(
  'push messages go to the channel that the app creates',
  /default_notification_channel_id" android:value="fex7-suvag"/.test(manifest),
);

const styles = read('res/values/styles.xml');
check(
  'the theme is a light one, in dark mode too',
  styles.includes('"AppTheme" parent="Theme.AppCompat.Light.NoActionBar"') &&
    styles.includes('<item name="android:forceDarkAllowed" tools:targetApi="29">false</item>'),
);
// No slash may stand between the theme's name and the background, so it has to come before the
// first closing tag of that style.
check(
  'the start shows a plain ground',
  /"Theme.App.SplashScreen"[^/]+"android:windowBackground">@color\//.test(styles),
);
const application = read('java/mn/tugeelt/app/MainApplication.kt');
// The s flag lets the dots run over line ends. The pattern also holds the order: the factory must
// be set before React Native is loaded.
check(
  'a save whose connection breaks is not sent again',
  /setOkHttpClientFactory {.+addNetworkInterceptor {.+throw .+ProtocolException\(.+loadReactNative\(this\)/s.test(
    application,
  ),
);
check(
  'a connection is looked at before it is used',
  /setOkHttpClientFactory {.+connectionAcquired\(.+\.read\(\).+loadReactNative\(this\)/s.test(application),
);

// This comes before process.exit, which ends the script at once. Of the linked packages only the
// link is removed.
rmSync(folder, { recursive: true });
const failed = results.filter((holds) => !holds).length;
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
