import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import type { StaticGuideCard } from '@/content/staticGuideCards';
import { hasRoute } from '@/navigation/core/hasRoute';

/** Explains a control in the viewer of insights. */
export function useOpenGuideCard(): ((card: StaticGuideCard) => void) | undefined {
  const { navigate } = useNavigation();
  const open = useCallback(
    (insight: StaticGuideCard) => navigate('InsightContentViewerModal', { insight }),
    [navigate],
  );
  return hasRoute('InsightContentViewerModal') ? open : undefined;
}
