/*
 * Deletes an ignored stretch on the backend, then syncs the local copy and the day stats around
 * its start. A failed deletion is logged under the caller's name and shown as a notice, and does
 * not reject the returned promise.
 */
import { useCallback } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { readIgnoredGlucose } from './addIgnoredGlucose';
import { DeleteExcludedTimeseries } from './graphql/DeleteExcludedTimeseries';
import type { IgnoredGlucoseRange } from './IgnoredGlucoseRange';
import { syncIgnoredGlucoseAfterWrite } from './syncIgnoredGlucoseAfterWrite';

/** Lets an ignored stretch count again. */
export const useDeleteIgnoredGlucose = (callerName: string) =>
  useCallback(
    async ({ id, startTime }: Pick<IgnoredGlucoseRange, 'id' | 'startTime'>): Promise<void> => {
      try {
        // The second function tells whether the deletion took effect: the id must be missing among
        // the ranges that begin on the day of `startTime`. So `startTime` has to be that of the
        // stretch itself, for on another day the id would be missing anyway.
        await writeOrFind(
          () => graphqlRequestClient.request(DeleteExcludedTimeseries, { id }),
          async () => !(await readIgnoredGlucose(startTime)).some((range) => range.id === id),
        );
        posthogCapture('Ignore glucose - deleted ignored glucose range');
      } catch (error) {
        const message = error instanceof Error ? error.message : '';
        logger.error(`[${callerName}] Error deleting ignored glucose range. ${message}`);
        showNotice({ type: 'error', text1: 'Error deleting ignored glucose range' });
      }
      // Also after a failure: perhaps only the answer was lost, and nothing else asks for a past day again.
      syncIgnoredGlucoseAfterWrite(startTime);
    },
    [callerName],
  );
