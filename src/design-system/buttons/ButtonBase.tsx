/*
 * Puts a row of content on a Control and gives it press feedback. The Control reports when it
 * becomes active or inactive; that dims an inner view and runs the caller's press callbacks. The
 * container style is split between the Control and the row, and a glass overlay adds a frame
 * around the row.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Animation } from '@/design-system/press/Animation';
import { Control, type ControlProps } from '@/design-system/press/Control';
import { useHeld } from '@/design-system/press/useHeld';
import type { TideraTextProps } from '@/design-system/typography/ScaleText';

import { splitContainerStyle } from './splitContainerStyle';

/**
 * The opacity at full hold.
 */
const HELD_OPACITY = 0.5;
const DIMMING = { ...Animation.Highlight, easing: Animation.Ease.InOutCubic };

/**
 * The omitted props are taken over here: children become content ahead of the left icon, elementId
 * is given as buttonId, and the active state drives the feedback.
 */
export interface ButtonBaseProps extends Omit<
  ControlProps,
  'children' | 'elementId' | 'onActiveStateChange'
> {
  buttonId?: string;
  title?: string;
  TextComponent: ComponentType<TideraTextProps>;
  textColor: string;
  textStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  ellipsizeText?: TideraTextProps['ellipsizeMode'];
  IconLeftComponent?: ReactNode;
  IconRightComponent?: ReactNode;
  children?: ReactNode;
  backgroundColor: string;
  borderRadius?: number;
  /**
   * Split in two: one part goes to the Control, the other to the row.
   */
  containerStyle?: ControlProps['style'];
  disabledOpacity?: number;
  /** Drawn over the content of a button in the glass look, within its frame. */
  glassOverlay?: ReactNode;
  /** Moves the button while it is held. */
  heldStyle?: ComponentProps<typeof Animated.View>['style'];
  /**
   * Stops the dimming alone; onPressIn and onPressOut still run.
   */
  suppressOpacityFeedback?: boolean;
  onPressIn?: () => void;
  onPressOut?: () => void;
}

/** The touchable under the main button: a row of icon, title and icon on the button's ground. */
export function ButtonBase({
  buttonId,
  title,
  TextComponent,
  textColor,
  textStyle,
  allowFontScaling,
  maxFontSizeMultiplier,
  ellipsizeText = 'tail',
  IconLeftComponent,
  IconRightComponent,
  children,
  backgroundColor,
  borderRadius = 0,
  containerStyle,
  disabledOpacity = 1,
  disallowInterruption = true,
  glassOverlay,
  heldStyle,
  suppressOpacityFeedback = false,
  onPressIn,
  onPressOut,
  style,
  ...control
}: ButtonBaseProps) {
  const [held, dimWhileHeld] = useHeld(DIMMING);
  // Maps held from 0 to 1 onto an opacity from 1 down to 0.5; halfway, at 0.5, it gives 0.75.
  const dim = useAnimatedStyle(() => ({ opacity: 1 - held.value * (1 - HELD_OPACITY) }));
  // Called with true when the hold begins and false when it ends, so one handler serves both
  // callbacks.
  const feel = (active: boolean) => {
    if (!suppressOpacityFeedback) dimWhileHeld(active);
    (active ? onPressIn : onPressOut)?.();
  };

  const { outer, inner } = splitContainerStyle(containerStyle);
  // With a glass overlay the row has square corners, because the frame around it carries the
  // radius. A right icon spreads the row to its edges and aligns the title left. An empty title
  // renders no text at all, and textStyle comes after textColor, so it can override the colour.
  const content = (
    <View
      style={[
        styles.container,
        Boolean(IconRightComponent) && styles.spread,
        { backgroundColor, borderRadius: glassOverlay ? 0 : borderRadius },
        inner,
      ]}>
      {children}
      {IconLeftComponent}
      {Boolean(title) && (
        <TextComponent
          allowFontScaling={allowFontScaling}
          ellipsizeMode={ellipsizeText}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          numberOfLines={2}
          style={[
            styles.title,
            Boolean(IconRightComponent) && styles.spreadTitle,
            { color: textColor },
            textStyle,
          ]}>
          {title}
        </TextComponent>
      )}
      {IconRightComponent}
    </View>
  );
  // The caller's control props come first, so the ones wired here can't be replaced by them.
  // Disabled opacity sits on the Control and the dimming on the view inside, so neither overwrites
  // the other. The heldStyle follows the dimming, so an opacity in it would replace the dimming.
  return (
    <Control
      {...control}
      disallowInterruption={disallowInterruption}
      elementId={buttonId}
      isButton
      onActiveStateChange={feel}
      style={[style, outer, control.disabled && { opacity: disabledOpacity }]}>
      <Animated.View style={[styles.fill, dim, heldStyle]}>
        {glassOverlay ? (
          <GlassBorder borderRadius={borderRadius} style={styles.fill}>
            {content}
            {glassOverlay}
          </GlassBorder>
        ) : (
          content
        )}
      </Animated.View>
    </Control>
  );
}

/**
 * Growing at each level lets the ground fill a button that is taller than its content. Hidden
 * overflow clips content to the rounded corners.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  container: {
    alignItems: 'center',
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  spread: { justifyContent: 'space-between' },
  spreadTitle: { textAlign: 'left' },
  title: { alignSelf: 'center', flexShrink: 1, includeFontPadding: false, textAlign: 'center' },
});
