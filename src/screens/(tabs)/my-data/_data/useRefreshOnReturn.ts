import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

/** Asks again at each return to the screen and to the app. The query tells of its failure itself. */
export function useRefreshOnReturn(refetch: () => Promise<unknown>): () => void {
  const refresh = useCallback(() => void refetch().catch(() => undefined), [refetch]);
  useFocusEffect(refresh);
  useDoOnAppForegrounded(refresh);
  return refresh;
}
