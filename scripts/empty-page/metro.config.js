const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The packages are those of the project around this folder.
config.watchFolders = [`${__dirname}/../../node_modules`];

module.exports = config;
