import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';

const isFirstScreen = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  !state || ((state.type === 'tab' || !state.index) && isFirstScreen(state.routes[state.index ?? 0]?.state));

/** Whether the member is at the first screen of a tab, with nothing open over it. */
export const isAtHome = (): boolean => navigationRef.isReady() && isFirstScreen(navigationRef.getRootState());
