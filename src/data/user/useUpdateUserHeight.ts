import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { ImportMetrics } from './graphql/ImportMetrics';

const updateUserHeight = (inches: number) =>
  unlessRefused(
    cacheClient.mutate({
      mutation: ImportMetrics,
      variables: { dataPoints: [{ source: 'tidera', timestamp: Date.now(), value: inches }] },
      refetchQueries: ['GetHeight'],
    }),
  );

/** Gives the function that stores the member's height. */
export const useUpdateUserHeight = () => updateUserHeight;
