/*
 * Returns a stable callback that passes a guide card to the insight viewer as its insight, so both
 * share one screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import type { StaticGuideCard } from '@/content/staticGuideCards';

/** Explains a control in the viewer of insights. */
export function useOpenGuideCard(): (card: StaticGuideCard) => void {
  const { navigate } = useNavigation();
  return useCallback(
    (insight: StaticGuideCard) => navigate('InsightContentViewerModal', { insight }),
    [navigate],
  );
}
