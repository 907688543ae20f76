/*
 * Lies over its parent, less the two insets, with a loading message in a box at its centre. It
 * claims the touches that start on it, so what lies beneath gets none, and
 * `accessibilityViewIsModal` makes VoiceOver pass over its siblings. As it sets no `zIndex`, it
 * belongs after the content it covers.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { LoadingMessageWithIndicator } from './LoadingMessageWithIndicator';

interface ContentBlockingOverlayProps {
  message: string;
  /** How much of the parent stays uncovered, and usable, at its top and bottom. */
  topInset?: number;
  /**
   * With a `topInset` of 100 and a `bottomInset` of 0, the top 100 points of the parent stay free
   * and the rest is covered.
   */
  bottomInset?: number;
  messageViewStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

/** Tells what the member waits for. Nothing under it can be pressed or scrolled. */
export function ContentBlockingOverlay({
  message,
  topInset = 0,
  bottomInset = 0,
  messageViewStyle,
  messageStyle,
}: ContentBlockingOverlayProps) {
  const styles = createStyles(useTheme());
  return (
    <View
      accessibilityViewIsModal
      onStartShouldSetResponder={() => true}
      style={[styles.overlay, { bottom: bottomInset, top: topInset }]}>
      <LoadingMessageWithIndicator
        message={message}
        messageStyle={[styles.message, messageStyle]}
        style={[styles.box, messageViewStyle]}
      />
    </View>
  );
}

/**
 * LoadingMessageWithIndicator gives its outer view `flex: 1`; the three flex values of the box
 * undo that, or it would stretch instead of wrapping its message.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  overlay: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
  },
  box: {
    backgroundColor: dark ? colors.black + HexOpacity.percent75 : colors.background.secondary,
    borderColor: colors.glassDivider,
    borderRadius: 16,
    borderWidth: dark ? 0 : StyleSheet.hairlineWidth,
    elevation: 4,
    flexBasis: 'auto',
    flexGrow: 0,
    flexShrink: 0,
    margin: spacing.l,
    padding: 20,
  },
  message: { flexShrink: 1 },
}));
