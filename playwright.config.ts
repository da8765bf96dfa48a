import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

const port = Number(process.env.E2E_PORT ?? 4180);

/** Tests the built app with the sandbox backend, at a phone's size and in a time zone far from UTC. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/e2e',
  fullyParallel: true,
  workers: '100%',
  // On a busy computer, the longest ways through the app take more than the usual 30 seconds.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env.CI ? 'line' : 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-MY',
    timezoneId: 'Asia/Kuala_Lumpur',
    geolocation: { latitude: 3.139, longitude: 101.6869 },
    permissions: ['geolocation'],
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: 'npx tsx sandbox/server.ts',
    env: { PORT: String(port) },
    port,
  },
});
