/*
 * Stores a height by importing one data point stamped with the present time, and reads the height
 * back where it must be found out whether the write arrived. Both happen within the turn `height`.
 */
import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { inTurn } from '@/lib/inTurn';

import { GetHeight } from './graphql/GetHeight';
import { ImportMetrics } from './graphql/ImportMetrics';

const importHeight = (inches: number) =>
  unlessRefused(
    cacheClient.mutate({
      mutation: ImportMetrics,
      variables: { dataPoints: [{ source: 'tidera', timestamp: Date.now(), value: inches }] },
      refetchQueries: ['GetHeight'],
    }),
  );

const updateUserHeight = (inches: number) =>
  inTurn('height', () =>
    writeOrFind(
      () => importHeight(inches),
      async () => {
        // Goes past Apollo's cache, since a height held there would not tell whether this write
        // arrived.
        const { data } = await cacheClient.query({ query: GetHeight, fetchPolicy: 'network-only' });
        return data.getHeight?.value?.value === inches;
      },
    ),
  );

/** Gives the function that stores the member's height. */
export const useUpdateUserHeight = () => updateUserHeight;
