/*
 * Lays out a one-line title between two optional icons and keeps one held flag for the whole.
 * Control reports its active state to feel, which stores it and calls the caller's press
 * callbacks; the container's border, the background layer and the title then go to their pressed
 * colours. The colours come from the caller, since no theme is read here.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { HighlightableBackground } from '@/design-system/cards/HighlightableBackground';
import { HighlightableText } from '@/design-system/cards/HighlightableText';
import { Control, type ControlProps } from '@/design-system/press/Control';

import { LegacyButtonBaseContainer } from './LegacyButtonBaseContainer';

export interface LegacyButtonBaseProps extends Omit<
  ControlProps,
  'children' | 'elementId' | 'onActiveStateChange'
> {
  title: string;
  backgroundColor: string;
  pressedBackgroundColor: string;
  textColor: string;
  pressedTextColor: string;
  borderRadius?: number;
  /**
   * The border takes the text colours, textColor at rest and pressedTextColor while held; without
   * it the width is 0 and the colour transparent.
   */
  showBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  IconLeftComponent?: ReactNode;
  IconRightComponent?: ReactNode;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  /**
   * Called from the active state that Control reports, not handed to Control as a prop.
   */
  onPressIn?: () => void;
  onPressOut?: () => void;
}

/** The touchable under the small button. Its presses are not reported. */
export function LegacyButtonBase({
  title,
  backgroundColor,
  pressedBackgroundColor,
  textColor,
  pressedTextColor,
  borderRadius = 0,
  showBorder = false,
  containerStyle,
  textStyle,
  IconLeftComponent,
  IconRightComponent,
  allowFontScaling,
  maxFontSizeMultiplier,
  disallowInterruption = true,
  onPressIn,
  onPressOut,
  ...props
}: LegacyButtonBaseProps) {
  const [isHeld, setIsHeld] = useState(false);
  // Control has one callback for both directions: true runs onPressIn and false runs onPressOut,
  // each only if the caller gave it.
  const feel = (active: boolean) => {
    setIsHeld(active);
    (active ? onPressIn : onPressOut)?.();
  };
  return (
    <Control {...props} disallowInterruption={disallowInterruption} isButton onActiveStateChange={feel}>
      <LegacyButtonBaseContainer
        backgroundColor={backgroundColor}
        defaultBorderColor={showBorder ? textColor : 'transparent'}
        highlight={isHeld}
        pressedBorderColor={showBorder ? pressedTextColor : 'transparent'}
        style={[styles.container, { borderRadius, borderWidth: showBorder ? 1 : 0 }, containerStyle]}>
        <HighlightableBackground color={pressedBackgroundColor} highlight={isHeld} />
        {IconLeftComponent}
        <HighlightableText
          allowFontScaling={allowFontScaling}
          defaultTextColor={textColor}
          ellipsizeMode="tail"
          highlight={isHeld}
          highlightTextColor={pressedTextColor}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          numberOfLines={1}
          style={textStyle}>
          {title}
        </HighlightableText>
        {IconRightComponent}
      </LegacyButtonBaseContainer>
    </Control>
  );
}

/**
 * Hiding the overflow clips the pressed background, a child of the row, to the rounded corners.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
});
