const { getDefaultConfig } = require('expo/metro-config');

const { extra } = require('./app.config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
// The browser's bundle holds the configuration, so a cached one serves only builds that are told the same.
config.cacheVersion = JSON.stringify(extra);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
