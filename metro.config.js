const { getDefaultConfig } = require('expo/metro-config');

const { extra } = require('./app.config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');
// The browser's bundle holds the configuration, so a cached one serves only builds that are told the same.
config.cacheVersion = JSON.stringify(extra);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

const ALL_LANGUAGES = /\/locales\/index\.c?js$/;

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath: asker, resolveRequest } = context;
  // To measure its start, the app is also built with an empty page in the place of Today.
  if (process.env.EMPTY_TODAY && name.endsWith('/NowRootContainer'))
    return { type: 'sourceFile', filePath: `${__dirname}/scripts/empty-page/EmptyToday.tsx` };
  // Nobody reads zod's messages, which it brings in fifty languages.
  if (ALL_LANGUAGES.test(name) && asker.includes('/node_modules/zod/')) return { type: 'empty' };
  // Under its two names it would come twice.
  return resolveRequest(context, name === 'zod' ? 'zod/v4' : name, platform);
};

module.exports = config;
