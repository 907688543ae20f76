/*
 * Draws a bubble with a text, a button to dismiss it and an arrow on its upper or lower edge. It
 * keeps no state: `onDismiss` only tells the owner, who has to stop rendering the tooltip, and the
 * fade-out plays as it leaves the tree. The arrow is a small square turned by 45 degrees, in the
 * bubble's own colour, so that the two look like one shape. Its position comes from a single
 * string whose two halves are names of styles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';

/**
 * The words of both types are also keys of the styles below, so a new one needs a style of the
 * same name.
 */
type Side = 'bottom' | 'top';
type Place = 'center' | 'left' | 'right';

interface TooltipProps {
  title?: string;
  message: string;
  /** Makes the text a button. */
  onPress?: () => void;
  onDismiss: () => void;
  /**
   * Names the edge of the bubble that bears the arrow. With "bottom-left" the tooltip therefore
   * belongs above the thing it points at.
   */
  arrowPosition?: `${Side}-${Place}`;
  /**
   * Goes to the outermost view, which holds the bubble and the arrow, so placing the tooltip moves
   * both.
   */
  style?: StyleProp<ViewStyle>;
  enterDuration?: number;
  exitDuration?: number;
  testID?: string;
}

/**
 * The side of the square before it is turned. Its centre lies on the bubble's edge, as it is
 * shifted out by half, 6; once turned, its corner stands out by half the diagonal, about 8.5.
 */
const ARROW = 12;

/** A bubble that points at something beside it, until it is closed. */
export function Tooltip({
  title,
  message,
  onPress,
  onDismiss,
  arrowPosition = 'bottom-left',
  style,
  enterDuration = 300,
  exitDuration = 200,
  testID,
}: TooltipProps) {
  const styles = createStyles(useTheme());
  // "top-right" gives "top" and "right". The cast is needed because `split` returns plain strings;
  // the type of `arrowPosition` is what limits them to known words.
  const [side, place] = arrowPosition.split('-') as [Side, Place];
  // Shared by both forms below: in a button when there is an `onPress`, otherwise in a plain view.
  // The dismiss button stands beside the texts and not within them, so closing does not also press
  // the text.
  const texts = (
    <>
      {title && (
        <Subhead fontWeight="600" style={styles.text}>
          {title}
        </Subhead>
      )}
      <Footnote style={styles.text}>{message}</Footnote>
    </>
  );
  return (
    <Animated.View
      entering={FadeIn.duration(enterDuration)}
      exiting={FadeOut.duration(exitDuration)}
      style={style}
      testID={testID}>
      <View style={styles.bubble}>
        {onPress ? (
          <OpacityButton activeOpacity={0.8} containerStyle={styles.texts} onPress={onPress}>
            {texts}
          </OpacityButton>
        ) : (
          <View style={styles.texts}>{texts}</View>
        )}
        <IconOpacityButton
          accessibilityLabel="Dismiss"
          hitSlop={8}
          iconProps={{ size: 12, style: styles.cross }}
          name="close"
          onPress={onDismiss}
          style={styles.close}
        />
      </View>
      <View pointerEvents="none" style={[styles.arrow, styles[side], styles[place]]} />
    </Animated.View>
  );
}

/**
 * The colours are swapped on purpose of contrast: the bubble takes the theme's text colour and the
 * text its background colour. The arrow must keep the same colour as the bubble, or the square
 * would show.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  bubble: {
    alignItems: 'flex-start',
    backgroundColor: colors.text.primary,
    borderRadius: borderRadii.mdxl,
    elevation: 6,
    flexDirection: 'row',
    gap: spacing.s,
    padding: spacing.sm,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
  },
  texts: { flex: 1 },
  text: { color: colors.background.primary },
  close: {
    alignItems: 'center',
    backgroundColor: colors.background.primary + HexOpacity.percent35,
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  cross: { color: colors.white },
  arrow: {
    backgroundColor: colors.text.primary,
    height: ARROW,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: ARROW,
  },
  top: { top: -ARROW / 2 },
  bottom: { bottom: -ARROW / 2 },
  left: { left: 24 },
  right: { right: 24 },
  center: { alignSelf: 'center' },
}));
