import type { ReactNode } from 'react';

import { LoadFailure, type LoadFailureProps } from './LoadFailure';
import { LoadingIndicator } from './LoadingIndicator';

/** What a query tells of itself. Hooks that fill in a default until they know better hand this on beside it. */
export interface Loading<T> {
  data: T;
  /** There is no answer yet. */
  isPending: boolean;
  /** There never was an answer, and the last request has failed. */
  isLoadingError: boolean;
  refetch: () => unknown;
}

interface LoadedProps<T> extends LoadFailureProps {
  of: Loading<T>;
  /** Holds the place until there is an answer. */
  wait?: ReactNode;
  children: (value: Exclude<T, undefined>) => ReactNode;
}

/**
 * Draws what was loaded, once it is known: until then the member sees that it is on its way, and after a failure that it
 * could not be had. So "none" is only said where there is none. What was known before stays, also when newer news fail.
 */
export function Loaded<T>({
  of: { data, isLoadingError, isPending, refetch },
  wait = <LoadingIndicator />,
  children,
  ...failure
}: LoadedProps<T>) {
  if (isLoadingError) return <LoadFailure {...failure} refetch={refetch} />;
  return isPending ? wait : children(data as Exclude<T, undefined>);
}
