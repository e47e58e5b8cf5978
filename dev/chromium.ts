import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/** The browser of tests and benchmarks: the one that CHROMIUM names, else one on PATH, else Playwright's own. */
export function findChromium(): string | undefined {
  const { CHROMIUM, PATH = '' }: Record<string, string | undefined> = process.env;
  const places = PATH.split(path.delimiter);
  const files = CHROMIUM
    ? [CHROMIUM]
    : [...places.flatMap((place) => NAMES.map((name) => path.join(place, name))), chromium.executablePath()];
  return files.find((file) => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}
