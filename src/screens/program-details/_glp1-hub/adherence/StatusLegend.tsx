/*
 * Lists the dots with their meaning below the streak rows, or renders nothing once the member can
 * do without it. It works from the same rows as the tracks, so it explains empty slots only when a
 * track on screen contains one.
 */
import { View } from 'react-native';

import type { GLP1AdherenceBehavior } from '@/data/glp1/GLP1AdherenceSummary';
import {
  type GLP1OccurrenceSlot,
  type GLP1OccurrenceStatus,
  hasGLP1TrackedOccurrences,
} from '@/data/glp1/glp1OccurrenceTrack';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';

import { OccurrenceDot } from './OccurrenceDot';

/**
 * A behavior with the slots built from it. The card content creates these pairs, and the legend
 * needs both halves.
 */
export interface AdherenceRow {
  behavior: GLP1AdherenceBehavior;
  slots: GLP1OccurrenceSlot[];
}

const ITEMS: readonly { status: GLP1OccurrenceStatus; label: string }[] = [
  { status: 'completed', label: 'Done' },
  { status: 'missed', label: 'Missed' },
  { status: 'due', label: 'Due today' },
  { status: 'upcoming', label: 'Upcoming' },
];
/**
 * Kept apart from the fixed items because it is added last, and only when needed.
 */
const EMPTY_ITEM = { status: 'empty', label: 'Before you started' } as const;

/** Explains the dots of the tracks to who has not seen many of them. */
export function StatusLegend({ rows }: { rows: readonly AdherenceRow[] }) {
  const styles = createStyles(useTheme());
  // The first two conditions are those under which StreakRow draws a track. If they drift apart,
  // the legend may explain dots that are not shown.
  const hasEmptySlots = rows.some(
    ({ behavior, slots }) =>
      behavior.isAvailable &&
      hasGLP1TrackedOccurrences(slots) &&
      slots.some(({ status }) => status === 'empty'),
  );
  const hasCompleted = rows.some(({ behavior }) => behavior.completedCount > 0);
  // One completed entry in any row is enough to hide the legend, unless an empty slot is still on
  // screen.
  if (hasCompleted && !hasEmptySlots) return null;
  return (
    <View style={styles.legend}>
      {[...ITEMS, ...(hasEmptySlots ? [EMPTY_ITEM] : [])].map(({ status, label }) => (
        <View key={status} style={styles.item}>
          <OccurrenceDot size={14} status={status} />
          <Caption2 color="tertiary">{label}</Caption2>
        </View>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  legend: { columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.xs },
  item: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
