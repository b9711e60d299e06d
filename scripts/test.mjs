// npm test: types, lint, unit tests, both bundles and the roads through the app in a browser.
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { run, start } from './run.mjs';
import { bundleForBrowser, checkNode, installPackages, stop } from './setUp.mjs';

const UNIT = 'test-results/unit.json';
const BROWSER = 'test-results/browser.json';

/** On Debian, as root, what the browser tests need is installed; elsewhere a sentence says what is missing. */
async function prepareBrowser() {
  const hasBrowser = process.env.CHROMIUM || existsSync('/usr/bin/chromium');
  const hasFont = await run('sh', ['-c', 'fc-list :lang=zh 2>/dev/null | grep -q .'], { stdio: 'ignore' });
  if (hasBrowser && hasFont) return;
  const canInstall = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
  if (!canInstall) {
    stop('The browser tests need Chromium (its path in CHROMIUM) and a Chinese font, such as Noto Sans CJK.');
  }
  console.log('Installing Chromium and a Chinese font ...');
  const installed = await run('sh', [
    '-c',
    'apt-get update -qq && apt-get install -y -qq chromium fonts-noto-cjk >/dev/null',
  ]);
  if (!installed) stop('Chromium could not be installed (see above).');
}

const JEST = 'node_modules/jest/bin/jest.js';

/** Runs one file of unit tests; false when it failed, nothing when it hung. */
function unitTest(file, result) {
  return new Promise((resolve) => {
    const args = [JEST, '--runInBand', '--json', `--outputFile=${result}`, '--runTestsByPath', file];
    const tests = start(process.execPath, args, { stdio: ['ignore', 'ignore', 'inherit'] });
    const limit = setTimeout(() => tests.kill('SIGKILL'), 60_000);
    tests.on('exit', (code) => {
      clearTimeout(limit);
      resolve(code === null ? undefined : code === 0);
    });
  });
}

/**
 * Every file has a process of its own: a long-lived one now and then hangs inside Node, where no time limit of a test
 * reaches it. A file that hangs is tried once more.
 */
async function unitTests() {
  const files = JSON.parse(execFileSync(process.execPath, [JEST, '--listTests', '--json'], { encoding: 'utf8' }));
  const total = { numPassedTests: 0, numFailedTests: 0, numRuntimeErrorTestSuites: 0 };
  const work = async () => {
    for (let file = files.pop(); file; file = files.pop()) {
      const result = `test-results/unit-${files.length}.json`;
      if ((await unitTest(file, result)) === undefined) await unitTest(file, result);
      const counts = read(result) ?? { numRuntimeErrorTestSuites: 1 };
      for (const name of Object.keys(total)) total[name] += counts[name] ?? 0;
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  writeFileSync(UNIT, JSON.stringify(total));
  return total.numFailedTests + total.numRuntimeErrorTestSuites === 0;
}

const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

function count() {
  const unit = read(UNIT);
  const browser = read(BROWSER)?.stats;
  return {
    passed: (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0) + (browser?.flaky ?? 0),
    failed: (unit?.numFailedTests ?? 0) + (unit?.numRuntimeErrorTestSuites ?? 0) + (browser?.unexpected ?? 0),
  };
}

checkNode();
await installPackages();
const { ensureLocalSettings } = await import('./localSettings.mjs');
ensureLocalSettings();
await prepareBrowser();
rmSync('test-results', { recursive: true, force: true });
mkdirSync('test-results');
process.on('exit', () => {
  const { passed, failed } = count();
  console.log(`\n${passed} passed, ${failed} failed`);
});

const steps = [
  ['Types', () => run('npx', ['tsc', '--noEmit', '-p', '.'])],
  ['Lint', () => run('npx', ['biome', 'check', '--error-on-warnings', '.'])],
  ['Unit tests', unitTests],
  ['Browser bundle', () => bundleForBrowser().then(() => true)],
  ['Android bundle', () => run('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'])],
  ['Browser tests', () => run('npx', ['playwright', 'test'])],
];

const broken = [];
for (const [name, step] of steps) {
  console.log(`\n== ${name}`);
  if (!(await step())) broken.push(name);
}

if (broken.length) console.log(`\nFailed: ${broken.join(', ')}`);
process.exit(broken.length ? 1 : 0);
