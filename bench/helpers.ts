import { type Browser, chromium, type Page } from '@playwright/test';
import { findChromium } from '../dev/chromium';
import { buildApp } from '../practice/buildApp';
import { type Practice, startPractice } from '../practice/server';

/** One line of the table that `npm run bench` prints. */
export interface Measure {
  name: string;
  value: number;
  unit: 'ms' | '×' | '%' | 'fps' | 'MB';
  /** The value that should not be passed; a run that passes one fails. */
  limit?: number;
}

export interface Visit {
  page: Page;
  practice: Practice;
}

/** What a file `x.bench.ts` exports as its default. */
export type Bench = (helpers: Helpers) => Promise<Measure[]>;

/** How much slower than this machine the phone is taken to be. */
const SLOWDOWN = 4;

export class Helpers {
  #browser: Browser | undefined;

  /** Builds the app, or another root component such as "bench/emptyApp.tsx"; gives the folder. */
  build = buildApp;

  /** Serves a built folder with the practice server and visits it with a fresh, slowed down, phone-sized browser. */
  async visit<T>(folder: string, work: (visit: Visit) => Promise<T>): Promise<T> {
    this.#browser ??= await chromium.launch({
      executablePath: findChromium(),
      args: ['--no-sandbox', '--enable-unsafe-swiftshader'],
    });
    const practice = await startPractice({ staticDir: folder });
    const context = await this.#browser.newContext({
      baseURL: practice.url,
      viewport: { width: 360, height: 740 },
      geolocation: { latitude: 47.9184, longitude: 106.9177 },
      permissions: ['geolocation', 'camera', 'notifications'],
    });
    try {
      const page = await context.newPage();
      const browser = await context.newCDPSession(page);
      await browser.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
      return await work({ page, practice });
    } finally {
      await context.close();
      await practice.close();
    }
  }

  median(values: number[]): number {
    return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
  }

  async close(): Promise<void> {
    await this.#browser?.close();
  }
}
