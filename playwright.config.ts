import { execFileSync } from 'node:child_process';
import { defineConfig, devices } from '@playwright/test';

const findChromium = () =>
  execFileSync('sh', ['-c', 'command -v chromium || command -v google-chrome']).toString().trim();

/** Build the application first; LUMORA_DIST names the folder when it is not dist. */
export default defineConfig({
  testDir: 'journeys',
  testMatch: '*.test.ts',
  outputDir: 'node_modules/.cache/journeys',
  fullyParallel: true,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH ?? findChromium() },
    screenshot: 'only-on-failure',
  },
});
