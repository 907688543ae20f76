import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import type { UserRecipe } from '@/data/foodItems/userFoods';
import type { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import type { NewRecipeInput, NewUserFoodItemInput, UpdateFoodLogInput } from '@/data/gql/graphql';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import type { NewMeal } from '@/data/logs/createMeal';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { LogInputMode } from '@/navigation/core/logInputModes';
import type { LogSource } from '@/navigation/core/LogSource';

import type { ExistingLogData } from './ExistingLogData';
import type {
  CameraSource,
  CustomTabMode,
  ItemList,
  LoggingWithMacrosFormState,
  MealItem,
} from './LoggingWithMacrosState';

export interface MealActions {
  /** Without a time it is a meal of this moment. */
  startNewLog: (timestamp?: number) => void;
  setExistingData: (existing: ExistingLogData) => void;
  /** Adds the foods of a past meal; to this meal also its title and photo. */
  copyPastLog: (list: ItemList, log: FoodLogWithFoodItems) => Promise<void>;
  setLoggingSource: (source: LogSource) => void;
  goToReview: () => void;
  goToAddItems: () => void;
  setSelectedAddItemsMode: (mode: LogInputMode) => void;
  updateLogTitle: (title: string, options?: { isManualEdit?: boolean }) => void;
  updateLogTimestamp: (change: { timestamp: number; changedViaTimePicker: boolean }) => void;
  setSelectedLogImage: (image: LogImageInfo) => void;
  removeLogImage: () => void;
  showCamera: (source: CameraSource) => void;
  hideCamera: () => void;
  showLogTimePicker: () => void;
  hideLogTimePicker: () => void;
  showOnboardingVideo: (mode: LogInputMode, options?: { customFoodsMode?: CustomTabMode }) => void;
  hideOnboardingVideo: () => void;
  /** Forgets the meal, after `delay` milliseconds if there is one. A meal that starts meanwhile stays. */
  reset: (options?: { delay?: number }) => void;
}

interface Replacement {
  /** The item of the meal that makes way. */
  replacesItemId?: string | null;
}

/** They work on the foods of the meal, or on the ingredients of the recipe whose form is open. */
export interface ItemActions {
  /** `feature` names the control that added the item, for analytics. */
  addFoodItem: (
    list: ItemList,
    item: FoodItemResult,
    feature: string,
    options?: Replacement,
  ) => Promise<void>;
  /** Always to the meal. */
  addMultipleFoodItems: (
    items: readonly FoodItemResult[],
    feature: string,
    options?: Replacement,
  ) => Promise<void>;
  /** Until every food that was added has been looked up. */
  waitForAddedItems: () => Promise<void>;
  /** Asks once more for the foods that the opened meal has on the backend. */
  readMissingItems: () => Promise<void>;
  editFoodItem: (list: ItemList, item: MealItem) => void;
  removeFoodItem: (list: ItemList, id: string) => void;
  duplicateFoodItem: (list: ItemList, id: string) => void;
  /** `navSource` names where they were opened from, for analytics. */
  openFoodItemDetails: (
    list: ItemList,
    itemOrId: FoodItemResult | string,
    navSource: string,
    options?: Replacement,
  ) => Promise<void>;
  closeFoodItemDetails: (list: ItemList) => void;
}

/** What the hooks `useCreateFoodLogWithMacros` and its like give. */
interface Mutation<Input> {
  mutateAsync: (input: Input) => Promise<unknown>;
}

/** Each fails when the meal was not saved. */
export interface SavingActions {
  createLog: (userId: string, mutation: Mutation<NewMeal>) => Promise<void>;
  saveUpdatedLog: (
    userId: string,
    mutation: Mutation<{ updatedLogInput: UpdateFoodLogInput; previousLogTimestamp: number }>,
  ) => Promise<void>;
  deleteLog: (mutation: Mutation<{ logId: string; logTimestamp: number }>) => Promise<void>;
}

export interface BarcodeActions {
  setDetectedBarcode: (list: ItemList, barcode: string) => Promise<void>;
  clearDetectedBarcode: () => void;
  goToCreateCustomFoodForBarcode: (barcode: string) => void;
}

export interface SearchActions extends BarcodeActions {
  updateSearchQuery: (text: string) => void;
  performManualSearchForQuery: (query: string) => void;
  clearManualSearchResults: () => void;
}

/** A text field that keeps its own text. */
interface TextFieldHandle {
  blur: () => void;
  clear: () => void;
}

export interface AiActions {
  goToMealDescribe: (entry?: UiEntry, list?: ItemList) => void;
  setAiDescribeMealDescription: (text: string, list?: ItemList) => void;
  setProgrammaticAiDescribeMealDescriptionChangeWasSynced: () => void;
  submitAiDescribeAnalysis: (
    list: ItemList,
    provider: NutrientsProvider,
    textField?: TextFieldHandle | null,
    isRecipePaste?: boolean,
  ) => Promise<void>;
  addItemsFromMealDescriptionUsingAi: (
    list: ItemList,
    description: string,
    provider: NutrientsProvider,
    applyToken: number,
    isRecipePaste?: boolean,
  ) => Promise<void>;
  setAiImageDetectSelectedImage: (image: LogImageInfo | null) => void;
  submitAiImageDetectAnalysis: (provider: NutrientsProvider) => Promise<void>;
  addItemsFromImageUsingAi: (request: {
    imageInfo: LogImageInfo;
    provider: NutrientsProvider;
    applyToken: number;
  }) => Promise<void>;
}

interface UserFoodLoads {
  /** `haveChanged` after a write: what is known is not true any more. */
  loadUserFoodItems: (options?: { haveChanged?: boolean }) => Promise<void>;
  loadUserRecipes: (options?: { haveChanged?: boolean }) => Promise<void>;
  updateSelectedCustomTabMode: (mode: CustomTabMode) => void;
}

export interface UserFoodFormActions {
  showCustomFoodItemForm: (options?: {
    mode?: 'create' | 'edit';
    data?: LoggingWithMacrosFormState['customFoodsFormData'];
  }) => void;
  hideCustomFoodItemForm: () => void;
  goToEditCustomFoodItem: (userFoodItemId: string) => void;
  /** Opens the form with the values of a food from an outside source, to save it as the member's own. */
  createCustomFoodItemFromProviderFoodItem: (item: FoodItemResult) => void;
  showRecipeForm: (options?: { mode?: 'create' | 'edit'; data?: UserRecipe }) => void;
  hideRecipeForm: () => void;
  goToEditUserRecipe: (recipeId: string) => void;
  goToAddRecipeIngredients: () => void;
  closeRecipeIngredientSelectionOverlay: () => void;
  setSelectedRecipeIngredientAddItemsMode: (mode: LogInputMode) => void;
  addItemToRecipe: (item: MealItem) => void;
  removeItemFromRecipe: (id: string) => void;
}

type CreateUserFood<Input> = (
  list: ItemList,
  input: Input,
  source: FoodItemSourceType,
  /** Names what it is made from, and stays the same when the member tries again. */
  draft: string,
) => Promise<void>;
type CopyUserFood = (list: ItemList, id: string, source: FoodItemSourceType) => Promise<void>;

/** Each opens what it has made, to be added to the list. */
export interface NewUserFoods {
  createCustomFoodItem: CreateUserFood<NewUserFoodItemInput>;
  createUserRecipe: CreateUserFood<NewRecipeInput>;
  duplicateCustomFoodItem: CopyUserFood;
  duplicateUserRecipe: CopyUserFood;
}

/** "food-item-details", or the list from which a food is deleted. */
type DeletePlace = string;
type ConfirmDelete = (id: string, place: DeletePlace, onCancel?: () => void) => void;

export interface UserFoodDeletions {
  deleteCustomFoodItem: (userFoodItemId: string, place: DeletePlace) => Promise<void>;
  deleteUserRecipe: (recipeId: string, place: DeletePlace) => Promise<void>;
  showDeleteUserFoodItemConfirmationAlert: ConfirmDelete;
  showDeleteRecipeConfirmationAlert: ConfirmDelete;
}

export type LoggingWithMacrosActions = MealActions & ItemActions & SavingActions;
export type LoggingWithMacrosInputActions = SearchActions & AiActions;
export type LoggingWithMacrosFormActions = UserFoodLoads &
  UserFoodFormActions &
  NewUserFoods &
  UserFoodDeletions;
