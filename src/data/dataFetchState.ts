/** What a hook over local data hands to a screen. A loading or failed state may carry the previous value. */
export interface DataFetchState<T> {
  isLoading: boolean;
  error: Error | null;
  value: T | null;
}

export const dataFetchIsLoading = <T>(previous?: T | null): DataFetchState<T> => ({
  isLoading: true,
  error: null,
  value: previous ?? null,
});

export const dataFetchSucceededWithValue = <T>(value: T): DataFetchState<T> => ({
  isLoading: false,
  error: null,
  value,
});

export const dataFetchSucceededWithNoValue = <T>(): DataFetchState<T> => ({
  isLoading: false,
  error: null,
  value: null,
});

export const dataFetchHasError = <T>(message: string, previous?: T | null): DataFetchState<T> => ({
  isLoading: false,
  error: new Error(message),
  value: previous ?? null,
});
