import { defineConfig } from '@playwright/test';
import { findChromium } from './dev/chromium';

// Runs side by side, of several people in one folder, keep what they find apart. The workers inherit the name.
process.env.E2E_OUTPUT ??= `.tmp/e2e/${process.pid}`;

// The practice back office runs in the workers: its today must be the phone's.
const TIME_ZONE = 'Asia/Ulaanbaatar';
process.env.TZ = TIME_ZONE;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  globalSetup: './e2e/build.ts',
  outputDir: process.env.E2E_OUTPUT,
  fullyParallel: true,
  workers: process.env.E2E_WORKERS ? Number(process.env.E2E_WORKERS) : '50%',
  // The longest takes 45 seconds where nothing else runs.
  timeout: 120_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    viewport: { width: 360, height: 740 },
    hasTouch: true,
    locale: 'mn-MN',
    timezoneId: TIME_ZONE,
    geolocation: { latitude: 47.9184, longitude: 106.9177 },
    permissions: ['geolocation', 'camera', 'notifications', 'clipboard-read', 'clipboard-write'],
    actionTimeout: 10_000,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--no-sandbox',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        '--use-angle=swiftshader',
        '--enable-unsafe-swiftshader',
      ],
    },
  },
});
