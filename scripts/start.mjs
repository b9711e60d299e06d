// npm start: sets everything up, then serves the app and its local platform.

import { start } from './run.mjs';
import { bundleForBrowser, checkNode, installPackages } from './setUp.mjs';

checkNode();
await installPackages();
const { ensureLocalSettings } = await import('./localSettings.mjs');
ensureLocalSettings();
await bundleForBrowser();
const platform = start('node_modules/.bin/tsx', [
  'server/main.ts',
  '--port',
  process.env.PORT ?? '8080',
  '--welcome',
]).on('exit', (code) => process.exit(code ?? 0));
process.on('SIGTERM', () => platform.kill());
