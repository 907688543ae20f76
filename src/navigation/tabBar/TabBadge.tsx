import { StyleSheet, View } from 'react-native';

import { NotificationBadge } from '@/design-system/badges/NotificationBadge';
import { useUnreadCountForTab } from '@/navigation/core/useUnreadCounts';

/** Lies over the upper edge of the bar, to the right of the tab's icon. The tab itself tells a screen reader of the count. */
export function TabBadge({ tabName, slotCenter }: { tabName: string; slotCenter: number }) {
  const count = useUnreadCountForTab(tabName);
  if (count <= 0) return null;
  return (
    <View aria-hidden pointerEvents="none" style={[styles.badge, { left: slotCenter + 12 }]}>
      <NotificationBadge count={count} size="tab-bar" />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -4 } });
