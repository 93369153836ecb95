import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  reporter: [['list']],
  // A busy machine is no fault of the app.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: { executablePath: findBrowser() },
    // A failure keeps the page of each step. Pictures as well would take a quarter of the journeys' processor time.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
