import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

interface BlurBackgroundProps {
  style?: StyleProp<ViewStyle>;
  /** Android draws a solid ground, whatever these two say. */
  blurType?: string;
  blurAmount?: number;
}

/** Covers its parent behind sticky headers and video controls. */
export function BlurBackground({ style }: BlurBackgroundProps) {
  const backgroundColor = useTheme().colors.background.secondary;
  return <View style={[style, StyleSheet.absoluteFill, { backgroundColor }]} />;
}
