/*
 * Keeps the set of open areas and the measured positions that scrolling needs. Layout callbacks
 * store the positions in refs, so measuring causes no render.
 */
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import type { HealthArea } from '@/data/gql/enums';
import { HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';

const ROOM_ABOVE = 20;

/** Which areas are open, and the way to one of them from elsewhere on the screen. */
export function useHealthScoreScroll(scrollView: RefObject<ScrollView | null>, headerHeight: number) {
  const [expanded, setExpanded] = useState<ReadonlySet<HealthArea>>(new Set());
  const listTop = useRef(0);
  const areaTops = useRef(new Map<HealthArea, number>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending scroll when the screen goes away.
  useEffect(() => () => clearTimeout(timer.current), []);

  const toggleArea = useCallback((area: HealthArea) => {
    setExpanded((before) => {
      const after = new Set(before);
      // Set.delete returns false when the area was not in the set, which means it was closed and
      // must be added.
      if (!after.delete(area)) after.add(area);
      return after;
    });
  }, []);

  const scrollToArea = (area: HealthArea) => {
    const scroll = () => {
      // A list at 300 with an area at 150 inside it, under a header of 100, scrolls to 450 - 100 -
      // 20 = 330.
      const top = listTop.current + (areaTops.current.get(area) ?? 0);
      scrollView.current?.scrollTo({ animated: true, y: Math.max(0, top - headerHeight - ROOM_ABOVE) });
    };
    if (expanded.has(area)) return scroll();
    toggleArea(area);
    clearTimeout(timer.current);
    // Waits for the opening animation, and reads the positions when the timer fires, not when it
    // is set.
    timer.current = setTimeout(scroll, HEALTH_SCORE_CONSTANTS.EXPAND_ANIMATION_DURATION_MS);
  };

  return {
    expanded,
    toggleArea,
    scrollToArea,
    onListLayout: ({ nativeEvent }: LayoutChangeEvent) => (listTop.current = nativeEvent.layout.y),
    onAreaLayout: useCallback((area: HealthArea, { nativeEvent }: LayoutChangeEvent) => {
      areaTops.current.set(area, nativeEvent.layout.y);
    }, []),
  };
}
