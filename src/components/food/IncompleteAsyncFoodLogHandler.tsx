import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import { AnalyzingLog } from './AnalyzingLog';
import { UnreviewedLogHandler } from './UnreviewedLogHandler';

export interface IncompleteAsyncFoodLogHandlerProps {
  foodLogWithFoodItems: FoodLogWithFoodItems;
  /** The strip stands where all that the meal contains can be seen. */
  completeFoodItemDetailsContextIsVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  addDefaultPadding?: boolean;
  /** The strip is narrow, as in a card in a row. */
  isWidthConstrained?: boolean;
  showInfoIcon?: boolean;
}

/** What has become of a meal that AI analyses after it was saved. Nothing once the member has approved it. */
export const IncompleteAsyncFoodLogHandler = memo(function IncompleteAsyncFoodLogHandler(
  props: IncompleteAsyncFoodLogHandlerProps,
) {
  switch (props.foodLogWithFoodItems.entry.machineState) {
    case HealthLogMachineState.Analyzing:
      return <AnalyzingLog {...props} />;
    case HealthLogMachineState.Unreviewed:
      return <UnreviewedLogHandler {...props} />;
    default:
      return null;
  }
});
