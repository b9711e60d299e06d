// Packages public/webApp, which a browser gets with the page, with the Android app too.
const { withDangerousMod } = require('expo/config-plugins');
const { cpSync } = require('node:fs');
const { join } = require('node:path');

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const assets = join(platformProjectRoot, 'app/src/main/assets/webApp');
      cpSync(join(projectRoot, 'public/webApp'), assets, { recursive: true });
      return android;
    },
  ]);
