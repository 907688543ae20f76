import {
  getNewUserFoodItemInputFromExistingFoodItem,
  getNewUserRecipeInputFromExistingRecipe,
} from '@/data/foodItems/copyUserFood';
import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { usersFoodItemsManager, usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import {
  createUserFoodItemMutation,
  createUserRecipeMutation,
  deleteUserFoodItemMutation,
  deleteUserRecipeMutation,
} from '@/data/foodItems/userFoodMutations';
import {
  convertUserRecipeToUserRecipeWithMacros,
  mapUserFoodItemToFoodItemResult,
  mapUserRecipeToFoodItemResult,
  readRecipeMetadata,
  type UserRecipe,
} from '@/data/foodItems/userFoods';
import type { UserFoodsCache } from '@/data/foodItems/UserFoodsCache';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { errorHaptic, successHaptic, warningHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { alert } from '@/platform/alert';

import type { MissingItems } from './createMissingItems';
import type { UserFoodActions } from './LoggingWithMacrosActions';
import type { CustomFoodDraft, GetLoggingState, SetLoggingState } from './LoggingWithMacrosState';

const STORE = 'useLoggingWithMacrosState';

/** From where a food is deleted, as analytics and the log name it. */
const namesOf = (place: string) =>
  place === 'food-item-details'
    ? { event: 'Food Item Details', log: 'FoodItemDetails' }
    : { event: 'Custom Food Items List', log: 'CustomFoodItemsList' };

const withSource = (item: FoodItemResult, source: FoodItemSourceType) => ({
  ...item,
  id: createClientId(),
  source,
});

/** What the form of a new custom food starts with when it is made from a food of another source. */
const draftOf = (item: FoodItemResult): CustomFoodDraft => ({
  name: item.name,
  displayName: item.name,
  macros: item.macros,
  quantity: item.serving.quantity,
  unit: item.serving.unit,
  massGrams: item.serving.massGrams,
  barcode: item.barcode,
  ingredients: item.ingredientsDescription,
  metadata: item.metadata,
  sourceProvider: item.provider,
  sourceProviderId: item.providerId,
});

/** Asks before something of the member's own is deleted for good. */
function confirmDelete(
  title: string,
  subject: string,
  { onCancel, onConfirm }: { onCancel?: () => void; onConfirm: () => Promise<void> },
): void {
  warningHaptic();
  const confirm = () => {
    successHaptic();
    void onConfirm();
  };
  alert(
    title,
    `Are you sure you want to delete this ${subject}? This action cannot be undone.`,
    [
      { text: 'Yes', style: 'destructive', onPress: confirm },
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
    ],
    { cancelable: false },
  );
}

interface Deletion {
  id: string;
  place: string;
  /** "Item" or "Recipe", as the events name it. */
  kind: 'Item' | 'Recipe';
  /** As the log and the toasts name it. */
  logName: string;
  name: string;
  send: (id: string) => Promise<unknown>;
  reload: () => Promise<void>;
}

async function deleteUserFood({ id, kind, logName, name, place, reload, send }: Deletion): Promise<void> {
  const { event, log } = namesOf(place);
  posthogCaptureMacroTrackingEvent(`${event} - Delete Custom ${kind} Initiated`);
  try {
    await send(id);
    await reload();
    showNotice({ text1: `Custom ${name} deleted successfully`, delay: 500 });
    successHaptic();
    posthogCaptureMacroTrackingEvent(`${event} - Delete Custom ${kind} Succeeded`);
  } catch (error) {
    logger.error(`[${log}] Error deleting ${logName}`, { error });
    showNotice({ type: 'error', text1: `Error deleting custom ${name}. Please try again later.` });
    errorHaptic();
  }
}

interface OwnList<Item> {
  read: () => readonly Item[];
  reload: () => Promise<void>;
  idOf: (item: Item) => string;
}

/** After a failure perhaps only the answer was lost: then the list has what was made, and nobody makes it twice. */
async function createOnce<Item extends { displayName: string }>(
  displayName: string,
  create: () => Promise<Item | null | undefined>,
  { idOf, read, reload }: OwnList<Item>,
): Promise<Item | null | undefined> {
  const known = read().map(idOf);
  try {
    return await create();
  } catch (error) {
    await reload();
    const made = read().find((item) => item.displayName === displayName && !known.includes(idOf(item)));
    if (!made) throw error;
    return made;
  }
}

export function createUserFoodActions(
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): UserFoodActions {
  async function load<Item>(cache: UserFoodsCache<Item>, setIsLoading: (isLoading: boolean) => void) {
    if (!cache.hasFreshData()) {
      setIsLoading(true);
      await cache.load();
    }
    return cache.getResult().value ?? [];
  }

  async function reloadFoods(): Promise<void> {
    usersFoodItemsManager.invalidateCache();
    await get().loadUserFoodItems();
  }

  async function reloadRecipes(): Promise<void> {
    usersRecipesManager.invalidateCache();
    await get().loadUserRecipes();
  }

  /** The open details show the food as it was saved; without it they close. */
  function refreshFocusedItem(saved: FoodItemResult | undefined, line: string): void {
    if (!saved) logger.error(`[${STORE}.${line} found`);
    set(({ focusedLogFoodItem: focused }) => ({
      focusedLogFoodItem: saved && focused ? { ...saved, id: focused.id, source: focused.source } : null,
    }));
  }

  return {
    async loadUserFoodItems() {
      try {
        const usersCustomFoodItems = await load(usersFoodItemsManager, (isLoadingUsersCustomFoodItems) =>
          set({ isLoadingUsersCustomFoodItems }),
        );
        set({ usersCustomFoodItems });
        posthogCaptureMacroTrackingEvent('User Food Items Loaded');
      } catch (error) {
        logger.error(`[${STORE}.getUserFoodItems] Error loading user food items`, { error });
      } finally {
        set({ isLoadingUsersCustomFoodItems: false });
      }
    },

    async loadUserRecipes() {
      try {
        const usersRecipes = await load(usersRecipesManager, (isLoadingUsersRecipes) =>
          set({ isLoadingUsersRecipes }),
        );
        set({ usersRecipes });
        posthogCaptureMacroTrackingEvent('User Recipes Loaded');
      } catch (error) {
        logger.error(`[${STORE}.getUserRecipes] Error loading user recipes`, { error });
      } finally {
        set({ isLoadingUsersRecipes: false });
      }
    },

    updateSelectedCustomTabMode: (selectedCustomTabMode) => set({ selectedCustomTabMode }),

    showCustomFoodItemForm: ({ data = null } = {}) =>
      set({ customFoodItemFormIsVisible: true, customFoodsFormData: data }),

    hideCustomFoodItemForm() {
      posthogCaptureMacroTrackingEvent('Custom Food Item Details Closed');
      const { focusedLogFoodItem: focused, usersCustomFoodItems } = get();
      if (focused?.provider === NutrientsProvider.UserFoodItems) {
        const food = usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === focused.providerId);
        const line = 'hideCustomFoodItemDetails] No matching custom item';
        refreshFocusedItem(food && mapUserFoodItemToFoodItemResult(food), line);
      }
      set({ customFoodItemFormIsVisible: false, customFoodsFormData: null });
    },

    goToEditCustomFoodItem(id) {
      const food = get().usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === id);
      if (!food) {
        logger.error(`[${STORE}.goToEditCustomFood] No matching custom item found`);
        return;
      }
      get().showCustomFoodItemForm({ mode: 'edit', data: food });
      posthogCaptureMacroTrackingEvent('Edit Custom Food Initiated');
    },

    createCustomFoodItemFromProviderFoodItem: (item) =>
      get().showCustomFoodItemForm({ mode: 'create', data: structuredClone(draftOf(item)) }),

    showRecipeForm({ data, mode = 'create' } = {}) {
      const recipe = structuredClone(data);
      get().clearManualSearchResults();
      set({
        recipeFormIsVisible: true,
        recipeFormData: recipe,
        recipeFormIngredients: (recipe?.userFoodItems ?? []).map((food) =>
          withSource(mapUserFoodItemToFoodItemResult(food), FoodItemSourceType.MyFoods),
        ),
      });
      posthogCaptureMacroTrackingEvent('Recipe Form Opened', { mode });
    },

    hideRecipeForm() {
      posthogCaptureMacroTrackingEvent('Recipe Form Closed');
      const { focusedLogFoodItem: focused, usersRecipes } = get();
      if (focused?.provider === NutrientsProvider.UserRecipes) {
        const recipe = usersRecipes.find(
          ({ metadata }) => readRecipeMetadata(metadata).createdFromRecipeId === focused.providerId,
        );
        const line = 'hideRecipeForm] No matching custom recipe';
        refreshFocusedItem(recipe && mapUserRecipeToFoodItemResult(recipe), line);
      }
      missingItems.closeRecipe();
      set({
        recipeFormIsVisible: false,
        recipeFormData: null,
        recipeFormIngredients: [],
        // A new recipe's details have opened over its form.
        focusedRecipeFormItem: null,
      });
      // The panels of the meal share the query, and would still look for an ingredient.
      get().clearManualSearchResults();
    },

    goToEditUserRecipe(id) {
      const recipe = get().usersRecipes.find(({ recipeId }) => recipeId === id);
      if (!recipe) {
        logger.error(`[${STORE}.goToEditUserRecipe] No matching user recipe found`);
        return;
      }
      get().showRecipeForm({ mode: 'edit', data: recipe });
      posthogCaptureMacroTrackingEvent('Edit User Recipe - Form Opened');
    },

    goToAddRecipeIngredients: () => set({ recipeIngredientSelectionOverlayIsVisible: true }),
    closeRecipeIngredientSelectionOverlay: () => set({ recipeIngredientSelectionOverlayIsVisible: false }),
    setSelectedRecipeIngredientAddItemsMode: (recipeIngredientAddItemsMode) =>
      set({ recipeIngredientAddItemsMode }),
    addItemToRecipe: (item) =>
      set(({ recipeFormIngredients }) => ({ recipeFormIngredients: [...recipeFormIngredients, item] })),
    removeItemFromRecipe: (itemId) =>
      set(({ recipeFormIngredients }) => ({
        recipeFormIngredients: recipeFormIngredients.filter(({ id }) => id !== itemId),
      })),

    async createCustomFoodItem(input, source) {
      posthogCaptureMacroTrackingEvent('Recipe Creation - Initialized');
      const food = await createOnce(
        input.displayName ?? input.name,
        async () => (await createUserFoodItemMutation(input)).newUserFoodItem,
        {
          read: () => get().usersCustomFoodItems,
          reload: reloadFoods,
          idOf: ({ userFoodItemId }) => userFoodItemId,
        },
      );
      posthogCaptureMacroTrackingEvent('Recipe Creation - Completed');
      await reloadFoods();
      if (!food) return;
      const item = withSource(mapUserFoodItemToFoodItemResult(food), source);
      await get().openFoodItemDetails(item, 'myFoodsCustomFoodItem');
    },

    async createUserRecipe(input, source) {
      posthogCaptureMacroTrackingEvent('Recipe Creation - Initialized');
      const recipe = await createOnce<UserRecipe>(
        input.displayName,
        async () => (await createUserRecipeMutation(input)).createRecipe,
        { read: () => get().usersRecipes, reload: reloadRecipes, idOf: ({ recipeId }) => recipeId },
      );
      posthogCaptureMacroTrackingEvent('Recipe Creation - Completed');
      await reloadRecipes();
      get().updateSelectedCustomTabMode('recipes');
      if (!recipe) return;
      const item = mapUserRecipeToFoodItemResult(convertUserRecipeToUserRecipeWithMacros(recipe));
      await get().openFoodItemDetails(withSource(item, source), 'myFoodsCustomRecipe');
    },

    async duplicateCustomFoodItem(id, source) {
      posthogCaptureMacroTrackingEvent('Duplicate Custom Food Item - Initiated');
      const food = get().usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === id);
      if (!food) {
        logger.error(`[${STORE}.duplicateUserFoodItem] No matching user food item found`);
        return;
      }
      await get().createCustomFoodItem(getNewUserFoodItemInputFromExistingFoodItem(food), source);
      posthogCaptureMacroTrackingEvent('Duplicate Custom Food Item - Succeeded');
    },

    async duplicateUserRecipe(id, source) {
      posthogCaptureMacroTrackingEvent('Duplicate Custom Recipe - Initiated');
      const recipe = get().usersRecipes.find(({ recipeId }) => recipeId === id);
      if (!recipe) {
        logger.error(`[${STORE}.duplicateUserRecipe] No matching user recipe found`);
        return;
      }
      await get().createUserRecipe(getNewUserRecipeInputFromExistingRecipe(recipe), source);
      posthogCaptureMacroTrackingEvent('Duplicate Custom Recipe - Succeeded');
    },

    async deleteCustomFoodItem(id, place) {
      await deleteUserFood({
        id,
        place,
        kind: 'Item',
        name: 'food item',
        logName: 'user food item',
        send: deleteUserFoodItemMutation,
        reload: reloadFoods,
      });
      if (get().derived.isViewingItemDetails) get().closeFoodItemDetails();
    },

    async deleteUserRecipe(id, place) {
      await deleteUserFood({
        id,
        place,
        kind: 'Recipe',
        name: 'recipe',
        logName: 'custom recipe',
        send: deleteUserRecipeMutation,
        reload: reloadRecipes,
      });
      if (get().recipeFormIsVisible) get().hideRecipeForm();
    },

    showDeleteUserFoodItemConfirmationAlert: (id, place, onCancel) =>
      confirmDelete('Delete custom food item', 'custom food item', {
        onCancel,
        onConfirm: () => get().deleteCustomFoodItem(id, place),
      }),
    showDeleteRecipeConfirmationAlert: (id, place, onCancel) =>
      confirmDelete('Delete Custom Recipe', 'custom recipe', {
        onCancel,
        onConfirm: () => get().deleteUserRecipe(id, place),
      }),
  };
}
