/*
 * Deletes an ignored range on the server, then syncs the local data from its start time and
 * records the event. Errors are caught here, so the promise resolves after a failed request too
 * and a caller can't tell the two apart by it.
 */
import { useCallback } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { IgnoredGlucoseRange } from '@/data/glucose/IgnoredGlucoseRange';
import { DeleteExcludedTimeseries } from '@/data/ignoredGlucose/graphql/DeleteExcludedTimeseries';
import { syncIgnoredGlucoseAfterWrite } from '@/data/ignoredGlucose/syncIgnoredGlucoseAfterWrite';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** Lets an ignored stretch count again. */
export const useDeleteIgnoredGlucose = (callerName: string) =>
  useCallback(
    async ({ id, startTime }: Pick<IgnoredGlucoseRange, 'id' | 'startTime'>): Promise<void> => {
      try {
        await graphqlRequestClient.request(DeleteExcludedTimeseries, { id });
      } catch (error) {
        const message = error instanceof Error ? error.message : '';
        logger.error(`[${callerName}] Error deleting ignored glucose range. ${message}`);
        Toast.show({ type: 'error', text1: 'Error deleting ignored glucose range' });
        // Without this return, a failed delete would go on to the sync and be recorded as done.
        return;
      }
      syncIgnoredGlucoseAfterWrite(startTime);
      posthogCapture('Ignore glucose - deleted ignored glucose range');
    },
    [callerName],
  );
