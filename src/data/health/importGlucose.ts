/*
 * Sends glucose readings to the backend in chunks and, after each chunk, passes their timestamps
 * to pullDaysAnew.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { MetricImport } from '@/data/gql/graphql';
import { pullDaysAnew } from '@/data/sync/pullDaysAnew';

import { ImportGlucoseMutation } from './graphql/ImportGlucoseMutation';

const CHUNK_SIZE = 2000;

export async function importGlucoseMutation(glucose: MetricImport[]): Promise<void> {
  // If the request fails, nothing is pulled for this chunk.
  await graphqlRequestClient.request(ImportGlucoseMutation, { glucose });
  await pullDaysAnew(
    'glucose',
    glucose.map(({ timestamp }) => timestamp),
  );
}

/** Sends one request after the other; what was sent before one fails stays imported. */
export async function importGlucoseInChunks(readings: MetricImport[]): Promise<void> {
  // 4500 readings make requests of 2000, 2000 and 500; an empty list makes none.
  for (let start = 0; start < readings.length; start += CHUNK_SIZE)
    await importGlucoseMutation(readings.slice(start, start + CHUNK_SIZE));
}
