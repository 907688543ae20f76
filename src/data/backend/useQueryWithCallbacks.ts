import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';

interface Callbacks {
  /** Both are called again when they change themselves, so hand over stable ones. */
  onSuccess?: () => void;
  onError?: () => void;
  /** Names the caller in the log. */
  source?: string;
}

/** A query that tells when it has succeeded or failed. While it is failed it has no data, not even older ones. */
export function useQueryWithCallbacks<Data>({
  onSuccess,
  onError,
  source,
  ...options
}: UseQueryOptions<Data> & Callbacks) {
  const query = useQuery(options);
  const { error, isError, isLoading, isSuccess } = query;

  useEffect(() => {
    if (!isError) return;
    onError?.();
    logger.error(source ? `[${source}] - ${error.message}` : error.message, { error });
  }, [error, isError, onError, source]);

  useEffect(() => {
    if (isSuccess && !isLoading) onSuccess?.();
  }, [isLoading, isSuccess, onSuccess]);

  return { ...query, data: isError ? null : query.data };
}
