import type { LoggingWithMacrosData } from './LoggingWithMacrosState';

/** The item of the meal that the open details show, or that will make way for theirs. */
export const getItemInMeal = ({
  focusedLogFoodItem: focused,
  focusedLogFoodItemReplacesItemId: replacedId,
  logFoodItems,
}: LoggingWithMacrosData) =>
  focused ? logFoodItems.find(({ id }) => id === (replacedId ?? focused.id)) : undefined;
