import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { FADE_ABOVE_TAB_BAR, FLOATING_TAB_BAR_HEIGHT } from '@/navigation/core/floatingTabBar';

const HEIGHT = FLOATING_TAB_BAR_HEIGHT + FADE_ABOVE_TAB_BAR;
/** Lists end right above the bar: down to there their last rows can still be read. */
const LOCATIONS = [0, FADE_ABOVE_TAB_BAR / HEIGHT, 0.7, 1] as const;

/** Dims out what scrolls under the bar. */
export function TabBarFade() {
  const { primary } = useTheme().colors.background;
  return (
    <LinearGradient
      colors={[
        primary + HexOpacity.percent0,
        primary + HexOpacity.percent15,
        primary + HexOpacity.percent85,
        primary,
      ]}
      locations={LOCATIONS}
      pointerEvents="none"
      style={styles.fade}
    />
  );
}

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: HEIGHT,
  },
});
