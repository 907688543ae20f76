import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';

import { dataFetchHasError, dataFetchIsLoading, type DataFetchState } from './dataFetchState';

/** Follows a stream that brings whole states, such as one that also tells of a record that is missing. */
export function useObservedState<V>(
  source: Observable<DataFetchState<V>>,
  errorPrefix: string,
): DataFetchState<V> {
  const [state, setState] = useState(() => dataFetchIsLoading<V>());
  useEffect(() => {
    const subscription = source.subscribe({
      next: setState,
      error: (error: Error) => setState(dataFetchHasError(errorPrefix + error.message)),
    });
    return () => subscription.unsubscribe();
  }, [source, errorPrefix]);
  return state;
}
