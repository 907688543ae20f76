/*
 * Fits the shared list of foods for a swap in the meal. A press on a row opens the details of the
 * alternative first, while the plus button adds it at once. Both ways close the sheet before they
 * go on and pass along the id of the food to be replaced.
 */
import { createClientId } from '@/data/foodItems/createClientId';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { ExploredFoodsList, type ExploredFoodsProps } from './ExploredFoodsList';

/** Foods that can take another one's place in the meal. */
export function AlternativesList({ logFoodItemId, closeModal, reload, ...list }: ExploredFoodsProps) {
  const addFoodItem = useLoggingWithMacrosState((state) => state.addFoodItem);
  const openFoodItemDetails = useLoggingWithMacrosState((state) => state.openFoodItemDetails);
  const replacing = { replacesItemId: logFoodItemId };
  return (
    <ExploredFoodsList
      {...list}
      addIconName="change-circle"
      heading="Possible visually-similar alternatives for:"
      loadingMessage="Using ✨ AI to determine possible alternatives..."
      onPress={(item) => {
        closeModal();
        // A copy with an id of its own, so the result in the list stays unchanged and the AI swap
        // is recorded as the source.
        const alternative = { ...item, id: createClientId(), source: FoodItemSourceType.AiSwap };
        void openFoodItemDetails('logFoodItems', alternative, 'alternativeFoodItemSelection', replacing);
      }}
      onPressPlusButton={(item) => {
        closeModal();
        void addFoodItem('logFoodItems', item, 'context-menu-ai-possible-alternative-plus-button', replacing);
      }}
      onReload={() => {
        reload();
        // The event is sent for a reload by hand, not for the first load.
        posthogCaptureMacroTrackingEvent('Item Swap Alternatives List Reloaded');
      }}
    />
  );
}
