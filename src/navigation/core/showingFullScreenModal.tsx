import { createContext, type ReactNode, use, useState } from 'react';

type Held = readonly [isShowing: boolean, setIsShowing: (isShowing: boolean) => void];

const Context = createContext<Held | undefined>(undefined);

/** Holds whether a window covers the whole screen, the tab bar included. */
export const ShowingFullScreenModalProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useState(false)}>{children}</Context>
);

function useHeld(): Held {
  const held = use(Context);
  if (!held)
    throw new Error('useIsShowingFullScreenModal must be used within a ShowingFullScreenModalProvider');
  return held;
}

export const useIsShowingFullScreenModal = () => useHeld()[0];
export const useSetIsShowingFullScreenModal = () => useHeld()[1];
