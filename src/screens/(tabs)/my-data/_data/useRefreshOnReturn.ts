import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onSumsChanged } from '@/data/logs/changedDays';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

/**
 * Asks again at each return to the screen and to the app, and when logs have changed while the screen is on view. The
 * query tells of its failure itself.
 */
export function useRefreshOnReturn(refetch: () => Promise<unknown>): () => void {
  const refresh = useCallback(() => void refetch().catch(() => undefined), [refetch]);
  useFocusEffect(
    useCallback(() => {
      refresh();
      return onSumsChanged(refresh);
    }, [refresh]),
  );
  useDoOnAppForegrounded(refresh);
  return refresh;
}
