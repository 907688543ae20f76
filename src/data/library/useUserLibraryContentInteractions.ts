/*
 * Gives screens the member's interaction records through Apollo, so changes that mutations make to
 * the cached list show here at once.
 */
import { useQuery } from '@apollo/client';
import { useCallback, useEffect } from 'react';

import { useMe } from '@/data/user/useMe';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { UserLibraryContentInteractions } from './graphql/UserLibraryContentInteractions';

/**
 * One shared object, so its identity does not change between renders.
 */
const NONE = { userLibraryContentInteractions: [] };

/** All that the member has read, rated and kept; nothing while signed out. */
export function useUserLibraryContentInteractions() {
  const { me } = useMe();
  const { data, error, loading, refetch } = useQuery(UserLibraryContentInteractions, { skip: !me });
  useEffect(() => {
    if (!error) return;
    logger.error('useUserLibraryContentInteractions', { error });
    sendErrorReport(error, 'userLibraryContentInteractions');
  }, [error]);
  // `isKnown` tells an empty list that was read from one that is not there yet; `data` looks alike
  // in both cases.
  return {
    data: (me && data) || NONE,
    loading,
    isKnown: Boolean(me && data),
    refetch: useCallback(() => refetch().catch(() => undefined), [refetch]), // the query tells of it
  };
}
