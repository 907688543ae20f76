/*
 * Shows the gift card page in a web view that fills the screen.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GIFT_CARDS_URL } from '@/constants/outsidePages';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';
import { WebPage } from '@/platform/WebPage';

/**
 * Kept outside the component so that each render passes the same object.
 */
const SOURCE = { uri: GIFT_CARDS_URL };

export function GiftCardsWebView() {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useFloatingTabBarHeight();
  useNewScreenHeaderStyle('Tidera Gift Cards');
  // The container covers the left and right edges only. The page gets the larger of the two bottom
  // insets, not their sum: 34 and 80 give 80.
  return (
    <TideraContentView edges={['left', 'right']} style={styles.page}>
      <WebPage bottomInset={Math.max(bottom, tabBarHeight)} source={SOURCE} />
    </TideraContentView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
