/*
 * Shows the food list item, its icon, the scan button and the search input in typical variants.
 * One made-up yogurt supplies the props of the list items, and each variant overrides what it
 * wants to show.
 */
import { NutrientsProvider } from '@/data/gql/enums';
import { Sample } from '@/design-system/gallery/Sample';

import { BottomAnchoredSearchInput } from './BottomAnchoredSearchInput';
import { FoodItemIcon } from './FoodItemIcon';
import { FoodItemListItem } from './FoodItemListItem';
import { ScanNutritionFactsButton } from './ScanNutritionFactsButton';

/**
 * Stands in for handlers that must exist for a button to be given, but have nothing to do here.
 */
const nothing = () => {};
/**
 * Spread before the other props, so a name, macros or serving written after it wins. The long name
 * shows how a row deals with little room.
 */
const YOGURT = {
  name: 'Greek yogurt with honey and walnuts',
  macros: { calories: 250, protein: 12, fat: 9, carbs: 30, saturatedFat: 3, fiber: 4 },
  provider: NutrientsProvider.UserFoodItems,
  serving: { quantity: 1, unit: 'cup', massGrams: 240 },
  onPress: nothing,
};

/**
 * The apple leaves out protein, fat and saturated fat on purpose and names the food database as
 * its provider, to show unknown amounts.
 */
export const FoodItemsGallery = () => (
  <>
    <Sample name="FoodItemListItem">
      <FoodItemListItem {...YOGURT} onPressPlusButton={nothing} />
      <FoodItemListItem
        {...YOGURT}
        addIconName="swap-horizontal-circle"
        name="Skyr"
        onPressPlusButton={nothing}
      />
      <FoodItemListItem {...YOGURT} name="On Android, in a meal" onPressDeleteButton={nothing} />
    </Sample>
    <Sample name="FoodItemListItem, what the food database does not know">
      <FoodItemListItem
        {...YOGURT}
        macros={{ calories: 52, carbs: 14, fiber: 2 }}
        name="Apple"
        provider={NutrientsProvider.Nutritionix}
        serving={{ quantity: 100, unit: 'Grams', massGrams: 100 }}
      />
    </Sample>
    <Sample name="FoodItemIcon" row>
      <FoodItemIcon />
      <FoodItemIcon style={{ borderRadius: 4, height: 17, width: 17 }} />
    </Sample>
    <Sample name="ScanNutritionFactsButton">
      <ScanNutritionFactsButton onPress={nothing} />
    </Sample>
    <Sample name="BottomAnchoredSearchInput">
      <BottomAnchoredSearchInput onChangeText={nothing} placeholder="Search for food" />
    </Sample>
  </>
);
