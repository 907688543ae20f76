import type { StyleProp, ViewStyle } from 'react-native';

import { ScreenNotice } from './ScreenNotice';

export interface LoadFailureProps {
  /** What has failed: "Your habits could not be loaded". */
  failure: string;
  /** What to do about it; left out where there is little room. */
  message?: string;
  /** Of "Try again". */
  buttonId?: string;
  /** Takes little room, for a card or a part of a screen. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says what could not be loaded, and offers to try again. `Loaded` shows it by itself. */
export const LoadFailure = ({
  failure,
  isSmall = false,
  message = isSmall ? undefined : 'Check your connection and try again.',
  buttonId = 'loadFailure.tryAgain',
  refetch,
  style,
}: LoadFailureProps & { refetch: () => unknown }) => (
  <ScreenNotice
    button={{ buttonId, onPress: () => void refetch(), title: 'Try again' }}
    isSmall={isSmall}
    message={message}
    style={style}
    title={failure}
  />
);
