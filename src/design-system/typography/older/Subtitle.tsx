/*
 * Lays the size's style, a theme colour and the caller's style over UnsizedText, in that order, so
 * the caller has the last word.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import type { TextViewProps } from '@/platform/TextView';

import { UnsizedText } from './UnsizedText';

interface SubtitleProps extends TextViewProps {
  size?: keyof typeof sizes;
}

export function Subtitle({ size = 'medium', style, ...props }: SubtitleProps) {
  const { text } = useTheme().colors;
  // Only large is primary; the default medium, like xlarge and small, is secondary.
  const color = size === 'large' ? text.primary : text.secondary;
  return <UnsizedText {...props} style={[sizes[size], { color }, style]} />;
}

const sizes = StyleSheet.create({
  xlarge: { fontSize: 17, fontWeight: '400' },
  large: { fontSize: 14, fontWeight: '400' },
  medium: { fontSize: 15, fontWeight: '500' },
  small: { fontSize: 13, fontWeight: '500' },
});
