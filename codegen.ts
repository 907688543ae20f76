import type { CodegenConfig } from '@graphql-codegen/cli';

const scalars = { Date: 'string', Timestamp: 'number', TimestampRange: '[number, number]', JSON: 'unknown' };

const config: CodegenConfig = {
  schema: 'schema/*.graphql',
  generates: {
    'src/data/gql/': {
      preset: 'client',
      documents: ['src/**/*.{ts,tsx}', '!src/data/gql/**'],
      presetConfig: { fragmentMasking: false },
      config: { scalars, enumValues: './enums' },
    },
    'src/data/gql/enums.ts': { plugins: ['typescript'], config: { onlyEnums: true, enumsAsConst: true } },
    'stand-in/types.ts': {
      plugins: ['typescript', 'typescript-resolvers'],
      config: { scalars, enumsAsTypes: true, useTypeImports: true, contextType: './backend#Asker' },
    },
  },
};

export default config;
