/*
 * Draws three placeholder cards shaped like the real habit cards while their data is awaited. Each
 * card consists of four blocks whose delays grow from block to block and from card to card, so the
 * animation runs down the list as a wave.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Card } from '@/design-system/cards/Card';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Equals three block steps, so a card's first block starts together with the last block of the
 * card above.
 */
const CARD_DELAY_MS = 150;
const BLOCK_DELAY_MS = 50;

function SkeletonCard({ index }: { index: number }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { lightCardShadow, lightCardSurface } = createTodayCardStyles(theme);
  // The place counts blocks within the card from 0. For the last block of the third card the delay
  // is 2 * 150 + 3 * 50 = 450 ms.
  const block = (place: number, width: number | '100%', height: number) => (
    <Skeleton
      delay={index * CARD_DELAY_MS + place * BLOCK_DELAY_MS}
      height={height}
      radius={theme.borderRadii.s}
      width={width}
    />
  );
  return (
    <Card
      defaultMargin
      glass={theme.dark}
      glassBorder={theme.dark}
      style={[styles.card, lightCardShadow, lightCardSurface]}>
      <View style={styles.row}>
        {block(0, 80, 16)}
        {block(1, 60, 14)}
      </View>
      <View style={[styles.row, styles.content]}>
        {block(2, 100, 28)}
        <View style={styles.chart}>{block(3, '100%', 40)}</View>
      </View>
    </Card>
  );
}

/** Holds the place of a day's habit cards. */
export const DashboardHabitCardsSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-busy style={style}>
    {[0, 1, 2].map((index) => (
      <SkeletonCard index={index} key={index} />
    ))}
  </View>
);

/**
 * Paddings, margins and the chart's 25% width match those of the real card, so the content doesn't
 * shift when it replaces the placeholder. A change there needs the same change here.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { paddingLeft: spacing.l, paddingRight: spacing.s, paddingVertical: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  content: { marginRight: spacing.m, marginTop: spacing.s },
  chart: { width: '25%' },
}));
