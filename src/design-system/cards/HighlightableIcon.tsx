/*
 * Draws a Material icon whose colour fades between two values. The colour is animated on a text
 * around the glyph, not on the icon, so `color` is left out of the props that the icon takes.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { AnimatedTextView } from '@/design-system/typography/AnimatedTextView';

import { useHighlightColor } from './useHighlightColor';

interface HighlightableIconProps extends Omit<ComponentProps<typeof MaterialIcons>, 'color' | 'style'> {
  highlight: boolean;
  defaultIconColor: string;
  highlightIconColor: string;
  style?: StyleProp<TextStyle>;
}

export function HighlightableIcon({
  highlight,
  defaultIconColor,
  highlightIconColor,
  size = 24,
  style,
  ...props
}: HighlightableIconProps) {
  const color = useHighlightColor(highlight, defaultIconColor, highlightIconColor);
  // The glyph takes over the colour of the text that it stands in, whose line it shares.
  const line = { fontFamily: MaterialIcons.getFontFamily(), fontSize: size, lineHeight: size };
  // Without font scaling the line stays as high as `size` when the user enlarges texts. Screen
  // readers skip the glyph, so its meaning has to be told elsewhere.
  return (
    <AnimatedTextView allowFontScaling={false} aria-hidden style={[color, line, style]}>
      <MaterialIcons {...props} size={size} />
    </AnimatedTextView>
  );
}
