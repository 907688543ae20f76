import { Easing, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const DELAY_MS = 4000;
const PAUSE_MS = 400;
const swing = (bounciness: number) => ({ duration: 800, easing: Easing.out(Easing.elastic(bounciness)) });

/** After a while the pager leans towards the next page and springs back, so that the member sees that there is one. */
export const peek = (home: number, next: number, onEnd: () => void) =>
  withDelay(
    DELAY_MS,
    withSequence(
      withTiming(next, swing(0.5)),
      withDelay(
        PAUSE_MS,
        withTiming(home, swing(1), (finished) => {
          if (finished) scheduleOnRN(onEnd);
        }),
      ),
    ),
  );
