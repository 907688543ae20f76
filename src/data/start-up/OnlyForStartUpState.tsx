import type { ReactNode } from 'react';
import { View } from 'react-native';

import { type StartupState, useMatchesState } from './useMatchesState';

interface Props {
  children: ReactNode;
  states: StartupState | StartupState[];
  /** Shows the children outside the states. */
  hide?: boolean;
  /** Keeps the children in sight at other times, but takes no touches. */
  noClick?: boolean;
}

/** Shows its children only in some states of the start-up. */
export function OnlyForStartUpState({ children, states, hide = false, noClick = false }: Props) {
  const isTheirTime = useMatchesState(states) !== hide;
  if (isTheirTime) return children;
  return noClick ? <View pointerEvents="none">{children}</View> : null;
}
