import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';

interface Callbacks {
  /** Stable functions: a new one is called for the state that the query is in. */
  onSuccess?(): void;
  onError?(): void;
  /** Who asks, for the log. */
  source?: string;
}

/** A query that tells when it has ended, and logs its failure. After one its data is null. */
export function useQueryWithCallbacks<Answer, Data = Answer>({
  onError,
  onSuccess,
  source,
  ...options
}: Callbacks & UseQueryOptions<Answer, Error, Data>) {
  const query = useQuery(options);
  const { data, error, isError, isLoading, isSuccess } = query;
  useEffect(() => {
    if (isError) onError?.();
  }, [isError, error, onError]);
  useEffect(() => {
    if (isError) logger.error(source ? `[${source}] - ${error.message}` : error.message, { error });
  }, [isError, error, source]);
  useEffect(() => {
    if (isSuccess && !isLoading) onSuccess?.();
  }, [isSuccess, isLoading, onSuccess]);
  return { ...query, data: isError ? null : data };
}
