/*
 * Shows one meal as a card inside its long-press menu: a notice for unfinished logs, the heading,
 * the summed nutrients and a row for each food. Presses on the card and on a row meet in one
 * function, which either opens the logging screen or says that the analysis is still running. Its
 * boolean result tells the caller whether the screen was opened.
 */
import { Fragment, memo } from 'react';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { FoodItemListItem } from '@/components/food/FoodItemListItem';
import { IncompleteAsyncFoodLogHandler } from '@/components/food/IncompleteAsyncFoodLogHandler';
import { MacrosSummary } from '@/components/food/MacrosSummary';
import { readFoodItemMetadata } from '@/data/foodItems/foodItemMetadata';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';
import type { BackendFoodItem, FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';
import { alert } from '@/platform/alert';

import { FoodLogHeading } from './FoodLogHeading';

/** Opens the meal where it is edited, which has to wait for its analysis. */
function useOpenMeal(log: FoodLogWithFoodItems) {
  const navigateToLogging = useNavigateToLogging();
  return (focusedFoodItemId: string | null): boolean => {
    // The state is checked at the press and not by disabling the card, so the user gets a reason
    // instead of a dead control.
    if (log.entry.machineState === HealthLogMachineState.Analyzing) {
      alert(
        'Analyzing',
        'You must wait for the log to be analyzed before reviewing. Please try again later.',
      );
      // Tells the caller that nothing was opened, so that a row press is not counted.
      return false;
    }
    // The whole log goes along as existing data. A null focusedFoodItemId opens the meal without
    // singling out a food.
    navigateToLogging({
      type: HealthLogType.FoodWithMacros,
      source: 'daily_macros',
      existingData: { logWithMacros: log, focusedFoodItemId },
    });
    return true;
  };
}

/** A meal of the day with its nutrients and all its items. */
export const FoodLogWithItemsCard = memo(function FoodLogWithItemsCard({
  log,
}: {
  log: FoodLogWithFoodItems;
}) {
  const styles = createStyles(useTheme());
  const openMeal = useOpenMeal(log);
  // The totals need both an ended analysis and items that are not missing, as a sum over an
  // incomplete list would mislead. The rows depend on neither: whatever items there are get drawn,
  // with a mass of 0 and a quantity of 1 where those are unset.
  const { areItemsMissing, entry, items } = log;

  const pressItem = ({ foodItemId }: BackendFoodItem) => {
    // Captured after the attempt and only if the meal opened.
    if (openMeal(foodItemId)) posthogCaptureMacroTrackingEvent('FoodLogCard Pressed - Food Item Pressed');
  };
  return (
    <LogContextMenuPressable entry={entry} foodLogWithFoodItems={log}>
      <PressableCard
        cardId="FoodLogWithItemsCard"
        holdsControls
        onPress={() => {
          // Captured before the attempt, so a press on the card counts during the analysis too,
          // unlike a press on a row.
          posthogCaptureMacroTrackingEvent('FoodLogCard - Log Area Pressed');
          openMeal(null);
        }}
        style={styles.card}>
        <IncompleteAsyncFoodLogHandler
          addDefaultPadding
          completeFoodItemDetailsContextIsVisible
          foodLogWithFoodItems={log}
        />
        <FoodLogHeading log={log} />
        {entry.machineState !== HealthLogMachineState.Analyzing && !areItemsMissing && (
          <MacrosSummary
            macros={getTotalMacros(items.map(({ macros }) => macros))}
            style={styles.macros}
            type="minimal-extended"
          />
        )}
        {items.map((item, index) => (
          <Fragment key={item.foodItemId}>
            {index > 0 && <ListItemSeparator style={styles.separator} />}
            <FoodItemListItem
              iconUrl={readFoodItemMetadata(item.metadata)?.iconUrl}
              macros={item.macros ?? {}}
              name={item.name}
              onPress={() => pressItem(item)}
              provider={item.provider}
              serving={{ massGrams: item.massGrams ?? 0, quantity: item.quantity ?? 1, unit: item.unit }}
              style={styles.item}
            />
          </Fragment>
        ))}
      </PressableCard>
    </LogContextMenuPressable>
  );
});

/**
 * The rows are transparent to let the card's ground show through. Separators start at the same
 * inset as the row's content.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  card: { marginHorizontal: spacing.sm },
  macros: { marginBottom: spacing.s, marginHorizontal: spacing.s, marginTop: spacing.m },
  item: { backgroundColor: colors.transparent, paddingLeft: spacing.m },
  separator: { marginLeft: spacing.m },
}));
