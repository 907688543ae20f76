import { readFileSync } from 'node:fs';

import type { CodegenConfig } from '@graphql-codegen/cli';
import type { Types } from '@graphql-codegen/plugin-helpers';
import { parse, Source } from 'graphql';

const scalars = {
  Date: 'string',
  Timestamp: 'number',
  TimestampRange: '[number, number]',
  Amounts: 'Partial<Record<string, number | null>>',
  JSON: 'unknown',
};

/** Errors count lines from the start of a text. With the lines above it they name those of its file. */
const countLinesOfFile: Types.DocumentTransformObject = {
  transform: ({ documents }) =>
    documents.map((file) => {
      const { location, rawSDL } = file;
      if (!location || !rawSDL) return file;
      const [above = ''] = readFileSync(location, 'utf8').split(rawSDL);
      return { ...file, document: parse(new Source(above.replace(/.+/g, '') + rawSDL, location)) };
    }),
};

/** Without the overload for any other text, one that has no document does not compile. */
const refuseOtherTexts = (_path: string, content: string) =>
  content.replace('export function graphql(source: string): unknown;\n', '');

const config: CodegenConfig = {
  schema: 'schema/*.graphql',
  generates: {
    'src/data/gql/': {
      preset: 'client',
      documents: ['src/**/*.{ts,tsx}', '!src/data/gql/**'],
      presetConfig: { fragmentMasking: false },
      config: { scalars, enumValues: './enums' },
      documentTransforms: [countLinesOfFile],
      hooks: { beforeOneFileWrite: refuseOtherTexts },
    },
    'src/data/gql/enums.ts': { plugins: ['typescript'], config: { onlyEnums: true, enumsAsConst: true } },
    'stand-in/types.ts': {
      plugins: ['typescript', 'typescript-resolvers'],
      config: { scalars, enumsAsTypes: true, useTypeImports: true, contextType: './backend#Asker' },
    },
  },
};

export default config;
