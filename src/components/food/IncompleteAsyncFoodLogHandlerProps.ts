import type { StyleProp, ViewStyle } from 'react-native';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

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
