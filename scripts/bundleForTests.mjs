// Before browser tests: exports the app, when its code has changed since.
import { ensureLocalSettings } from './localSettings.mjs';
import { bundleForBrowser } from './setUp.mjs';

export default async function bundleForTests() {
  ensureLocalSettings();
  await bundleForBrowser();
}
