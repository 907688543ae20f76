import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';

const PAGE = Layout.screen.width;

/** The page of a pager that fills most of the screen, also while a finger moves it. */
export function useShownPage(scrollX: SharedValue<number>): number {
  const [page, setPage] = useState(() => Math.round(scrollX.get() / PAGE));
  useAnimatedReaction(
    () => Math.round(scrollX.value / PAGE),
    (nearest, last) => {
      if (nearest !== last) scheduleOnRN(setPage, nearest);
    },
  );
  return page;
}
