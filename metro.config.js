const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local platform, the browser tests and their output are no part of the app.
const outside = ['server', 'e2e', 'bench', 'dist', 'test-results'].map((folder) => `${__dirname}/${folder}/`);
const quoted = outside.map((folder) => folder.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
config.resolver.blockList = [new RegExp(`^(${quoted.join('|')})`), /\.test\.tsx?$/];

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
