import { useMutation } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import { logger } from '@/lib/instrumentation/logger';

/** A write after which the named answers are asked for anew. One that fails is logged, and its caller hears of it. */
export const useMessagingMutation = <Variables, Result>(
  write: (variables: Variables) => Promise<Result>,
  getStaleKeys: (variables: Variables) => string[][],
  failure: string,
) =>
  useMutation({
    mutationFn: write,
    // Also after a failure: perhaps only the answer was lost.
    onSettled: (_, _error, variables) =>
      getStaleKeys(variables).forEach((queryKey) => void queryClient.invalidateQueries({ queryKey })),
    onError: (error) => logger.error(`Messaging - ${failure}`, { error }),
  });
