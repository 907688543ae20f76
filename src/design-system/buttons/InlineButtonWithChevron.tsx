/*
 * Draws a label and a chevron in one row that forms a single touch target. Control reports when it
 * becomes active or inactive, isHeld stores that, and both the text and the icon choose their
 * resting or held colour by this one flag, so they change together. The caller's other props reach
 * Control first, so the disabled flag, id and callback set here win.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { HighlightableIcon } from '@/design-system/cards/HighlightableIcon';
import { HighlightableText } from '@/design-system/cards/HighlightableText';
import type { TideraIconProps } from '@/design-system/icons/TideraIcon';
import { Control, type ControlProps } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { TEXT_SCALE } from '@/design-system/typography/textScale';

interface InlineButtonWithChevronProps extends Omit<
  ControlProps,
  'children' | 'disabled' | 'elementId' | 'onActiveStateChange'
> {
  buttonId: string;
  label: string;
  /**
   * Has an effect only while the chevron is on the right; with showOnLeft the glyph is
   * chevron-left whatever is passed here.
   */
  chevronName?: TideraIconProps['name'];
  chevronStyle?: StyleProp<TextStyle>;
  enabled?: boolean;
  /** Puts the chevron before the label, pointing back. */
  showOnLeft?: boolean;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  maxFontSizeMultiplier?: number;
}

/** A text button with a chevron. */
export function InlineButtonWithChevron({
  buttonId,
  label,
  chevronName = 'chevron-right',
  chevronStyle,
  enabled = true,
  showOnLeft = false,
  textStyle,
  numberOfLines,
  maxFontSizeMultiplier,
  ...props
}: InlineButtonWithChevronProps) {
  const [isHeld, setIsHeld] = useState(false);
  const { interactive, tertiary } = useTheme().colors.text;
  // The opacity is a suffix to the colour string, so the theme colours used here must be six-digit
  // hex without an alpha.
  const color = enabled ? interactive : tertiary + HexOpacity.percent50;
  const heldColor = interactive + HexOpacity.percent50;
  const chevron = (
    <HighlightableIcon
      defaultIconColor={color}
      highlight={isHeld}
      highlightIconColor={heldColor}
      name={showOnLeft ? 'chevron-left' : chevronName}
      style={chevronStyle}
    />
  );
  return (
    <Control {...props} disabled={!enabled} elementId={buttonId} onActiveStateChange={setIsHeld}>
      <View style={styles.row}>
        {showOnLeft && chevron}
        <HighlightableText
          defaultTextColor={color}
          highlight={isHeld}
          highlightTextColor={heldColor}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          numberOfLines={numberOfLines}
          style={[TEXT_SCALE.callout, styles.label, textStyle]}>
          {label}
        </HighlightableText>
        {!showOnLeft && chevron}
      </View>
    </Control>
  );
}

/**
 * The label may shrink, so a long one gives way within the row instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  row: { alignItems: 'center', flexDirection: 'row' },
});
