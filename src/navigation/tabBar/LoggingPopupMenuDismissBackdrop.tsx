/*
 * Covers the screen behind the logging menu with a translucent layer that fades with the shared
 * open state. While the menu is closed the layer stays mounted, but it takes no touches and is
 * hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import Animated, { ReduceMotion, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { Control } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import {
  POPUP_MENU_ANIMATION_DURATION,
  useLoggingPopupMenuState,
} from '@/navigation/core/useLoggingPopupMenuState';

/**
 * ReduceMotion.Never lets the fade run even when the system asks for reduced motion.
 */
const FADE = {
  duration: POPUP_MENU_ANIMATION_DURATION,
  easing: Animation.Ease.InOutCubic,
  reduceMotion: ReduceMotion.Never,
};

/** Dims the screen around the menu. The first touch on it closes the menu. */
export function LoggingPopupMenuDismissBackdrop() {
  const styles = createStyles(useTheme());
  const { isOpen, close } = useLoggingPopupMenuState();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0, FADE) }));
  return (
    <Animated.View
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.backdrop, fade]}>
      <Control
        accessibilityLabel="Dismiss logging menu"
        disabled={!isOpen}
        elementId="LoggingPopupMenu.dismiss"
        onActiveStateChange={(isTouched) => {
          // Closes when the control becomes active, without waiting for the finger to lift. Since
          // onPress closes too, close may be called again for a menu that is already closed.
          if (isTouched) close();
        }}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/**
 * The opacity is appended to the colour string, so background.primary has to be a form that takes
 * such a suffix, like #RRGGBB.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.background.primary + (dark ? HexOpacity.percent60 : HexOpacity.percent85),
  },
}));
