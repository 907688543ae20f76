/*
 * Builds the GraphQL schema from the files of the schema folder and ties the resolvers of the
 * domains folder to it. The order matters: each root field first gets a resolver that throws, and
 * the domains then replace those that they serve.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, type GraphQLSchema, isObjectType, isScalarType, isUnionType } from 'graphql';

import { loadFolder } from './loadFolder';
import type { Resolvers } from './types';

const SCHEMA_FOLDER = join(__dirname, '../schema');

/** The backend's schema, in which each root field either does its work or says that it cannot yet. */
export function loadSchema(): GraphQLSchema {
  const files = readdirSync(SCHEMA_FOLDER).map((file) => readFileSync(join(SCHEMA_FOLDER, file), 'utf8'));
  // Joined before they are built, so a type in one file may refer to a type in another.
  const schema = buildSchema(files.join('\n'));
  const timestamp = schema.getType('Timestamp');
  if (isScalarType(timestamp))
    timestamp.parseValue = (value) => (typeof value === 'string' ? Date.parse(value) : value);

  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      // Throws when the field is asked for and not while loading, so the other fields can still be
      // served.
      field.resolve = () => {
        throw new Error(`The stand-in does not serve ${field.name} yet.`);
      };
    }
  }
  for (const [typeName, resolvers] of loadFolder<Resolvers>('domains').flatMap((domain) =>
    Object.entries(domain),
  )) {
    const type = schema.getType(typeName);
    for (const [name, resolve] of Object.entries(resolvers)) {
      // A union has no fields to look up, so its type resolver must be handled before the check
      // below.
      if (isUnionType(type) && name === '__resolveType') {
        type.resolveType = resolve;
        continue;
      }
      const field = isObjectType(type) ? type.getFields()[name] : undefined;
      // A misspelt type or field stops the loading here instead of being silently ignored.
      if (!field) throw new Error(`No field in the schema for the resolver ${typeName}.${name}.`);
      field.resolve = resolve;
    }
  }
  return schema;
}
