/*
 * Runs the type policies in a real `InMemoryCache`. The first tests write answers one after
 * another and read them back, which shows what a later answer does to an earlier one. The last
 * test goes over the generated documents instead: the executor of `graphql` makes up an answer for
 * each from the schema files, and an empty cache takes it or throws because a key field is
 * missing. Caches are made anew for each case, so nothing carries over from one to the next.
 */
import { readdirSync, readFileSync } from 'node:fs';

import { gql, InMemoryCache } from '@apollo/client/core';
import {
  buildSchema,
  type DocumentNode,
  executeSync,
  type GraphQLOutputType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  isUnionType,
  visit,
} from 'graphql';

import * as generated from '@/data/gql/graphql';

import { typePolicies } from './typePolicies';

const newCache = () => new InMemoryCache({ typePolicies });

/**
 * Writes the answers in the given order under one query and reads that query once at the end. The
 * result is null when the cache then lacks a field that the query asks for.
 */
function keep(query: DocumentNode, ...answers: object[]) {
  const cache = newCache();
  for (const data of answers) cache.writeQuery({ query, data });
  return cache.readQuery({ query });
}

test('days that come later are merged into the days that are there', () => {
  const query = gql('{ getZonesByDays { clientDate score zones { id } } }');
  const day = (clientDate: string, zone: string) => ({
    __typename: 'ZonesByDays',
    clientDate,
    score: zone,
    zones: [{ __typename: 'Zone', id: zone }],
  });
  const [first, second, third] = ['2025-03-01', '2025-03-02', '2025-03-03'] as const;
  // The second day is in both answers: it stays in the middle and takes the new score and zones,
  // while the third is appended. Replacing the list would lose the first day.
  expect(
    keep(
      query,
      { getZonesByDays: [day(first, 'a'), day(second, 'b')] },
      { getZonesByDays: [day(second, 'new'), day(third, 'c')] },
    ),
  ).toEqual({ getZonesByDays: [day(first, 'a'), day(second, 'new'), day(third, 'c')] });
});

test('day statistics take the place of the earlier ones', () => {
  const stats = (days: number) => ({
    getDayStats: Array.from({ length: days }, (_, day) => ({
      __typename: 'DayStat',
      clientDate: `2025-03-0${day + 1}`,
    })),
  });
  // Five days and then two must leave two. Merged by date, the list would still have five.
  expect(keep(gql('{ getDayStats { clientDate } }'), stats(5), stats(2))).toEqual(stats(2));
});

test('a zone keeps the figures that a later answer leaves out, and has exactly its new entries', () => {
  const zone = (stats: object, entries: string[]) => ({
    zone: {
      __typename: 'Zone',
      id: 'z',
      stats: { __typename: 'ZoneStats', ...stats },
      entries: entries.map((id) => ({ __typename: 'HealthLog', id })),
    },
  });
  const cache = newCache();
  const whole = gql('{ zone { id stats { score avg } entries { id } } }');
  cache.writeQuery({ query: whole, data: zone({ score: 4, avg: 101 }, ['a', 'b']) });
  const scoreOnly = gql('{ zone { id stats { score } entries { id } } }');
  // The zone is found again by its id. Its `stats` are merged, so the `avg` of 101 survives an
  // answer without it, but `entries` is replaced: 'a' and 'b' go, and only 'c' stays.
  cache.writeQuery({ query: scoreOnly, data: zone({ score: 8 }, ['c']) });
  expect(cache.readQuery({ query: whole })).toEqual(zone({ score: 8, avg: 101 }, ['c']));
});

test('what is known of the member stays when the next question leaves out the id', () => {
  const cache = newCache();
  const flag = { me: { __typename: 'Me', id: 'ann', showDexcomSetupPrompt: true } };
  cache.writeQuery({ query: generated.GetNeedsDexcomAuthorizationDocument, data: flag });
  // Without an id the cache cannot tell that this is the same `Me`. Unless `me` were merged, this
  // object would take the place of the reference to 'ann', and the first query would no longer
  // find its flag.
  const demographics = { me: { __typename: 'Me', demographics: null } };
  cache.writeQuery({ query: generated.GetPersonalizationDataDocument, data: demographics });
  expect(cache.readQuery({ query: generated.GetNeedsDexcomAuthorizationDocument })).toEqual(flag);
  expect(cache.readQuery({ query: generated.GetPersonalizationDataDocument })).toEqual(demographics);
});

/** An answer with made-up values for any document, whatever its variables. */
function answer(document: DocumentNode) {
  // An object is given as an empty one, since the executor calls the resolver again for each field
  // selected in it. So the depth follows the document, and types that contain themselves come to
  // an end. A list gets one element, so that the objects in it are checked too.
  const valueOf = (type: GraphQLOutputType): unknown => {
    if (isNonNullType(type)) return valueOf(type.ofType);
    if (isListType(type)) return [valueOf(type.ofType)];
    if (isUnionType(type)) return { __typename: type.getTypes()[0]?.name };
    if (isEnumType(type)) return type.getValues()[0]?.value;
    return isObjectType(type) ? {} : 1;
  };
  // The transformed document also selects `__typename`, by which the cache finds the policy of an
  // object. Without the variable definitions, the executor does not insist on values for required
  // variables.
  return executeSync({
    schema,
    document: visit(newCache().transformDocument(document), { VariableDefinition: () => null }),
    fieldResolver: (_source, _input, _context, { returnType }) => valueOf(returnType),
  }).data;
}
const schema = buildSchema(
  readdirSync('schema')
    .map((file) => readFileSync(`schema/${file}`, 'utf8'))
    .join('\n'),
);
// A field without declared arguments is resolved whatever the document passes to it. Otherwise a
// required argument without a value would make the field fail before the resolver is called.
for (const type of Object.values(schema.getTypeMap()))
  if (isObjectType(type)) for (const field of Object.values(type.getFields())) field.args = [];

test('every answer has the fields that make the identity of its objects', () => {
  // Names are collected rather than failing at the first, so that a failure of the test lists each
  // refused document.
  const refused = Object.entries(generated).flatMap(([name, document]) => {
    if (!('definitions' in document) || !name.endsWith('Document')) return [];
    try {
      newCache().write({ dataId: 'ROOT_QUERY', query: document, result: answer(document) });
    } catch {
      return [name];
    }
    return [];
  });
  // It sums up days without their dates, and goes through the request client.
  expect(refused).toEqual(['GetWeeklyGoalActualsForDayDocument']);
});
