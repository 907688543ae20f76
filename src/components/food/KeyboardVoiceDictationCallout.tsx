/*
 * Shows a dismissible hint about the keyboard's dictation, fading in when mounted and out when
 * unmounted. It doesn't hide itself: the close button merely calls onDismiss, and the parent has
 * to stop rendering it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, ReduceMotion } from 'react-native-reanimated';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

/**
 * Used in both directions. ReduceMotion.Never keeps the fades running even when the system asks
 * for less motion.
 */
const FADE_MS = 200;

interface KeyboardVoiceDictationCalloutProps {
  /**
   * Comes after the row's own style, so the caller's values win.
   */
  style?: StyleProp<ViewStyle>;
  onDismiss: () => void;
}

/** A meal is told faster than typed. */
export function KeyboardVoiceDictationCallout({ style, onDismiss }: KeyboardVoiceDictationCalloutProps) {
  const styles = createStyles(useTheme());
  return (
    <Animated.View
      entering={FadeIn.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
      exiting={FadeOut.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
      style={[styles.row, style]}>
      <Callout color="secondary" maxFontSizeMultiplier={1.2} style={styles.text}>
        Use your keyboard's built-in voice dictation feature for even faster voice dictation.
      </Callout>
      <IconOpacityButton
        accessibilityLabel="Close"
        buttonId="KeyboardVoiceDictationCallout.closeButton"
        iconProps={{ style: styles.close }}
        name="cancel"
        onPress={onDismiss}
      />
    </Animated.View>
  );
}

/**
 * The text takes the width that the button leaves and wraps there, so the button is not pushed out
 * of the row.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    flexDirection: 'row',
    gap: 8,
    paddingLeft: 20,
    paddingRight: 16,
    paddingVertical: 16,
  },
  text: { flex: 1 },
  close: { color: colors.text.secondary },
}));
