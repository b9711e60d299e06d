const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local platform, the browser tests and their output are no part of the app.
const outside = ['server', 'e2e', 'bench', 'dist', 'test-results'].map((folder) => `${__dirname}/${folder}/`);
const quoted = outside.map((folder) => folder.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
config.resolver.blockList = [new RegExp(`^(${quoted.join('|')})`), /\.test\.tsx?$/];

module.exports = config;
