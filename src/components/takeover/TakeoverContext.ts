/*
 * Gives components below the provider small hooks onto one shared takeover state. They all read it
 * through useTakeoverContext, so each of them throws when it is used outside a provider. Opening
 * the habits view passes the onboarding gate first, while the daily macros open directly.
 */
import { createContext, use } from 'react';

import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** "dayData" is the day itself, without a takeover. */
export type TakeoverView = 'dayData' | 'dailyMacros' | 'habits';

interface Takeover {
  isOpen: boolean;
  /** Stays after closing, so that the takeover keeps its content while it leaves. */
  viewToShow: TakeoverView;
  openTakeover: (view: TakeoverView) => void;
  closeTakeover: () => void;
}

/**
 * The null default lets useTakeoverContext notice a missing provider.
 */
export const TakeoverContext = createContext<Takeover | null>(null);

function useTakeoverContext(): Takeover {
  const takeover = use(TakeoverContext);
  if (!takeover) throw new Error('useTakeoverContext must be used within a TakeoverProvider');
  return takeover;
}

export const useTakeoverIsOpen = (): boolean => useTakeoverContext().isOpen;
export const useCurrentTakeoverViewType = (): TakeoverView => useTakeoverContext().viewToShow;
export const useCloseTakeover = () => useTakeoverContext().closeTakeover;
export function useOpenDailyMacrosTakeover() {
  const { openTakeover } = useTakeoverContext();
  return () => openTakeover('dailyMacros');
}
export function useOpenHabitLoopsTakeover() {
  const { openTakeover } = useTakeoverContext();
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  return () => {
    // Returns before the capture, so a press that only brings up the gate's alert is not counted
    // as an opening.
    if (isGated) return showGateAlert();
    posthogCapture('Habits - Opened Habit Loops Takeover');
    openTakeover('habits');
  };
}
