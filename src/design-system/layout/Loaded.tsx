import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { LoadingIndicator } from './LoadingIndicator';
import { ScreenNotice } from './ScreenNotice';

/** What a query tells of itself. Hooks that fill in a default until they know better hand this on beside it. */
export interface Loading<T> {
  data: T;
  /** There is no answer yet. */
  isPending: boolean;
  /** There never was an answer, and the last request has failed. */
  isLoadingError: boolean;
  refetch: () => unknown;
}

interface LoadedProps<T> {
  of: Loading<T>;
  /** What has failed: "Your habits could not be loaded". */
  failure: string;
  message?: string;
  /** Of "Try again". */
  buttonId?: string;
  /** Holds the place until there is an answer. */
  wait?: ReactNode;
  /** Of the notice that stands there after a failure. */
  style?: StyleProp<ViewStyle>;
  children: (value: Exclude<T, undefined>) => ReactNode;
}

/**
 * Draws what was loaded, once it is known: until then the member sees that it is on its way, and after a failure that it
 * could not be had. So "none" is only said where there is none. What was known before stays, also when newer news fail.
 */
export function Loaded<T>({
  of: { data, isLoadingError, isPending, refetch },
  failure,
  message = 'Check your connection and try again.',
  buttonId = 'loaded.tryAgain',
  wait = <LoadingIndicator />,
  style,
  children,
}: LoadedProps<T>) {
  if (isLoadingError)
    return (
      <ScreenNotice
        button={{ buttonId, onPress: () => void refetch(), title: 'Try again' }}
        message={message}
        style={style}
        title={failure}
      />
    );
  return isPending ? wait : children(data as Exclude<T, undefined>);
}
