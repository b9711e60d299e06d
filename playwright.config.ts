import { defineConfig } from '@playwright/test';

// App, platform and browser live in one time zone, wherever the machine stands.
process.env.TZ = 'Asia/Shanghai';
// Each run has a folder of its own; its workers inherit the name.
process.env.BROWSER_RESULTS ??= `test-results/browser-${process.pid}`;
const results = process.env.BROWSER_RESULTS;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: false,
  // Tests what the code is now; a bundler does so by itself.
  globalSetup: process.env.APP_FROM_BUNDLER ? undefined : './scripts/bundleForTests.mjs',
  workers: 4,
  // Generous for a busy machine: what a test misses ends it much sooner, and is named.
  timeout: 180_000,
  // A bundler makes the code of a screen only when that is opened.
  expect: { timeout: process.env.APP_FROM_BUNDLER ? 60_000 : 20_000 },
  reporter: [['list'], ['json', { outputFile: `${results}.json` }]],
  outputDir: results,
  use: {
    actionTimeout: 60_000,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    // A tap must not meet a panel that still slides.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
    screenshot: 'only-on-failure',
  },
});
