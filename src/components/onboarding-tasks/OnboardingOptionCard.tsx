/*
 * Draws a card with a glyph in a circle, a title, optional texts and something at its end. The
 * same content is built once and then either wrapped in a Control, when there is an `onPress`, or
 * placed in the card as it stands. The press animation is shared out: Control reports the active
 * state, the outer view scales, and the overlay highlights inside the row. Without `onPress`
 * nothing reports a press, so the card stays still.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { Control } from '@/design-system/press/Control';
import { ControlFace } from '@/design-system/press/ControlFace';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

interface OnboardingOptionCardProps {
  /**
   * The three icon props do not exclude one another: whatever is given is drawn in the circle, so
   * pass only one.
   */
  icon?: TideraIconProps['name'];
  /** A glyph of the community set in place of `icon`. */
  communityIcon?: TideraCommunityIconProps['name'];
  /** Stands in the circle in place of a glyph. */
  iconElement?: ReactNode;
  /**
   * Applies to `icon` and `communityIcon`; an `iconElement` brings its own size.
   */
  iconSize?: number;
  title: string;
  description?: string;
  /** Without it the card only informs. */
  onPress?: () => void;
  /** Makes the card one of several that can be ticked. */
  isChecked?: boolean;
  /** At the end of the card. Left out, a card that can be pressed has a chevron there. */
  accessory?: ReactNode;
  /** Stands under the description. */
  children?: ReactNode;
}

/**
 * Shared by the border and the press highlight, so that the highlight keeps to the card's corners.
 */
const RADIUS = 24;

/** One way to do a set-up task. */
export function OnboardingOptionCard(props: OnboardingOptionCardProps) {
  const { accessory, children, communityIcon, description, icon, iconElement, iconSize = 20 } = props;
  // `isChecked` reaches only the accessibility role and state. A visible tick has to come from
  // `accessory` or `iconElement`.
  const { isChecked, onPress, title } = props;
  const styles = createStyles(useTheme());
  const { HighlightOverlay, onActiveStateChange, scaleStyle } = usePressAnimation({ borderRadius: RADIUS });
  // Used only when `accessory` is undefined. Passing null counts as an accessory and leaves the
  // end of a pressable card empty.
  const chevron = onPress && <TideraIcon color="tertiary" name="chevron-right" size={20} />;
  const content = (
    <View style={styles.row}>
      <View style={styles.circle}>
        {iconElement}
        {icon && <TideraIcon color="interactiveTint" name={icon} size={iconSize} />}
        {communityIcon && (
          <TideraCommunityIcon color="interactiveTint" name={communityIcon} size={iconSize} />
        )}
      </View>
      <View style={styles.texts}>
        <ControlFace style={styles.title}>
          <Headline>{title}</Headline>
          {!!description && <Callout color="secondary">{description}</Callout>}
        </ControlFace>
        {children}
      </View>
      {accessory === undefined ? chevron : accessory}
      {onPress && <HighlightOverlay />}
    </View>
  );
  // False and undefined differ for `isChecked`: false makes an unticked checkbox, undefined a
  // plain button. `holdsControls` is set when there are children, as these lie inside the
  // pressable area and may be pressable themselves.
  return (
    <Animated.View style={scaleStyle}>
      <GlassBorder borderRadius={RADIUS} style={styles.card}>
        {onPress ? (
          <Control
            accessibilityRole={isChecked === undefined ? 'button' : 'checkbox'}
            accessibilityState={isChecked === undefined ? undefined : { checked: isChecked }}
            holdsControls={!!children}
            onActiveStateChange={onActiveStateChange}
            onPress={onPress}>
            {content}
          </Control>
        ) : (
          content
        )}
      </GlassBorder>
    </Animated.View>
  );
}

/**
 * The circle's radius is half its side of 36. Texts take the remaining width, so a long title
 * wraps instead of pushing the accessory off the card.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  card: { backgroundColor: dark ? colors.background.glass : colors.background.secondary },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    paddingLeft: spacing.m,
    paddingRight: spacing.sm,
    paddingVertical: spacing.sm,
  },
  circle: {
    alignItems: 'center',
    backgroundColor: dark ? colors.white + HexOpacity.percent7 : colors.buttons.tinted.background,
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  texts: { flex: 1, gap: 2 },
  title: { gap: 2 },
}));
