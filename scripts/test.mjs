// npm test: types, lint, unit tests, both bundles and the roads through the app in a browser.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { run } from './run.mjs';
import { bundleForAndroid, bundleForBrowser, checkNode, installPackages, stop } from './setUp.mjs';

const UNIT = 'test-results/unit.json';
const BROWSER_RESULTS = 'test-results/browser';
const BROWSER = `${BROWSER_RESULTS}.json`;

/** On Debian, as root, what the browser tests need is installed; elsewhere a sentence says what is missing. */
async function prepareBrowser() {
  const hasBrowser = process.env.CHROMIUM || existsSync('/usr/bin/chromium');
  // grep finds a line only if fc-list names a Chinese font, so a machine without fc-list counts as
  // having none.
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

/**
 * A report that was never written gives undefined, which count takes for zero.
 */
const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

/**
 * A test that passed only at a retry counts as passed, and a unit suite that broke down before its
 * tests ran as one failure: 40 unit tests, 9 expected and 1 flaky make 50 passed.
 */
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
/**
 * Imported only here, because a static import would load before installPackages has run.
 */
const { ensureLocalSettings } = await import('./localSettings.mjs');
ensureLocalSettings();
await prepareBrowser();
// Reports of an earlier run must go, or count would add their numbers when a step ends before
// writing its own.
rmSync('test-results', { recursive: true, force: true });
mkdirSync('test-results');
// Runs at process.exit too, also when stop ends a bundle step early. Such a handler cannot wait,
// so count reads synchronously.
process.on('exit', () => {
  const { passed, failed } = count();
  console.log(`\n${passed} passed, ${failed} failed`);
});

async function browserTests() {
  // The env given here replaces the one that start sets, so process.env has to be spread in again.
  const passed = await run('npx', ['playwright', 'test', '--retries=2'], { env: { ...process.env, BROWSER_RESULTS } });
  const late = testsOf(read(BROWSER)?.suites).filter(({ tests }) => tests.some(({ status }) => status === 'flaky'));
  if (late.length) console.log(`\nPassed only at a later try:\n${late.map(({ title }) => `  ${title}`).join('\n')}`);
  return passed;
}

/**
 * Suites nest, so specs are gathered at every depth; a missing list ends the descent.
 */
const testsOf = (suites = []) => suites.flatMap((suite) => [...(suite.specs ?? []), ...testsOf(suite.suites)]);

/**
 * A bundle that fails ends the whole run in stop, so whoever gets to then has succeeded.
 */
const steps = [
  ['Types', () => run('npx', ['tsc', '--noEmit', '-p', '.'])],
  ['Lint', () => run('npx', ['biome', 'check', '--error-on-warnings', '.'])],
  ['Unit tests', () => run('npx', ['jest', '--json', `--outputFile=${UNIT}`])],
  ['Browser bundle', () => bundleForBrowser().then(() => true)],
  ['Android bundle', () => bundleForAndroid().then(() => true)],
  ['Browser tests', browserTests],
];

/**
 * A failed step is noted and the next one still runs, so that one run names all that is broken.
 */
const broken = [];
for (const [name, step] of steps) {
  console.log(`\n== ${name}`);
  if (!(await step())) broken.push(name);
}

if (broken.length) console.log(`\nFailed: ${broken.join(', ')}`);
process.exit(broken.length ? 1 : 0);
