import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium';

const port = Number(process.env.PORT ?? 5301);

// Playwright clears its folder before it knows whether the port is free, so each run has one of its own.
// The server, which has the port, clears those of former runs.
process.env.ROADS_RUN ??= String(process.pid);
process.env.PLAYWRIGHT_LAST_RUN_OUTPUT_FILE ??= `.cache/last-run-${port}.json`;

// Days are India's, also for the back ends that the roads meet.
process.env.TZ = 'Asia/Kolkata';

export default defineConfig({
  testDir: 'e2e',
  outputDir: `.cache/e2e-${port}/${process.env.ROADS_RUN}`,
  fullyParallel: true,
  // One for each core: a road mostly waits for the next frame.
  workers: process.env.WORKERS ? Number(process.env.WORKERS) : '100%',
  // Each step has to come soon; a long road has many, which add up on a busy machine.
  timeout: 90_000,
  expect: { timeout: 7_000 },
  // Of some hundred roads on a busy machine one may lose a race against the page. It runs once more, and is
  // listed as flaky: what stands there wants mending.
  retries: 1,
  reporter: [['list']],
  use: {
    actionTimeout: 15_000,
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    timezoneId: 'Asia/Kolkata',
    locale: 'en-IN',
    // A phone set to less motion: a test then waits for no sheet to slide in. One that tries what
    // happens meanwhile brings the motion back, with `page.emulateMedia`.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: 'node --import tsx scripts/serveBuilt.ts',
    env: { PORT: String(port) },
    // Not an answer at the port, which may come from another copy of the project.
    wait: { stdout: /Ready/ },
  },
});
