import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { useRestingScroll as onPhone } from './useRestingScroll';

const REST_MS = 100;

/** The browser's strips neither snap nor tell of their end, so it is taken from the time without a movement. */
export const useRestingScroll: typeof onPhone = ({ step, glideTo, onRest }) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useRef(0);
  /** Where the strip was sent. On a busy machine it can stand still on its way. */
  const goal = useRef<number>(undefined);
  const latest = useRef({ glideTo, onRest });
  useEffect(() => {
    latest.current = { glideTo, onRest };
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const rest = () => {
    const nearest = goal.current ?? Math.round(offset.current / step) * step;
    if (Math.abs(offset.current - nearest) > 1) latest.current.glideTo(nearest);
    goal.current = undefined;
    latest.current.onRest(nearest);
  };
  const takeOver = () => (goal.current = undefined);
  const scrollProps = {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { x } = nativeEvent.contentOffset;
      if (x === offset.current) return;
      offset.current = x;
      clearTimeout(timer.current);
      timer.current = setTimeout(rest, REST_MS);
    },
    onTouchStart: takeOver,
    onWheel: takeOver,
    scrollEventThrottle: 16,
  };
  return {
    scrollProps,
    expect(next) {
      // A strip that is there already does not move, and would only reach that goal after the next scroll.
      goal.current = Math.abs(offset.current - next) > 1 ? next : undefined;
    },
  };
};
