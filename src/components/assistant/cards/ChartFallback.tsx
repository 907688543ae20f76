import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Subhead } from '@/design-system/typography/Subhead';

/** In the place of a chart that a reply should have had. */
export function ChartFallback({ title }: { title: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.box}>
      <Subhead fontSize={14} fontWeight="600">
        {title}
      </Subhead>
      <Caption1 color="secondary">Chart unavailable</Caption1>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  box: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    gap: spacing.xs,
    padding: spacing.m,
  },
}));
