import { FoodItemSourceType } from '@/data/gql/enums';
import type { ItemList } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

const PLACE = 'custom-foods';
const { getState } = useLoggingWithMacrosState;

/** What the member can do with a food of their own in its list. */
export interface OwnFoodActions {
  edit: (id: string) => void;
  /** The copy opens, to be added to that list. */
  duplicate: (list: ItemList, id: string) => void;
  delete: (id: string) => void;
  /** Asks first. */
  confirmDelete: (id: string, onCancel: () => void) => void;
  /** How analytics name the row and its plus button. */
  navSource: string;
  feature: string;
}

export const customFoodActions: OwnFoodActions = {
  edit: (id) => getState().goToEditCustomFoodItem(id),
  duplicate: (list, id) => void getState().duplicateCustomFoodItem(list, id, FoodItemSourceType.MyFoods),
  delete: (id) => void getState().deleteCustomFoodItem(id, PLACE),
  confirmDelete: (id, onCancel) => getState().showDeleteUserFoodItemConfirmationAlert(id, PLACE, onCancel),
  navSource: 'myFoodsCustomFoodItem',
  feature: 'custom-item-list-item-plus-button',
};

export const recipeActions: OwnFoodActions = {
  edit: (id) => getState().goToEditUserRecipe(id),
  duplicate: (list, id) => void getState().duplicateUserRecipe(list, id, FoodItemSourceType.MyFoods),
  delete: (id) => void getState().deleteUserRecipe(id, PLACE),
  confirmDelete: (id, onCancel) => getState().showDeleteRecipeConfirmationAlert(id, PLACE, onCancel),
  navSource: 'myFoodsCustomRecipe',
  feature: 'user-recipe-list-item-plus-button',
};
