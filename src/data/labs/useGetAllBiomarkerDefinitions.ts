/*
 * Loads the biomarker catalogue through a traced request and hands it out as a lookup by biomarker
 * key. The list is turned into an object inside the query function, so the cache entry holds the
 * map and not the list, and the conversion runs once per fetch rather than at each render.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllBiomarkers } from './graphql/GetAllBiomarkers';
import { labQueryOptions } from './labQueryOptions';
import type { BiomarkerDefinition, BiomarkerDefinitions } from './labRecords';

const getAllBiomarkerDefinitions = tracer.wrap(
  'getAllBiomarkerDefinitions',
  async () => (await graphqlRequestClient.request(GetAllBiomarkers)).getAllBiomarkers,
);

/**
 * Should two definitions share a key, the later one in the list wins.
 */
const getDefinitionsAsMap = (definitions: readonly BiomarkerDefinition[]): BiomarkerDefinitions =>
  Object.fromEntries(definitions.map((definition) => [definition.key, definition]));

/** What the catalogue knows of every biomarker, by key. */
export const useGetAllBiomarkerDefinitions = () =>
  useQuery(
    labQueryOptions(
      ['allBiomarkerDefinitions'],
      async () => getDefinitionsAsMap(await getAllBiomarkerDefinitions()),
      { hook: 'useGetAllBiomarkerDefinitions', what: 'all biomarker definitions' },
    ),
  );
