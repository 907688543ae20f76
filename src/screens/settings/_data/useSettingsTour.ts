import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { ScrollView } from 'react-native';

import { WHATS_NEW_TOUR } from '@/components/tour/tours';
import { useTourGuide } from '@/components/tour/useTourGuide';
import { Layout } from '@/constants/Layout';
import { measureInWindow } from '@/platform/measureInWindow';

const SCROLL_AFTER_MS = 1200;
const START_AFTER_MS = 2400;
const SWITCH = `${WHATS_NEW_TOUR}-1`;

/** Brings the switch for news to the middle of the screen and shines on it, where the screen was opened for that. */
export function useSettingsTour(scrollView: RefObject<ScrollView | null>, tourKey?: string): void {
  const { canStart, getComponents, start } = useTourGuide(WHATS_NEW_TOUR);
  useFocusEffect(
    useCallback(() => {
      if (tourKey !== WHATS_NEW_TOUR || !canStart) return undefined;
      const scroll = setTimeout(
        () =>
          measureInWindow(getComponents()[SWITCH], (_, y) =>
            scrollView.current?.scrollTo({ animated: true, y: y - Layout.screen.height / 2 }),
          ),
        SCROLL_AFTER_MS,
      );
      // A search may have taken the switch away.
      const shine = setTimeout(() => getComponents()[SWITCH] && start(), START_AFTER_MS);
      return () => {
        clearTimeout(scroll);
        clearTimeout(shine);
      };
    }, [canStart, getComponents, scrollView, start, tourKey]),
  );
}
