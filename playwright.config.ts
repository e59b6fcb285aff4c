import { defineConfig, devices } from '@playwright/test';
import { findChromium } from './scripts/findChromium';

export default defineConfig({
  testDir: 'journeys',
  testMatch: '*.test.ts',
  globalSetup: './journeys/buildFirst.ts',
  // A run empties its folder; the screenshots of the one before on a quick line stay.
  outputDir: `node_modules/.cache/${process.env.SLOW_LINE ? 'slowJourneys' : 'journeys'}`,
  fullyParallel: true,
  // A journey spends half of its time waiting.
  workers: '75%',
  // Only what never comes ends a journey: a busy machine may take its time.
  timeout: process.env.SLOW_LINE ? 600_000 : 180_000,
  expect: { timeout: 30_000 },
  // A journey that needs it is named after the run.
  retries: process.env.CI ? 1 : 0,
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    // Every pixel is painted by the processor.
    deviceScaleFactor: 1,
    locale: 'en-US',
    // Screens come and go at once; the journey that looks at the transitions says otherwise.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
});
