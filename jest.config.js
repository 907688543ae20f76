const { configurationFor } = require('./stand-in/configuration.cjs');
// jest refuses watchPlugins within a project.
const { watchPlugins: _watchPlugins, ...preset } = require('jest-expo/android/jest-preset');

// test/withStandIn.ts leads this address to the test's own stand-in.
Object.assign(process.env, configurationFor('http://stand-in.test'), { TZ: 'America/New_York' });

// The sign-in library's react-native entry is an ES module, so babel must read it.
const [packages, ...others] = preset.transformIgnorePatterns;

// Each test file has a database of its own, in memory, and notifications and a health store that it fills itself.
const PHONE = {
  '^@/platform/(keptPhotos|memberFiles|notifications|sqlite)$': '<rootDir>/test/$1',
  '^@/platform/health-store/healthConnect$': '<rootDir>/test/healthConnect',
};

// These packages are ES modules, but bring a bundle that jest can read.
const CHARTS = { '^(d3-[a-z-]+|internmap)$': '<rootDir>/node_modules/$1/dist/$1.js' };

// Pure logic does without the phone's modules.
const PLAIN_PLATFORM = {
  '^@/platform/(appVersion|asyncStorage|configuration|encryptedStore|keyValueStore|locale|network)$':
    '<rootDir>/test/$1',
  '^@/platform/signInArithmetic$': '<rootDir>/src/platform/signInArithmetic.web',
  '^react-native$': '<rootDir>/test/reactNative',
};

// A test that renders, or needs React Native itself, is *.test.tsx. Pure logic is *.test.ts and starts far faster.
module.exports = {
  // A busy machine is slow, not wrong.
  testTimeout: 30_000,
  projects: [
    {
      ...preset,
      displayName: 'ui',
      resolver: 'react-native-worklets/jest/resolver',
      moduleNameMapper: {
        ...PHONE,
        ...CHARTS,
        // The entry that package.json names for the phone; jest does not look there.
        '^amazon-cognito-identity-js$': 'amazon-cognito-identity-js/enhance-rn.js',
        ...preset.moduleNameMapper,
      },
      transformIgnorePatterns: [packages.replace('(?!(', '(?!(amazon-cognito-identity-js|'), ...others],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      setupFiles: [
        '<rootDir>/test/nodeFetch.js',
        ...preset.setupFiles,
        'react-native-gesture-handler/jestSetup',
        '<rootDir>/test/setup-ui.js',
      ],
      setupFilesAfterEnv: ['<rootDir>/test/refuseHeldControls.js', '<rootDir>/test/waitLonger.js'],
    },
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,stand-in}/**/*.test.ts'],
      moduleNameMapper: {
        ...PHONE,
        ...CHARTS,
        ...PLAIN_PLATFORM,
        '^@/(.*)$': '<rootDir>/src/$1',
        '^@test/(.*)$': '<rootDir>/test/$1',
      },
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          { caller: { name: 'metro', bundler: 'metro', platform: 'android', engine: 'hermes' } },
        ],
      },
    },
  ],
};
