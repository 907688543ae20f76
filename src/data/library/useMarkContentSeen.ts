/*
 * Sends the mark without making the caller wait or handle a failure. The callback stays the same
 * until `contentId` changes.
 */
import { useCallback } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { MarkContentSeen } from './graphql/MarkContentSeen';

/** Tells the backend that the member has read, watched or heard it. */
export const useMarkContentSeen = (contentId: string): (() => void) =>
  useCallback(() => {
    const sent = cacheClient.mutate({ mutation: MarkContentSeen, variables: { input: { contentId } } });
    // Nobody awaits this promise, so without the catch a failure would be an unhandled rejection.
    unlessRefused(sent).catch((error) => sendErrorReport(error, 'useMarkContentSeen'));
  }, [contentId]);
