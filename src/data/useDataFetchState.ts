import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';

import {
  dataFetchHasError,
  dataFetchIsLoading,
  type DataFetchState,
  dataFetchSucceededWithValue,
} from './dataFetchState';

/** Follows a live query. A new one leaves the last value on screen until its own first result is in. */
export function useDataFetchState<V>(source: Observable<V>, errorPrefix: string): DataFetchState<V> {
  const [state, setState] = useState(() => dataFetchIsLoading<V>());
  const hasFailed = state.error !== null; // and stays so until the screen is opened anew
  useEffect(() => {
    if (hasFailed) return;
    const subscription = source.subscribe({
      next: (value) => setState(dataFetchSucceededWithValue(value)),
      error: (error: Error) => setState(dataFetchHasError(errorPrefix + error.message)),
    });
    return () => subscription.unsubscribe();
  }, [source, errorPrefix, hasFailed]);
  return state;
}
