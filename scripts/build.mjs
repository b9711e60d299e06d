// npm run build -- web|android|ios: a release, with the settings of its own back end. For a phone it makes the project
// that the phone's own tools build and sign.
import { readFileSync } from 'node:fs';
import { appSettings } from './localSettings.mjs';
import { missingSetting } from './releaseSettings.mjs';
import { env, run } from './run.mjs';
import { checkNode, exportForBrowser, installPackages, stop } from './setUp.mjs';

function readSettings() {
  try {
    return JSON.parse(readFileSync('settings.json', 'utf8'));
  } catch {
    return stop('A release needs its own settings.json; README.md says what stands in it.');
  }
}

const [platform] = process.argv.slice(2);
if (!['web', 'android', 'ios'].includes(platform)) stop('Say for what: npm run build -- web, android or ios.');
checkNode();
await installPackages();

const settings = readSettings();
if (settings.madeFor) stop(`settings.json is made for ${settings.madeFor}; a release needs its own.`);
const missing = missingSetting(settings, appSettings());
if (missing) stop(`settings.json lacks ${missing}; a release needs it.`);

/** Begins anew, so that nothing is left of an earlier version. */
const makeProject = () => run('npx', ['expo', 'prebuild', '-p', platform, '--clean'], { env: { ...env, CI: '1' } });

process.exit((await (platform === 'web' ? exportForBrowser() : makeProject())) ? 0 : 1);
