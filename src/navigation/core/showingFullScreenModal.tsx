import { createContext, type ReactNode, use, useState, useSyncExternalStore } from 'react';

import { navigationRef } from './navigationRef';

type Held = readonly [isShowing: boolean, setIsShowing: (isShowing: boolean) => void];

const Context = createContext<Held | undefined>(undefined);

function watchScreens(tell: () => void) {
  const ends = [navigationRef.addListener('ready', tell), navigationRef.addListener('state', tell)];
  return () => ends.forEach((end) => end());
}

/** A screen that lies over the tabs covers their bar, and none has to say so. */
function isTabBarCovered(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state !== undefined && state.routes[state.index]?.name !== 'MainTabs';
}

/** Holds whether something covers the whole screen, the tab bar included. */
export function ShowingFullScreenModalProvider({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(watchScreens, isTabBarCovered);
  const [isSaid, setIsSaid] = useState(false);
  return <Context value={[isCovered || isSaid, setIsSaid]}>{children}</Context>;
}

function useHeld(): Held {
  const held = use(Context);
  if (!held)
    throw new Error('useIsShowingFullScreenModal must be used within a ShowingFullScreenModalProvider');
  return held;
}

export const useIsShowingFullScreenModal = () => useHeld()[0];
export const useSetIsShowingFullScreenModal = () => useHeld()[1];
