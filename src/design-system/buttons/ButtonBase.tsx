import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Animation } from '@/design-system/press/Animation';
import { Control, type ControlProps } from '@/design-system/press/Control';

import { ButtonContent, type ButtonContentProps } from './ButtonContent';
import { splitContainerStyle } from './splitContainerStyle';

const HELD_OPACITY = 0.5;
const DIMMING = { ...Animation.Highlight, easing: Animation.Ease.InOutCubic };

export interface ButtonBaseProps
  extends ButtonContentProps, Omit<ControlProps, 'children' | 'elementId' | 'onActiveStateChange'> {
  buttonId?: string;
  disabledOpacity?: number;
  /** Drawn over the content of a button in the glass look, within its frame. */
  glassOverlay?: ReactNode;
  /** Moves the button while it is held. */
  heldStyle?: ComponentProps<typeof Animated.View>['style'];
  suppressOpacityFeedback?: boolean;
  onPressIn?: () => void;
  onPressOut?: () => void;
}

/** The touchable under the main button. */
export function ButtonBase({
  buttonId,
  disabledOpacity = 1,
  disallowInterruption = true,
  glassOverlay,
  heldStyle,
  suppressOpacityFeedback = false,
  onPressIn,
  onPressOut,
  style,
  children,
  title,
  TextComponent,
  textColor,
  textStyle,
  backgroundColor,
  borderRadius,
  containerStyle,
  IconLeftComponent,
  IconRightComponent,
  allowFontScaling,
  maxFontSizeMultiplier,
  ellipsizeText,
  ...control
}: ButtonBaseProps) {
  const isDimmed = useSharedValue(false);
  const dim = useAnimatedStyle(() => ({
    opacity: withTiming(isDimmed.value ? HELD_OPACITY : 1, DIMMING),
  }));
  const { outer, inner } = splitContainerStyle(containerStyle);

  const feel = (active: boolean) => {
    if (!suppressOpacityFeedback) isDimmed.set(active);
    (active ? onPressIn : onPressOut)?.();
  };
  const content = (
    <ButtonContent
      {...{
        title,
        TextComponent,
        textColor,
        textStyle,
        backgroundColor,
        IconLeftComponent,
        IconRightComponent,
      }}
      {...{ allowFontScaling, maxFontSizeMultiplier, ellipsizeText }}
      borderRadius={glassOverlay ? 0 : borderRadius}
      containerStyle={inner}>
      {children}
    </ButtonContent>
  );

  return (
    <Control
      {...control}
      disallowInterruption={disallowInterruption}
      elementId={buttonId}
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

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
