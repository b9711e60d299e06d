// Everything the other commands need, on a fresh machine too. Uses Node's own modules only.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { copyPdfFiles } from './pdfFiles.mjs';
import { run } from './run.mjs';
import { splitCommonCode } from './splitCommonCode.mjs';

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** What the files and folders hold, as one short text. */
function fingerprint(paths) {
  const hash = createHash('sha1');
  const read = (path) => {
    if (!existsSync(path)) return;
    hash.update(path).update(readFileSync(path));
  };
  for (const path of paths) {
    if (!path.endsWith('/')) read(path);
    else {
      const entries = readdirSync(path, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
      for (const file of entries.map((entry) => `${entry.parentPath ?? entry.path}/${entry.name}`).sort()) read(file);
    }
  }
  return hash.digest('hex');
}

/** Runs `make`, which fills `folder`, unless that holds what was made of the same files. */
export async function onceFor(folder, paths, make) {
  const stamp = `${folder}/made-from`;
  const now = fingerprint(paths);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return;
  rmSync(stamp, { force: true });
  await make();
  writeFileSync(stamp, now);
}

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`This app needs Node.js 20.19 or later; this is ${process.versions.node}.`);
  }
}

/** Whether every package stands in node_modules as the lock file names it. */
function arePackagesInstalled() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const [wanted, there] = ['package-lock.json', installed].map(
    (file) => JSON.parse(readFileSync(file, 'utf8')).packages,
  );
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => !path || optional || there[path]?.version === version,
  );
}

export async function installPackages() {
  if (!arePackagesInstalled()) {
    console.log('Installing packages ...');
    const done = await run('npm', ['ci', '--no-audit', '--no-fund']);
    if (!done) stop('npm could not install the packages (see above).');
  }
  copyPdfFiles();
}

/** Makes the browser's bundle in dist/web. */
export async function exportForBrowser() {
  const done = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web']);
  if (done) splitCommonCode('dist/web');
  return done;
}

/** What bundles are made of. */
const SOURCES = [
  'src/',
  'public/',
  'scripts/',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'package-lock.json',
  'settings.json',
];

/** The same, only when the code has changed. */
export const bundleForBrowser = () =>
  onceFor('dist/web', SOURCES, async () => {
    console.log('Bundling the app for the browser ...');
    if (!(await exportForBrowser())) stop('The app could not be bundled (see above).');
  });

/** Makes the script of an Android phone in dist/android, readable, when the code has changed. */
export const bundleForAndroid = () =>
  onceFor('dist/android', SOURCES, async () => {
    const output = ['--output-dir', 'dist/android', '--no-bytecode', '--no-minify'];
    if (!(await run('npx', ['expo', 'export', '-p', 'android', ...output])))
      stop('The app could not be bundled for phones (see above).');
  });
