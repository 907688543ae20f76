import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useAppWasForegrounded } from '@/lib/hooks/useAppState';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

import { peek } from './peek';

interface Options {
  isWanted: boolean;
  persistenceKey: string;
  /** Where the page begins from which it leans. */
  home: number;
  pageWidth: number;
  /** Moves the pager. */
  offset: SharedValue<number>;
  /** Whoever has moved the pager needs no hint. */
  wasMoved: RefObject<boolean>;
}

/** Shows once that there is more to swipe to: when the pager appears, or when the member returns to the app. */
export function usePagerHint({ isWanted, persistenceKey, home, pageWidth, offset, wasMoved }: Options) {
  const [isSeen, setIsSeen] = usePersistedBoolean(`${persistenceKey}revealSeen`, false);
  const isMotionReduced = useReducedMotion();
  const mayPlay = isWanted && !isSeen && !isMotionReduced;
  const play = useCallback(() => {
    offset.set(home);
    offset.set(peek(home, home + pageWidth, () => setIsSeen(true)));
  }, [home, offset, pageWidth, setIsSeen]);
  const cameBack = useAppWasForegrounded();
  const isArmedAtStart = useRef(true);
  useEffect(() => {
    const isTurn = isArmedAtStart.current || cameBack;
    isArmedAtStart.current = false;
    if (isTurn && mayPlay && !wasMoved.current) play();
  }, [cameBack, mayPlay, play, wasMoved]);
}
