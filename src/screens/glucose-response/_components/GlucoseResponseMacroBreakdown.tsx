/*
 * Adds up the nutrients of the zone's food logs and lists them by event. The total and the rows
 * both go through macrosOf, the total with all logs at once and each row with the log of one
 * entry. The zone's entries decide which rows there are and in what order, while the logs supply
 * the amounts.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { MacrosTable } from '@/components/food/MacrosTable';
import { getFoodItemsForEntryId } from '@/components/zones/getFoodItemsForEntryId';
import { GlucoseResponseCard } from '@/components/zones/GlucoseResponseCard';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

interface GlucoseResponseMacroBreakdownProps {
  zone: UiZone;
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[];
}

/**
 * Puts the items of all logs into one list and sums it: logs with two and three items give a sum
 * over five. A null log adds nothing, which lets a row pass on a lookup that found no log.
 */
const macrosOf = (foodLogs: readonly (FoodLogWithFoodItems | null)[]) =>
  getTotalMacros(foodLogs.flatMap((log) => log?.items.map(({ macros }) => macros) ?? []));

/** What was eaten in the zone: the nutrients in total and by meal. */
export function GlucoseResponseMacroBreakdown({
  zone,
  foodLogsWithFoodItems: foodLogs,
}: GlucoseResponseMacroBreakdownProps) {
  const styles = createStyles(useTheme());
  // A sum that lacks a meal would pass for the whole.
  const totals = useMemo(
    () => (foodLogs.some(({ areItemsMissing }) => areItemsMissing) ? undefined : macrosOf(foodLogs)),
    [foodLogs],
  );
  // With three logs of which one lacks its items, totals is undefined and the summary gets no
  // figures at all. The table below still lists its rows.
  return (
    <View style={styles.block}>
      <GlucoseResponseCard cardId="glucoseResponse.macroBreakdown" title="Macronutrient breakdown">
        <MacrosSummary macros={totals} style={styles.summary} type="minimal-extended-colorful" />
        <FootnoteStrong accessibilityRole="header" color="primary" style={styles.events}>
          Events
        </FootnoteStrong>
        <GlucoseResponseMacrosTable foodLogsWithFoodItems={foodLogs} zone={zone} />
      </GlucoseResponseCard>
    </View>
  );
}

function GlucoseResponseMacrosTable({
  zone: { entries },
  foodLogsWithFoodItems: foodLogs,
}: GlucoseResponseMacroBreakdownProps) {
  // The map is keyed by the entry's id, so two meals of the same name stay apart, and it keeps the
  // order of the entries. Entries of other types get no row. An empty title falls through to the
  // note, and without a note the name is empty.
  const rows = useMemo(
    () =>
      new Map(
        entries
          .filter(({ type }) => isAnyFoodLogType(type))
          .map(({ id, note, title }) => [
            id,
            { name: title || note || '', macros: macrosOf([getFoodItemsForEntryId(id, foodLogs)]) },
          ]),
      ),
    [entries, foodLogs],
  );
  return <MacrosTable items={rows} />;
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  block: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
  summary: { marginTop: spacing.sm },
  events: { marginBottom: spacing.s, marginTop: spacing.l },
}));
