/*
 * Shows a single text inside Control and switches its colour while it is active. Control's
 * callback sets isHeld, by which the text picks its colour. The remaining props go to Control
 * before the ones set here, which therefore win.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { HighlightableText } from '@/design-system/cards/HighlightableText';
import { Control, type ControlProps } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { TEXT_SCALE } from '@/design-system/typography/textScale';

interface InlineTextButtonProps extends Omit<
  ControlProps,
  'children' | 'disabled' | 'elementId' | 'onActiveStateChange'
> {
  buttonId: string;
  label: string;
  /** A colour of six digits in place of the interactive one. */
  color?: string;
  /**
   * Turns off the press only; the colour stays, so a caller who wants a dimmed look passes color
   * as well.
   */
  enabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
}

/** A text that acts as a button. */
export function InlineTextButton({
  buttonId,
  label,
  color,
  enabled = true,
  textStyle,
  allowFontScaling,
  maxFontSizeMultiplier,
  ...props
}: InlineTextButtonProps) {
  const [isHeld, setIsHeld] = useState(false);
  const { interactive } = useTheme().colors.text;
  // A held text keeps 75 percent of a colour of its own, but 50 percent of the interactive one.
  const heldColor = color ? color + HexOpacity.percent75 : interactive + HexOpacity.percent50;
  return (
    <Control {...props} disabled={!enabled} elementId={buttonId} onActiveStateChange={setIsHeld}>
      <HighlightableText
        allowFontScaling={allowFontScaling}
        defaultTextColor={color ?? interactive}
        highlight={isHeld}
        highlightTextColor={heldColor}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={[TEXT_SCALE.callout, textStyle]}>
        {label}
      </HighlightableText>
    </Control>
  );
}
