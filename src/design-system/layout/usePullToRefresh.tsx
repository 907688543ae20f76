import { useState } from 'react';

import { useTheme } from '@/design-system/theme/useTheme';
import { useIsConnectedToInternet } from '@/lib/network/useIsConnectedToInternet';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

/** The control that loads a screen's content anew. There is none while the phone is offline. */
export function usePullToRefresh(refresh: () => Promise<unknown>) {
  const { colors } = useTheme();
  const isConnected = useIsConnectedToInternet();
  const [refreshing, setRefreshing] = useState(false);
  if (!isConnected) return undefined;

  const onRefresh = () => {
    setRefreshing(true);
    void refresh().finally(() => setRefreshing(false));
  };
  return <RefreshControl onRefresh={onRefresh} refreshing={refreshing} tintColor={colors.text.primary} />;
}
