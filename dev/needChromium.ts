/** The journeys need a Chromium. Where this may install software, a missing one is installed. */
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium';

const run = (...args: string[]) => spawnSync('apt-get', args, { stdio: 'inherit' }).status === 0;

if (!findChromium()) {
  const installed = process.getuid?.() === 0 && run('update') && run('install', '-y', 'chromium');
  if (!installed || !findChromium()) {
    console.error('No Chromium found: install the package "chromium", or name its program in CHROMIUM.');
    process.exit(1);
  }
}
