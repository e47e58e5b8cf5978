/** The journeys need a Chromium. A missing one is installed: with apt where this may do so, else as Playwright has it. */
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium';

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit' }).status === 0;

function installWithApt(): boolean {
  const sudo = process.getuid?.() === 0 ? [] : ['sudo', '--non-interactive'];
  const apt = (...args: string[]) => {
    const [command, ...rest] = [...sudo, 'apt-get', ...args];
    return run(command!, ...rest);
  };
  return apt('update') && apt('install', '-y', 'chromium');
}

if (!findChromium()) {
  if (!installWithApt() || !findChromium()) run('npx', 'playwright', 'install', 'chromium');
  if (!findChromium()) {
    console.error('No Chromium found: install the package "chromium", or name its program in CHROMIUM.');
    process.exit(1);
  }
}
