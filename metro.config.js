const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local platform, the browser tests and their output are no part of the app.
const outside = ['server', 'e2e', 'bench', 'dist', 'test-results'].map((folder) => `${__dirname}/${folder}/`);
const quoted = outside.map((folder) => folder.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
config.resolver.blockList = [new RegExp(`^(${quoted.join('|')})`), /\.test\.tsx?$/];

// Charts need their helpers as a module: the form that is found by itself has no default export.
const tslib = { type: 'sourceFile', filePath: join(dirname(require.resolve('tslib')), 'tslib.es6.js') };
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'tslib' ? tslib : context.resolveRequest(context, name, platform);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
