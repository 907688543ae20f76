/*
 * Shows a text in the app's font whose colour fades between two values as `highlight` changes.
 */
import { APP_FONT_FAMILY } from '@/constants/app';
import { AnimatedTextView } from '@/design-system/typography/AnimatedTextView';
import type { TextViewProps } from '@/platform/TextView';

import { useHighlightColor } from './useHighlightColor';

interface HighlightableTextProps extends TextViewProps {
  highlight: boolean;
  defaultTextColor: string;
  highlightTextColor: string;
}

export function HighlightableText({
  highlight,
  defaultTextColor,
  highlightTextColor,
  style,
  ...props
}: HighlightableTextProps) {
  const color = useHighlightColor(highlight, defaultTextColor, highlightTextColor);
  // The caller's style follows the font, so a `fontFamily` given there replaces the app's.
  return <AnimatedTextView {...props} style={[color, { fontFamily: APP_FONT_FAMILY }, style]} />;
}
