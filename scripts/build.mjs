// npm run build -- web|android: a release, with the settings of its own back end.
import { readFileSync } from 'node:fs';
import { run } from './run.mjs';
import { checkNode, exportForBrowser, installPackages, stop } from './setUp.mjs';

const NEEDED = [
  'regions',
  'commonDomain',
  'chatRobot.domain',
  'chatRobot.token',
  'chatRobot.testToken',
  'mapStyle',
  'MapKey.ios',
  'MapKey.android',
  'servicePhone',
  'feeCompany',
  'LOGIN_KEY',
  'SIGN_KEY.PRIVATEKEY',
];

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
const missing = NEEDED.find((name) => !name.split('.').reduce((record, key) => record?.[key], settings));
if (missing) stop(`settings.json lacks ${missing}; a release needs it.`);

const done =
  platform === 'web'
    ? await exportForBrowser()
    : await run('npx', ['expo', 'export', '-p', platform, '--output-dir', `dist/${platform}`]);
process.exit(done ? 0 : 1);
