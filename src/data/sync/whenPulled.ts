import type { DataFetchState } from '@/data/dataFetchState';

import type { Pull } from './usePull';

/** Rows of the phone. They are there at once; that there are none is known only when their pull has come through. */
interface PulledRows<T> extends DataFetchState<T[]>, Pull {
  data: T[];
}

const NONE: never[] = [];

export function whenPulled<T>(state: DataFetchState<T[]>, pull: Pull): PulledRows<T> {
  const { isPending: isPulling, isLoadingError, refetch } = pull;
  const data = state.value ?? NONE;
  const isPending = !data.length && !state.error && (state.isLoading || isPulling);
  return {
    ...state,
    data,
    isLoading: state.isLoading || isPending,
    isPending,
    isLoadingError: !data.length && !isPending && (isLoadingError || !!state.error),
    refetch,
  };
}
