/*
 * Puts a size and a theme colour on UnsizedText. The caller's style comes last in the array and so
 * wins over both.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import type { TextViewProps } from '@/platform/TextView';

import { UnsizedText } from './UnsizedText';

interface TitleProps extends TextViewProps {
  size?: keyof typeof sizes;
  color?: 'default' | 'error';
}

export function Title({ size = 'medium', color = 'default', style, ...props }: TitleProps) {
  const { text } = useTheme().colors;
  // The prop picks between two theme colours and is not passed on, so UnsizedText gets the colour
  // only through the style.
  const colorStyle = { color: color === 'error' ? text.negative : text.primary };
  return <UnsizedText {...props} style={[sizes[size], colorStyle, style]} />;
}

const sizes = StyleSheet.create({
  xlarge: { fontSize: 24, fontWeight: '700' },
  large: { fontSize: 17, fontWeight: '600' },
  medium: { fontSize: 15, fontWeight: '500' },
  small: { fontSize: 13, fontWeight: '500' },
});
