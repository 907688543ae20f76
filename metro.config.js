const { getDefaultConfig } = require('expo/metro-config');

const { extra } = require('./app.config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');
// The browser's bundle holds the configuration, so a cached one serves only builds that are told the same.
config.cacheVersion = JSON.stringify(extra);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// To measure its start, the app is also built with an empty page in the place of Today.
if (process.env.EMPTY_TODAY) {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.endsWith('/NowRootContainer')
      ? { type: 'sourceFile', filePath: `${__dirname}/scripts/empty-page/EmptyToday.tsx` }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
