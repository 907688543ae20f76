/*
 * Shows the average macros of a period on a card that opens the nutrition screen. The card and its
 * macro tiles share one press handler, so both lead to the same place. Until the macros are known,
 * empty totals stand in for them with the values hidden, which keeps the layout in place.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { memo, useMemo } from 'react';

import { NutritionOverview } from '@/components/food/NutritionOverview';
import { DURATION_VALUES_TO_DAYS, type TrendsDuration } from '@/data/trends/trendsDuration';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';

import { useMyDataNavigation } from '../_data/useMyDataNavigation';
import { MyDataCard } from './MyDataCard';

interface NutritionSummaryProps {
  /** Null until they are known. */
  macros: Macros | null;
  /**
   * Only words the label; the macros arrive already averaged.
   */
  duration: TrendsDuration;
}

/**
 * Made once for the module, so each render without macros reuses the same object.
 */
const NOTHING_YET = getTotalMacros([]);

/** What the member eats on an average day of the period. */
export const NutritionSummary = memo(function NutritionSummary({ macros, duration }: NutritionSummaryProps) {
  const styles = createStyles(useTheme());
  const { onSeeNutrition } = useMyDataNavigation();
  // Keeps the same object until the macros change. The timestamp is midnight, local time, of the
  // day on which it was made: 14:30 becomes 00:00 of that day.
  const overview = useMemo(
    () => ({ macros: macros ?? NOTHING_YET, timestamp: startOfDay(Date.now()).getTime() }),
    [macros],
  );
  // Only null hides the values. Macros that are all zero are still an object, so they are shown as
  // zeros.
  return (
    <MyDataCard
      accessibilityLabel="My Nutrition"
      cardId="nutritionSummaryCard"
      holdsControls
      onPress={onSeeNutrition}
      style={styles.card}>
      <ControlFace style={styles.topRow}>
        <Callout color="secondary">{`${DURATION_VALUES_TO_DAYS[duration]}-day average`}</Callout>
        <ChevronIcon color="tertiary" size={20} />
      </ControlFace>
      <NutritionOverview
        hideValues={!macros}
        mode="large-macros-only"
        onPressTopMacroTile={onSeeNutrition}
        overview={overview}
      />
    </MyDataCard>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.s, padding: spacing.sm },
  topRow: { flexDirection: 'row', justifyContent: 'space-between', paddingLeft: spacing.xs },
}));
