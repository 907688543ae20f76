import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, graphql, isObjectType, type GraphQLSchema } from 'graphql';

import { habitTargets } from './domains/habitTargets';
import { member } from './domains/member';
import type { Fault } from './faults';
import type { SampleMember } from './sample/members';
import type { Service } from './service';
import type { World } from './world';

/** Who asks, and what every resolver may use. */
export interface Asker {
  member: SampleMember;
  world: World;
  now: () => number;
  /** The address under which the asker reaches the stand-in: an emulator uses another than a browser. */
  address: string;
  /** What a test wants to go wrong with this operation. */
  fault?: Fault;
}

const DOMAINS = [habitTargets, member];
const SCHEMA_FOLDER = join(__dirname, '../schema');
const NOT_SIGNED_IN = { errors: [{ message: 'Not signed in', extensions: { code: 'UNAUTHENTICATED' } }] };

function loadSchema(): GraphQLSchema {
  const files = readdirSync(SCHEMA_FOLDER).map((file) => readFileSync(join(SCHEMA_FOLDER, file), 'utf8'));
  const schema = buildSchema(files.join('\n'));
  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      field.resolve = () => {
        throw new Error(`The stand-in does not serve ${field.name} yet.`);
      };
    }
  }
  for (const [typeName, resolvers] of DOMAINS.flatMap((domain) => Object.entries(domain))) {
    const type = schema.getType(typeName);
    for (const [name, resolve] of Object.entries(resolvers)) {
      const field = isObjectType(type) ? type.getFields()[name] : undefined;
      if (!field) throw new Error(`No field in the schema for the resolver ${typeName}.${name}.`);
      field.resolve = resolve;
    }
  }
  return schema;
}

export function createBackend(
  whoHas: (token: string) => SampleMember | undefined,
  world: World,
  now: () => number,
): Service {
  const schema = loadSchema();
  return ({ path, headers, body }) => {
    if (path !== '/graphql') return undefined;
    const { query: source, variables: variableValues, operationName } = JSON.parse(body.toString());
    return {
      name: operationName,
      variables: variableValues,
      async answer(fault) {
        const asker = whoHas(headers.authorization?.replace('Bearer ', '') ?? '');
        if (!asker) return { body: NOT_SIGNED_IN };
        const contextValue: Asker = { member: asker, world, now, address: `http://${headers.host}`, fault };
        return { body: await graphql({ schema, source, variableValues, operationName, contextValue }) };
      },
    };
  };
}
