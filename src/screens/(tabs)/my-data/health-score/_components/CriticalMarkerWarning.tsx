/*
 * Draws a fixed warning strip and decides nothing itself; HealthAreaSection renders it when an
 * area has a critical outlier.
 */
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

export function CriticalMarkerWarning() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.strip}>
      <TideraText color="negative" fontSize={12}>
        ⚠️ Critical marker detected
      </TideraText>
    </View>
  );
}

/**
 * The horizontal margin equals the padding of the header in HealthAreaSection, whose card sets no
 * padding itself, so the strip lines up with the content above it. Change both together.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors, dark, spacing }) => ({
    strip: {
      backgroundColor: dark
        ? dangerouslyUsePaletteColors.orange[600] + HexOpacity.percent12
        : colors.background.negative,
      borderRadius: borderRadii.md,
      marginBottom: spacing.sm,
      marginHorizontal: spacing.m,
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.xs,
    },
  }),
);
