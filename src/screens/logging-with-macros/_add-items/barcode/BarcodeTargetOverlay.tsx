import { StyleSheet, View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

const HEIGHT = 200;
const MARGIN = 30;
const RADIUS = 24;
/** Reaches beyond the edges of every screen. */
const SHADE = 1200;

/** Dims the picture around the window in which the barcode should be. */
export function BarcodeTargetOverlay() {
  const styles = createStyles(useTheme());
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.picture]}>
      <View style={styles.window} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  picture: { justifyContent: 'center', overflow: 'hidden' },
  // The shade is the window's own border, which gives it round corners.
  window: {
    borderColor: colors.black + HexOpacity.percent40,
    borderRadius: RADIUS + SHADE,
    borderWidth: SHADE,
    height: HEIGHT + 2 * SHADE,
    marginHorizontal: MARGIN - SHADE,
    marginVertical: -SHADE,
  },
}));
