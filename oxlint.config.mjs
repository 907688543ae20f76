// The floors of the house, lowest first: a folder imports from those before it. Folders in one line do not know each other.
const FLOORS = [
  ['platform'],
  ['constants'],
  ['lib'],
  ['images'],
  ['navigation/core'],
  ['design-system', 'data'],
  ['content'],
  ['components'],
  ['screens'],
  ['navigation'],
  ['app'],
];

const PHONE_ONLY = {
  regex:
    '^(expo-file-system|expo-notifications|expo-screen-orientation|expo-sensors|react-native-webview)(/|$)',
  message: 'It does not run in a browser: import it in platform/ only, beside a twin for the browser.',
};
const OWN_FOLDER = {
  regex: '^(\\.\\./)+[^_./][^/]*/',
  message: 'A relative import stays in its own room; reach another folder through @/.',
};
const CLOSED_FOLDER = {
  regex: '^@/.*/_',
  message: 'A folder that begins with an underscore is closed to others. Move what they need down a floor.',
};
const STORE = {
  name: 'zustand',
  importNames: ['create'],
  message:
    'Say whose it is: createMemberStore forgets at a sign-out, createPhoneStore does not (@/lib/memberStore).',
};
const MOTION = {
  name: 'react-native-reanimated',
  importNames: ['useReducedMotion'],
  message: 'It is read at the start only: take that of @/lib/hooks/useReducedMotion.',
};

const ASKS_BACKEND = ['data', 'app'];
const BACKEND = {
  regex: '^(@apollo/client|@/data/backend|@/data/dbConfig/database)(/|$)',
  message: 'A view asks neither the backend nor the database: take a hook or a function of @/data/<subject>.',
};
const QUERY_CACHE = {
  regex: '^@tanstack/react-query$',
  importNames: ['QueryClient', 'useInfiniteQuery', 'useQuery', 'useQueryClient'],
  message: BACKEND.message,
};

function importRules(floor, neighbours, higher) {
  const hidden = [
    ...neighbours.filter((name) => name !== floor),
    ...higher,
    ...(floor === 'screens' ? [floor] : []),
  ];
  // What stands above navigation/core may use it, but not the navigators around it.
  const open = hidden.includes('navigation/core') ? [] : ['!@/navigation/core/**'];
  const rulesFor = (files, ...more) => ({
    files: [files],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [STORE, MOTION],
          patterns: [
            OWN_FOLDER,
            CLOSED_FOLDER,
            ...more,
            ...(floor === 'platform' ? [] : [PHONE_ONLY]),
            ...hidden.map((name) => ({
              group: [`@/${name}/**`, ...(name === 'navigation' ? open : [])],
              message: `${floor}/ may not know ${name}/.`,
              allowTypeImports: floor === 'navigation/core', // for the routes' parameters
            })),
          ],
        },
      ],
    },
  });
  return [
    // Tests prepare what the caches hold.
    rulesFor(`src/${floor}/**/*.test.*`),
    rulesFor(`src/${floor}/**`, ...(ASKS_BACKEND.includes(floor) ? [] : [BACKEND, QUERY_CACHE])),
  ];
}

export default {
  plugins: ['typescript', 'react', 'unicorn', 'oxc', 'import', 'jest'],
  jsPlugins: ['./scripts/lateErrors.mjs'],
  options: { typeAware: true },
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'react/immutability': 'off',
    'react/refs': 'off',
    'react/use-memo': 'off',
    'react/set-state-in-effect': 'off',
    'typescript/no-floating-promises': 'error',
    // Objects here are made of functions that need no `this`.
    'typescript/unbound-method': 'off',
    'typescript/no-explicit-any': 'error',
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'mutations/no-late-errors': 'error',
  },
  overrides: [
    // The last entry that fits a file holds, so navigation/core must come after navigation, and tests after the rest.
    ...FLOORS.flatMap((floors, index) =>
      floors.flatMap((floor) => importRules(floor, floors, FLOORS.slice(index + 1).flat())),
    ).reverse(),
    // All stores are made here, and the wish for less motion is read here.
    {
      files: ['src/lib/memberStore.ts', 'src/lib/hooks/useReducedMotion.ts'],
      rules: { 'no-restricted-imports': 'off' },
    },
    { files: ['e2e/**'], rules: { 'typescript/no-floating-promises': 'off' } },
    // The types made from the schema name who asks, and so all that the sample data are made with.
    { files: ['stand-in/**'], rules: { 'import/no-cycle': ['error', { ignoreTypes: true }] } },
  ],
};
