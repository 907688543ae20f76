/*
 * Draws a placeholder laid out like a meal card: photo and two titles, four nutrients, three food
 * rows. It takes no props and holds no state. The delays rise from the heading down to the last
 * row, so the blocks start one after another.
 */
import { View } from 'react-native';

import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

const LINE_RADIUS = 4;
/**
 * One block is drawn for each delay. The values are also the React keys, so they must differ from
 * each other.
 */
const MACRO_DELAYS = [100, 120, 140, 160];
/**
 * Offsets added to a base for each row: 180, 220 and 260 for the name, 200, 240 and 280 for the
 * short block beside it. They serve as keys too.
 */
const ITEM_DELAYS = [0, 40, 80];

/** Stands in for a meal. */
export function SkeletonCard() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // On the light theme's card that ground could not be seen.
  const ground = { backgroundColor: theme.dark ? theme.colors.background.glass : undefined };
  // Shared by the text lines. The photo block takes only the ground, since it has a radius of its
  // own.
  const line = { ...ground, radius: LINE_RADIUS };
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <Skeleton {...ground} delay={50} height={60} radius={theme.borderRadii.md} width={60} />
        <View style={styles.titles}>
          <Skeleton {...line} delay={50} height={18} width={140} />
          <Skeleton {...line} delay={50} height={14} width={70} />
        </View>
      </View>
      <View style={styles.macros}>
        {MACRO_DELAYS.map((delay) => (
          <Skeleton {...line} delay={delay} height={14} key={delay} width={50} />
        ))}
      </View>
      <View style={styles.items}>
        {ITEM_DELAYS.map((delay) => (
          <View key={delay} style={styles.item}>
            <Skeleton {...line} delay={180 + delay} height={16} width="70%" />
            <Skeleton {...line} delay={200 + delay} height={14} width={60} />
          </View>
        ))}
      </View>
    </Card>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { marginHorizontal: spacing.sm, padding: spacing.m },
  header: { flexDirection: 'row', gap: spacing.sm },
  titles: { gap: spacing.s, justifyContent: 'center' },
  macros: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: spacing.sm,
    marginTop: spacing.m,
  },
  items: { gap: spacing.m },
  item: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
}));
