import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import { appSettings } from './settings';

const HOUSE = path.join(__dirname, '..');
const BUILDS = path.join(HOUSE, '.tmp', 'app');
const SOURCES = [
  'src',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const A_DAY = 24 * 60 * 60 * 1000;

function filesOf(name: string): string[] {
  const full = path.join(HOUSE, name);
  if (!statSync(full).isDirectory()) return [name];
  return readdirSync(full, { recursive: true, encoding: 'utf8' })
    .map((each) => path.join(name, each))
    .filter((each) => !/\.test\.tsx?$/.test(each) && statSync(path.join(HOUSE, each)).isFile())
    .sort();
}

/** Names the build by what it is made of, so that the same sources are built once. */
function buildName(root: string): string {
  const hash = createHash('sha1').update(JSON.stringify([root, appSettings]));
  const sources = root ? [...SOURCES, path.dirname(root)] : SOURCES;
  for (const file of sources.flatMap(filesOf)) hash.update(file).update(readFileSync(path.join(HOUSE, file)));
  return hash.digest('hex').slice(0, 16);
}

/**
 * The folder with the app's browser form, configured for the practice server; built when its sources have changed.
 * `root` puts another root component in place of the app, as a path from the repository's root.
 */
export function buildApp(root = ''): string {
  mkdirSync(BUILDS, { recursive: true });
  const folder = path.join(BUILDS, buildName(root));
  if (existsSync(folder)) return folder;
  for (const old of readdirSync(BUILDS).map((name) => path.join(BUILDS, name)))
    if (Date.now() - statSync(old).mtimeMs > A_DAY) rmSync(old, { recursive: true });

  const half = `${folder}.${process.pid}`;
  const { status, stdout, stderr } = spawnSync(
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', half],
    {
      cwd: HOUSE,
      env: { ...process.env, ...appSettings, ...(root && { APP_ROOT: root }), CI: '1', EXPO_OFFLINE: '1' },
      encoding: 'utf8',
    },
  );
  if (status !== 0) throw new Error(`The app could not be built:\n${stdout}\n${stderr}`);
  if (existsSync(folder)) rmSync(half, { recursive: true });
  else renameSync(half, folder);
  return folder;
}
