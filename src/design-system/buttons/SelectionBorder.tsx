import { StyleSheet, View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

/** The frame over a selected button or card, drawn as its last child. */
export function SelectionBorder({ borderRadius }: { borderRadius: number }) {
  const borderColor = useTheme().colors.text.interactive + HexOpacity.percent70;
  return (
    <View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { borderColor, borderRadius, borderWidth: 1.5 }]}
    />
  );
}
