/*
 * Drives the open state of the list from ticks, taps, notification requests and the hold, with two
 * timers: one folds the list, the other opens it again. Open state, hand-closed flag and time of
 * the last check-in are persisted, so that a new mount can work out where the cycle stands and
 * resume it. A hold stops the folding timer, and its release starts a new countdown if a check-in
 * is recent. The callbacks read current values through a ref, which keeps their identity steady
 * while those values change.
 */
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { endCheckInWidgetRequest, useCheckInWidgetRequest } from '@/data/check-ins/useCheckInWidgetRequest';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const COLLAPSE_AFTER_MS = 6000;
const REOPEN_AFTER_MS = HOUR_MS;
/**
 * As a timestamp this lies far more than an hour back, so the age checks treat it as an old
 * check-in.
 */
const NEVER = 0;

export const useIsCheckInListExpanded = () => usePersistedBoolean('check-ins-list-widget-v2-expanded', true);

/**
 * Whether the day's check-ins lie open. They close by themselves a moment after the last tick and open again an hour
 * later; closed by hand, they stay closed. `isHeld` keeps them open: a sheet lies over them, or the day is celebrated.
 */
export function useCheckInsListWidgetStateHandler(isHeld: boolean) {
  const [isExpanded, setIsExpanded] = useIsCheckInListExpanded();
  const [wasClosedByHand, setWasClosedByHand] = usePersistedBoolean(
    'check-ins-list-widget-v2-was-manually-collapsed',
  );
  const [lastCheckIn, setLastCheckIn] = usePersistedNumber(
    'check-ins-list-widget-v2-last-check-in-timestamp',
    NEVER,
  );
  const collapse = useTimeout();
  const reopen = useTimeout();

  const openLater = useCallback(
    (delay: number) => reopen.set({ callback: () => setIsExpanded(true), delay }),
    [reopen, setIsExpanded],
  );
  const collapseSoon = useCallback(() => {
    const close = () => {
      setIsExpanded(false);
      setWasClosedByHand(false);
      // The six seconds already waited come off the hour: 3,600,000 - 6,000 leaves 3,594,000 ms,
      // so the list opens an hour after collapseSoon was called.
      openLater(REOPEN_AFTER_MS - COLLAPSE_AFTER_MS);
    };
    collapse.set({ callback: close, delay: COLLAPSE_AFTER_MS });
  }, [collapse, openLater, setIsExpanded, setWasClosedByHand]);

  // Keeps the values of the first render, so that a later check-in or tap does not make the effect
  // below work out the starting state again.
  const atMount = useRef({ lastCheckIn, wasClosedByHand });
  useLayoutEffect(() => {
    const { lastCheckIn, wasClosedByHand } = atMount.current;
    if (lastCheckIn === NEVER) return;
    const passed = Date.now() - lastCheckIn;
    // Ten minutes after a check-in the list starts closed and opens in the remaining fifty; after
    // three seconds or two hours it starts open. Closed by hand, it starts closed whatever the
    // time, and no reopening is planned. With no check-in on record the stored state stands.
    const isClosed = wasClosedByHand || (passed >= COLLAPSE_AFTER_MS && passed < REOPEN_AFTER_MS);
    setIsExpanded(!isClosed);
    if (isClosed && !wasClosedByHand) openLater(REOPEN_AFTER_MS - passed);
  }, [openLater, setIsExpanded]);

  const newest = useRef({ isExpanded, isHeld, lastCheckIn });
  // Must stay above the effect for the hold, which reads the ref in the same pass and would
  // otherwise see the previous render.
  useEffect(() => {
    newest.current = { isExpanded, isHeld, lastCheckIn };
  });
  const wasHeld = useRef(isHeld);
  useEffect(() => {
    // The effect also runs on mount and when a callback changes; this lets it act just on a real
    // change of the hold.
    if (wasHeld.current === isHeld) return;
    wasHeld.current = isHeld;
    if (isHeld) return collapse.clear();
    const { isExpanded, lastCheckIn } = newest.current;
    // The countdown starts afresh on release, so the member gets the full six seconds after a
    // sheet closes or a celebration ends.
    if (isExpanded && Date.now() - lastCheckIn < REOPEN_AFTER_MS) collapseSoon();
  }, [collapse, collapseSoon, isHeld]);

  // Stops both timers first, since a fold planned earlier would close the list that has just been
  // opened.
  const open = useCallback(() => {
    collapse.clear();
    reopen.clear();
    setIsExpanded(true);
    setWasClosedByHand(false);
  }, [collapse, reopen, setIsExpanded, setWasClosedByHand]);
  const { isPending: isWanted } = useCheckInWidgetRequest();
  useEffect(() => {
    if (!isWanted) return;
    open();
    posthogCapture('Check Ins List Widget - Force Expanded From Notification');
    // Ending the request once it is served keeps a later run of this effect from opening the list
    // again.
    endCheckInWidgetRequest();
  }, [isWanted, open]);

  const onUserCheckedIn = useCallback(() => {
    const now = new Date();
    // Read before setLastCheckIn, so the time reported is the gap to the previous check-in, in
    // whole hours: 100 minutes count as 2.
    const { isExpanded, isHeld, lastCheckIn } = newest.current;
    posthogCapture('Check Ins List - User Checked In', {
      hourOfDay: now.getHours(),
      dayOfWeek: now.getDay(),
      dayOfWeekDisplayable: formatDate(now, 'EEEE'),
      timeSinceLastCheckIn: lastCheckIn ? Math.round((now.getTime() - lastCheckIn) / HOUR_MS) : null,
      wasAutoExpanded: isExpanded,
    });
    setLastCheckIn(now.getTime());
    // While held, no countdown starts here; the release of the hold starts it.
    if (!isHeld) collapseSoon();
  }, [collapseSoon, setLastCheckIn]);

  const onUserToggledStateChange = useCallback(() => {
    const expanded = !newest.current.isExpanded;
    posthogCapture('Check Ins List - Widget User Toggled State', { expanded });
    // Called for closing as well, because it stops both timers; without that, a planned reopening
    // would undo the member's choice. The two setters below then turn its result around.
    open();
    if (expanded) return;
    setIsExpanded(false);
    setWasClosedByHand(true);
  }, [open, setIsExpanded, setWasClosedByHand]);

  return { isExpanded, onUserCheckedIn, onUserToggledStateChange };
}
