/*
 * Holds the place of the progress card while its data is absent. The heading is the real one, and
 * grey blocks stand in the same three rows as the loaded card: icon and counts, bar, flex days and
 * state.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

import { createProgramCardStyles } from './createProgramCardStyles';

export function ProgramProgressSectionSkeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The block sizes follow the loaded card, so little moves when it appears: 24 by 24 with a
  // radius of 12 makes a circle for the icon, and the bar is 12 high. A change to that layout
  // needs the same change here.
  return (
    <View style={[styles.section, style]}>
      <Title3 accessibilityRole="header">Overall Progress</Title3>
      <Card defaultPadding style={[createProgramCardStyles(theme).card, styles.card]}>
        <View style={styles.row}>
          <Skeleton height={24} radius={12} width={24} />
          <Skeleton height={20} radius={4} width={120} />
          <View style={styles.fill} />
          <Skeleton height={16} radius={4} width={80} />
        </View>
        <Skeleton height={12} radius={4} />
        <View style={styles.row}>
          <Skeleton height={18} radius={4} width={80} />
          <View style={styles.fill} />
          <Skeleton height={18} radius={4} width={100} />
        </View>
      </Card>
    </View>
  );
}

/**
 * An empty view with the fill style pushes the last block of a row to the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  card: { gap: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  fill: { flex: 1 },
}));
