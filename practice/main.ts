import { parseArgs } from 'node:util';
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

async function main() {
  if (!values.static) console.log('Building the app; the first time takes a while ...');
  const staticDir = values.static ?? buildApp(values.root);
  const { url } = values.port
    ? await startPractice({ port: Number(values.port), staticDir })
    : await startPractice({ port: 8090, staticDir }).catch(() => startPractice({ staticDir }));
  const logins = employees.map(
    ({ login, buleg, ajiltniiNer }) => `  ${login.padEnd(12)}${buleg}, ${ajiltniiNer}`,
  );
  console.log(`
Open ${url.replace('127.0.0.1', 'localhost')}

Logins, all with the password ${PASSWORD}:
${logins.join('\n')}
  ${appSettings.EXPO_PUBLIC_DEMO_USER.padEnd(12)}the demo, password ${appSettings.EXPO_PUBLIC_DEMO_PASSWORD}

Ctrl+C ends the practice server.`);
}

main().catch((failure) => {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
});
