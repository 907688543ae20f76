import { useEffect, useRef, useState } from 'react';
import type { Observable } from 'rxjs';

import { dataFetchHasError, dataFetchIsLoading, type DataFetchState } from './dataFetchState';

/**
 * Follows a stream that brings whole states, such as one that also tells of a record that is missing. A new
 * stream leaves the last state on screen until its own first one is in.
 */
export function useObservedState<V>(
  source: Observable<DataFetchState<V>>,
  errorPrefix: string,
): DataFetchState<V> {
  const [state, setState] = useState(() => dataFetchIsLoading<V>());
  const hasFailed = useRef(false); // and stays so until the screen is opened anew
  useEffect(() => {
    if (hasFailed.current) return;
    const subscription = source.subscribe({
      next: setState,
      error: (error: Error) => {
        hasFailed.current = true;
        setState(dataFetchHasError(errorPrefix + error.message));
      },
    });
    return () => subscription.unsubscribe();
  }, [source, errorPrefix]);
  return state;
}
