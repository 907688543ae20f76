/*
 * Finds biomarkers whose in-range status flipped since the previous measurement and lists them in
 * a card. The results are first cut down to the newest per biomarker type, then compared with the
 * previous results, and the flipped ones are split by direction. The card disappears when nothing
 * flipped.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { type PreviousResults, usePreviousResults } from '@/data/labs/usePreviousResults';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

/** The names of the biomarkers that have crossed an end of their range since they were measured before. */
export function findLabChanges(results: readonly EnrichedBiomarkerResult[], previous: PreviousResults) {
  // Keyed by biomarker type, since the results can span several visits and an older one must not
  // be reported as the current state.
  const newest = new Map<string, EnrichedBiomarkerResult>();
  for (const result of results) {
    // At equal timestamps the result that comes first in the list stays.
    const known = newest.get(result.type);
    if (!known || known.timestamp < result.timestamp) newest.set(result.type, result);
  }
  // Keeps a result when its status is the exact opposite of the previous one. A result without a
  // status is skipped. One with no previous result, or whose previous status is undefined, fails
  // the strict comparison and is left out too.
  const changed = [...newest.values()].filter(
    ({ id, isInRange }) => isInRange !== undefined && previous.get(id)?.isInRange === !isInRange,
  );
  // All results here have flipped, so the present status alone tells the direction: true means it
  // was out before, false means it was in.
  const namesOf = (wanted: boolean) =>
    changed.filter(({ isInRange }) => isInRange === wanted).map(({ displayName }) => displayName);
  return { backInRange: namesOf(true), newlyOut: namesOf(false) };
}

/** What has changed since the visit before. */
export function LabChanges({ results }: { results: readonly EnrichedBiomarkerResult[] }) {
  const styles = createStyles(useTheme());
  const previous = usePreviousResults();
  const { backInRange, newlyOut } = useMemo(() => findLabChanges(results, previous), [results, previous]);
  // Both lists empty means no card, so the heading never stands alone.
  if (backInRange.length + newlyOut.length === 0) return null;
  return (
    <RaisedCard style={styles.card}>
      <TideraText accessibilityRole="header" fontWeight="600">
        Since your previous test
      </TideraText>
      <Change names={backInRange} status="inRange" />
      <Change names={newlyOut} status="outOfRange" />
    </RaisedCard>
  );
}

/**
 * One direction of change as a row with icon, count and names.
 */
function Change({ names, status }: { names: readonly string[]; status: 'inRange' | 'outOfRange' }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Lets the card pass both lists without checking them, so a change in one direction gives a
  // single row.
  if (names.length === 0) return null;
  // The status doubles as the key into the theme's lab colors, and the icon and the count share
  // the result.
  const { textStrong: color } = getLabStatusColors(theme)[status];
  const isBack = status === 'inRange';
  return (
    <View style={styles.change}>
      <TideraIcon name={isBack ? 'check-circle' : 'error'} size={20} style={{ color }} />
      <View style={styles.text}>
        <TideraText color={color} fontSize={14} fontWeight="600">
          {names.length} {isBack ? 'back in range' : 'newly out of range'}
        </TideraText>
        <TideraText color="secondary" fontSize={14}>
          {names.join(', ')}
        </TideraText>
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.sm, padding: spacing.m },
  change: { flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
}));
