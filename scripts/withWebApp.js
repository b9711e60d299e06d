// Packages public/webApp, which a browser gets with the page, with the apps for phones too.
const { withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const { cpSync } = require('node:fs');
const { join } = require('node:path');

const onAndroid = (config) =>
  withDangerousMod(config, [
    'android',
    (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const assets = join(platformProjectRoot, 'app/src/main/assets/webApp');
      cpSync(join(projectRoot, 'public/webApp'), assets, { recursive: true });
      return android;
    },
  ]);

/** Xcode copies the folder as it stands. */
const onIos = (config) =>
  withXcodeProject(config, (ios) => {
    const project = ios.modResults;
    const { mainGroup } = project.getFirstProject().firstProject;
    const added = project.addResourceFile('../public/webApp', { lastKnownFileType: 'folder' }, mainGroup);
    if (!added) return ios;
    // What is not known would be written down as `undefined`, which Xcode takes for a type.
    const reference = project.pbxFileReferenceSection()[added.fileRef];
    for (const key of Object.keys(reference)) if (reference[key] === undefined) delete reference[key];
    return ios;
  });

module.exports = (config) => onIos(onAndroid(config));
