import { parseArgs } from 'node:util';
import type { Buleg } from '../src/server_client/turul';
import { buildApp } from './buildApp';
import { employees } from './data/employees';
import { startPractice } from './server';
import { appSettings, PASSWORD } from './settings';

const { values } = parseArgs({
  options: {
    /** Without one: 8090, or a free one when that is taken. */
    port: { type: 'string' },
    /** A folder with a browser form that is built already; without it the app is built when it has changed. */
    static: { type: 'string' },
    /** Another root component to build in place of the app: `--root dev/kit.tsx`. */
    root: { type: 'string' },
  },
});

const ROLES: Record<Buleg, string> = {
  KhudaldaaniiTuluulugch: 'sales representative',
  OronNutgiinKHT: 'regional sales representative',
  ZakhialgiinBorluulagch: 'order salesperson',
  Tugeegch: 'distributor',
  AmbaariinTugeegch: 'van seller',
  AguulakhiinNyarav: 'storekeeper',
  OronNutgiinNyarav: 'regional storekeeper',
  BorluulaltiinManager: 'sales manager',
  TugeeltiinManager: 'delivery manager',
  KhuniiNuutsiinManager: 'HR manager',
  QODZakhiral: 'loan-business director',
  Master: 'production master',
  AguulakhiinToologch: 'stock counter',
};

async function main() {
  if (!values.static) console.log('Building the app; the first time takes a while ...');
  const staticDir = values.static ?? buildApp(values.root);
  const { url } = values.port
    ? await startPractice({ port: Number(values.port), staticDir })
    : await startPractice({ port: 8090, staticDir }).catch(() => startPractice({ staticDir }));
  const logins = employees.map(({ login, buleg }) => `  ${login.padEnd(12)}${ROLES[buleg]} (${buleg})`);
  console.log(`
Open ${url.replace('127.0.0.1', 'localhost')}
The app needs the browser's position and camera, as it needs the phone's: allow both.

Logins, all with the password ${PASSWORD}:
${logins.join('\n')}
  ${appSettings.EXPO_PUBLIC_DEMO_USER.padEnd(12)}the demo, password ${appSettings.EXPO_PUBLIC_DEMO_PASSWORD}

Ctrl+C ends the practice server.`);
}

main().catch((failure) => {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
});
