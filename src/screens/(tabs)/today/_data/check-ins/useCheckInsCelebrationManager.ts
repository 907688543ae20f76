/*
 * Holds a small state machine between a finished check-in and the thanks for it.
 * onUserCompletedCheckIn notes whether the day was complete at that moment, and the effect then
 * waits for that flag to change, or at the latest for the fallback timer, before decide picks
 * between the celebration and a toast. A stored flag per date limits the celebration to one a day.
 * Folding the list, changing the date or unmounting runs stop, which drops whatever is still
 * waiting.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import {
  CELEBRATION_DEBUG_ALWAYS_SHOW_KEY,
  CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX,
} from '@/data/check-ins/checkInCelebrationKeys';
import { useMe } from '@/data/user/useMe';
import { Toast } from '@/design-system/toast/Toast';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { AppStorage } from '@/lib/storage/AppStorage';

const SHOW_AFTER_MS = 500;
/** The day's count normally comes sooner. */
const DECIDE_AFTER_MS = 3000;

interface Celebration {
  dailyRegimenComplete: boolean;
  /** "yyyy-MM-dd" */
  selectedDate: string;
  isExpanded: boolean;
  /** A sheet lies over the check-ins: thanks would lie over it. */
  isCovered: boolean;
  /** Tells whoever keeps the widget open. */
  onChange: (isShown: boolean) => void;
}

/** Thanks the member for each check-in, and celebrates the one that completes the day, once a day. */
export function useCheckInsCelebrationManager({
  dailyRegimenComplete,
  selectedDate,
  isExpanded,
  isCovered,
  onChange,
}: Celebration) {
  const firstName = useMe().me?.firstName;
  // Null means that no check-in awaits a decision; otherwise it holds the day's state from before
  // that check-in was counted.
  const [wasComplete, setWasComplete] = useState<boolean | null>(null);
  const show = useTimeout();
  const fallback = useTimeout();
  const key = CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX + selectedDate;

  // Resetting wasComplete first ends the wait, so one wait leads to one decision. A complete day
  // whose flag is unset celebrates; a complete day already celebrated, or an incomplete one, gets
  // the toast unless a sheet covers the list.
  const decide = () => {
    setWasComplete(null);
    const celebrationShownToday = AppStorage.getBool(key) ?? false;
    const debugMode = AppStorage.getBool(CELEBRATION_DEBUG_ALWAYS_SHOW_KEY) ?? false;
    const facts = { dailyRegimenComplete, selectedDate, celebrationShownToday };
    if (debugMode || (dailyRegimenComplete && !celebrationShownToday)) {
      posthogCapture('Check Ins - Celebration Triggered', {
        ...facts,
        debugMode,
        celebrationShownToday: false,
      });
      // The flag is stored when the celebration starts and not when it is decided, so one that
      // stop cancels within the 500 ms can still come later that day.
      const celebrate = () => {
        if (!debugMode) AppStorage.setBool(key, true);
        onChange(true);
      };
      return show.set({ callback: celebrate, delay: SHOW_AFTER_MS });
    }
    if (isCovered) return;
    Toast.show({ text1: `Thanks for checking in${firstName ? `, ${firstName}` : ''}! 🎉`, delay: 300 });
    posthogCapture('Check Ins - Toast Shown Instead of Celebration', {
      ...facts,
      reasonToastShown: celebrationShownToday ? 'celebration_already_shown' : 'conditions_not_met',
    });
  };
  // The fallback may fire seconds after it was set, so it goes through this ref to judge by the
  // latest render. The effect that fills the ref stands before the one that calls it, because
  // effects run in order.
  const newestDecide = useRef(decide);
  useEffect(() => {
    newestDecide.current = decide;
  });

  useEffect(() => {
    if (wasComplete === null || !isExpanded) return;
    if (wasComplete !== dailyRegimenComplete) newestDecide.current();
    else fallback.set({ callback: () => newestDecide.current(), delay: DECIDE_AFTER_MS });
    // When the flag changes during the wait, this drops the fallback before the effect runs again
    // and decides at once.
    return fallback.clear;
  }, [dailyRegimenComplete, fallback, isExpanded, wasComplete]);

  const stop = useCallback(() => {
    show.clear();
    setWasComplete(null);
    onChange(false);
  }, [onChange, show]);
  // The cleanup does the work here: it runs with each change of these values and on unmount.
  useEffect(() => stop, [isExpanded, selectedDate, stop]);

  const onUserCompletedCheckIn = useCallback(
    () => setWasComplete((before) => before ?? dailyRegimenComplete),
    [dailyRegimenComplete],
  );
  return { onUserCompletedCheckIn, onCelebrationComplete: stop };
}
