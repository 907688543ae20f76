import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import type { TitleProvenance } from '@/data/foodItems/mealInputs';
import type { UserFoodItem, UserRecipe, UserRecipeWithMacros } from '@/data/foodItems/userFoods';
import type { NewUserFoodItemInput } from '@/data/gql/graphql';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import type { Macros } from '@/lib/macros/Macros';
import type { LogInputMode } from '@/navigation/core/logInputModes';
import type { LogSource } from '@/navigation/core/LogSource';

/** A food that has entered a meal or a recipe, or whose details are open. */
export type MealItem = FoodItemResult & { id: string };

/** Where foods are added and changed: in the meal, or in the recipe whose form is open. */
export type ItemList = 'logFoodItems' | 'recipeFormIngredients';

/** Which item of a list has its details open. */
export const FOCUS = {
  logFoodItems: 'focusedLogFoodItem',
  recipeFormIngredients: 'focusedRecipeFormItem',
} as const;

/** What the member has written for a list, until AI has found its foods. */
export const DESCRIPTION = {
  logFoodItems: 'aiDescribeMealDescription',
  recipeFormIngredients: 'aiDescribeRecipeDescription',
} as const;

export type CustomTabMode = 'customFoods' | 'recipes';
export type CameraSource = 'logReview' | 'imageDetect';

/** What is known of a custom food that is not saved yet. */
export type CustomFoodDraft = Partial<NewUserFoodItemInput>;

export interface SearchResultGroup {
  type: 'recent-items' | 'custom-foods' | 'food-db';
  items: FoodItemResult[];
}

/** The meal that is put together or changed. */
export interface LoggingWithMacrosState {
  /** Another one for each meal that is opened. */
  draft: string;
  /** The saved meal that is changed, as it was loaded. Absent for a new meal and for a copy. */
  existingData?: { log: UiEntry; items: MealItem[] };
  /** The foods that the opened meal has on the backend, while they are not known. */
  unreadItems: 'loading' | 'failed' | null;
  logFoodItems: MealItem[];
  logTitle: string | null;
  logTitleProvenance: TitleProvenance;
  logTimestamp: number;
  logTimestampChangedViaTimePicker: boolean;
  /** Of a photo that is already stored. */
  logImageKey: string | null;
  /** A photo that was chosen meanwhile and is not stored yet. */
  selectedLogImage: LogImageInfo | null;
  loggingSource: LogSource;
  /** The review is in front; otherwise the panel that adds items is. */
  isReviewingLog: boolean;
  isSavingLog: boolean;
  isAutoRegeneratingTitle: boolean;
  selectedAddItemsMode: LogInputMode;
  recipeIngredientAddItemsMode: LogInputMode;
  selectedCustomTabMode: CustomTabMode;
}

/** The panels that add items, and the details of one item. */
export interface LoggingWithMacrosPanelState {
  searchQuery: string;
  searchResults: SearchResultGroup[];
  searchSuggestions: string[];
  recentsSearchQueryIsProcessing: boolean;
  providerSearchQueryIsProcessing: boolean;
  /** The food database gave no answer, which is not the same as knowing no such food. */
  providerSearchHasFailed: boolean;
  isProcessingBarcode: boolean;
  /** Further scans are ignored while it is held. */
  detectedBarcode: string | null;
  showBarcodeNotFound: boolean;
  focusedLogFoodItem: MealItem | null;
  /** The item of the meal that makes way for the focused one when that is added. */
  focusedLogFoodItemReplacesItemId?: string | null;
  focusedRecipeFormItem: MealItem | null;
  isLoadingFullItemDetails: boolean;
  /** As `usersFoodItemsManager` has them; empty also while they are not known. */
  usersCustomFoodItems: readonly UserFoodItem[];
  /** As `usersRecipesManager` has them. */
  usersRecipes: readonly UserRecipeWithMacros[];
}

/** The forms, the AI panels, the camera and what else lies over the meal. */
export interface LoggingWithMacrosFormState {
  recipeFormIsVisible: boolean;
  /** Absent while a new recipe is made. */
  recipeFormData?: UserRecipe | null;
  recipeFormIngredients: MealItem[];
  recipeIngredientSelectionOverlayIsVisible: boolean;
  customFoodItemFormIsVisible: boolean;
  /** A custom food to change, or what a new one starts with. */
  customFoodsFormData: UserFoodItem | CustomFoodDraft | null;
  aiDescribeMealDescription: string;
  aiDescribeRecipeDescription: string;
  /** The text field still shows what the member typed and must take the description over. */
  aiDescribeMealDescriptionChangedProgrammatically: boolean;
  previousAiDescribeMealDescription: string;
  aiImageDetectSelectedImage: LogImageInfo | null;
  aiAnalysisIsProcessing: boolean;
  /** When the running analysis is expected to end, in epoch milliseconds. */
  aiAnalysisTargetCompletionTime: number | null;
  /** The result of an analysis counts only while this is still as it was at its start. */
  aiAnalysisApplyToken: number;
  cameraIsVisible: boolean;
  /** Who gets the photo. */
  cameraShownSource: CameraSource;
  isShowingLogTimePicker: boolean;
  onboardingVideoIsVisible: boolean;
}

/** Worked out from the present state. */
export interface LoggingWithMacrosDerived {
  readonly mode: 'new' | 'existing';
  readonly logFoodItemsCount: number;
  readonly logMacros: Macros;
  /** Of the saved meal as it was loaded. */
  readonly originalLogMacros?: Macros;
  /** "yyyy-MM-dd" */
  readonly logDateStr: string;
  readonly isViewingItemDetails: boolean;
  readonly hasCustomFoodItems: boolean;
  readonly hasRecipes: boolean;
  readonly hasUnanalyzedAiMealDescription: boolean;
  readonly hasUnanalyzedAiPhoto: boolean;
  readonly existingHasChanges: boolean;
  /** The foods are no longer those that the saved meal's title was written for. */
  readonly titleMayBeOutdated: boolean;
}

export type LoggingWithMacrosData = LoggingWithMacrosState &
  LoggingWithMacrosPanelState &
  LoggingWithMacrosFormState;
