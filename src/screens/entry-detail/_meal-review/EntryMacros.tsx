/*
 * Adds up the macros of a list of foods and hands the sum to the summary, under a heading that can
 * be left out. Foods that are not there yet stay apart from an empty list: the first gives no sum
 * at all, the second the sum of nothing.
 */
import { type ComponentProps, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import type { BackendFoodItem } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

interface EntryMacrosProps {
  /** Missing while they load. */
  foodItems?: readonly BackendFoodItem[];
  hideHeader?: boolean;
  /**
   * Applied after the frame's own style, so a caller can replace the bottom margin.
   */
  style?: StyleProp<ViewStyle>;
  type?: ComponentProps<typeof MacrosSummary>['type'];
}

/** The nutrients of all that was eaten. */
export function EntryMacros({ foodItems, hideHeader = false, style, type = 'tiled' }: EntryMacrosProps) {
  const styles = createStyles(useTheme());
  // The sum is made anew only when the array itself is another one, so foods must not be changed
  // in place.
  const macros = useMemo(
    () => foodItems && getTotalMacros(foodItems.map((item) => item.macros)),
    [foodItems],
  );
  return (
    <View style={[styles.frame, style]}>
      {!hideHeader && (
        <Headline allowFontScaling={false} style={styles.header}>
          Macronutrients
        </Headline>
      )}
      <MacrosSummary macros={macros} type={type} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  frame: { marginBottom: spacing.l },
  header: { marginBottom: spacing.m },
}));
