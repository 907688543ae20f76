/*
 * Draws the round button that opens the logging menu. The open state comes from the shared popup
 * store, so the glyph turns whichever way the menu was opened or closed, while the touch feedback
 * comes from the caller through held. The component handles no press itself. When the assistant is
 * enabled, a small sparkle glyph is laid over the circle.
 */
import { View } from 'react-native';
import Animated, { Easing, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTideraGuideButtonEnabled } from '@/data/assistant/useTideraGuideButtonEnabled';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { PlusIcon } from '@/design-system/icons/PlusIcon';
import { TwoSparklesIcon } from '@/design-system/icons/TwoSparklesIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TAB_BAR_CONTENT_HEIGHT } from '@/navigation/core/floatingTabBar';
import {
  POPUP_MENU_ANIMATION_DURATION,
  useLoggingPopupMenuState,
} from '@/navigation/core/useLoggingPopupMenuState';

import { tabBarShadow } from './tabBarShadow';

/**
 * The turn ends 100 ms before the card's reveal, which runs for the full shared duration, so that
 * constant has to stay above 100.
 */
const TURN = { duration: POPUP_MENU_ANIMATION_DURATION - 100, easing: Easing.inOut(Easing.cubic) };
const RADIUS = TAB_BAR_CONTENT_HEIGHT / 2;

/** The round (+). It turns into a cross while the menu is open. */
export function LoggingBottomTabBarItem({ held }: { held: SharedValue<number> }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isOpen = useLoggingPopupMenuState((state) => state.isOpen);
  // Dims slightly under a finger: held at 1 gives an opacity of 0.9, held at 0 gives 1.
  const feedback = useAnimatedStyle(() => ({ opacity: 1 - held.value * 0.1 }));
  const hasAssistant = useTideraGuideButtonEnabled();
  // A plus looks the same after every quarter turn, so 135 degrees looks like 45, a cross, but
  // with a longer spin. A change of isOpen midway turns the glyph back from its current angle.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '135deg' : '0deg', TURN) }],
  }));
  return (
    <Animated.View style={[styles.shadow, feedback]}>
      <GlassBorder borderRadius={RADIUS} strong style={styles.circle}>
        <Animated.View style={turn}>
          <PlusIcon color={styles.glyph.color} height={30} width={30} />
        </Animated.View>
        {hasAssistant && (
          <View pointerEvents="none" style={styles.sparkles}>
            <TwoSparklesIcon fill={styles.glyph.color} />
          </View>
        )}
      </GlassBorder>
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: palette, dark }) => ({
  shadow: { borderRadius: RADIUS, ...(!dark && tabBarShadow) },
  circle: {
    width: TAB_BAR_CONTENT_HEIGHT,
    height: TAB_BAR_CONTENT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: dark ? colors.text.interactive : colors.primary,
    ...(!dark && { borderWidth: 1, borderColor: colors.background.secondary }),
  },
  sparkles: { position: 'absolute', right: 12, top: 12 },
  glyph: { color: dark ? palette.gray[800] : colors.buttons.filled.text },
}));
