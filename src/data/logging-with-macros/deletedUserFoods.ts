/*
 * Deletes foods and recipes that the member has made, and offers a confirmation to ask first. The
 * confirmation calls the delete actions through the store, and both of these run deleteAndTell
 * with their own sender, reloader and cache. Afterwards they close the details or the form that
 * still show what was deleted.
 */
import { usersFoodItemsManager, usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { deleteRecipe, deleteUserFood } from '@/data/foodItems/userFoodWrites';
import { errorHaptic, successHaptic, warningHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { alert } from '@/platform/alert';

import type { MissingItems } from './createMissingItems';
import type { UserFoodDeletions } from './LoggingWithMacrosActions';
import { FOCUS } from './LoggingWithMacrosState';
import type { GetLoggingState } from './LoggingWithMacrosStore';

/** From where a food is deleted, as analytics and the log name it. */
const namesOf = (place: string) =>
  place === 'food-item-details'
    ? { event: 'Food Item Details', log: 'FoodItemDetails' }
    : { event: 'Custom Food Items List', log: 'CustomFoodItemsList' };

/** Asks before something of the member's own is deleted for good. */
function confirmDelete(
  title: string,
  subject: string,
  { onCancel, onConfirm }: { onCancel?: () => void; onConfirm: () => Promise<void> },
): void {
  warningHaptic();
  // The alert does not wait for the deletion. Its outcome is told later by deleteAndTell.
  const confirm = () => {
    successHaptic();
    void onConfirm();
  };
  // Not cancelable, so that the question is answered by one of its buttons and onCancel gets its
  // call.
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

/**
 * All in which deleting a food differs from deleting a recipe, so that both can share
 * deleteAndTell.
 */
interface Deletion {
  id: string;
  place: string;
  /** As the events name it. */
  kind: 'Item' | 'Recipe';
  /** As the log and the toasts name it. */
  logName: string;
  name: string;
  send: (id: string) => Promise<unknown>;
  reload: () => Promise<void>;
  known: Pick<typeof usersFoodItemsManager, 'load'>;
}

/**
 * Sends the deletion, reloads the list and then reports. When either step rejects, that is handled
 * here and not passed on, so the callers carry on after a failure too.
 */
async function deleteAndTell({
  id,
  kind,
  known,
  logName,
  name,
  place,
  reload,
  send,
}: Deletion): Promise<void> {
  const { event, log } = namesOf(place);
  posthogCaptureMacroTrackingEvent(`${event} - Delete Custom ${kind} Initiated`);
  try {
    await send(id);
    // Awaited before the notice, so that success is told only after the reload has resolved.
    await reload();
    showNotice({ text1: `Custom ${name} deleted successfully`, delay: 500 });
    successHaptic();
    posthogCaptureMacroTrackingEvent(`${event} - Delete Custom ${kind} Succeeded`);
  } catch (error) {
    logger.error(`[${log}] Error deleting ${logName}`, { error });
    showNotice({ type: 'error', text1: `Error deleting custom ${name}. Please try again later.` });
    errorHaptic();
    void known.load(true); // offline the list stays
  }
}

export const createUserFoodDeletions = (
  get: GetLoggingState,
  missingItems: MissingItems,
): UserFoodDeletions => ({
  async deleteCustomFoodItem(id, place) {
    await deleteAndTell({
      id,
      place,
      kind: 'Item',
      name: 'food item',
      logName: 'user food item',
      send: deleteUserFood,
      reload: () => get().loadUserFoodItems({ haveChanged: true }),
      known: usersFoodItemsManager,
    });
    // The food can be open from the meal and from the recipe form, so both are looked at. It is
    // matched by providerId, because an added item gets a client id of its own that says nothing
    // of the food behind it.
    for (const list of ['logFoodItems', 'recipeFormIngredients'] as const)
      if (get()[FOCUS[list]]?.providerId === id) get().closeFoodItemDetails(list);
  },

  async deleteUserRecipe(id, place) {
    // Noted before the deletion starts, since the member may close the form or open another meal
    // while it runs.
    const isStillOpen = missingItems.followOpenMeal('recipeFormIngredients');
    await deleteAndTell({
      id,
      place,
      kind: 'Recipe',
      name: 'recipe',
      logName: 'custom recipe',
      send: deleteRecipe,
      reload: () => get().loadUserRecipes({ haveChanged: true }),
      known: usersRecipesManager,
    });
    // The form must be the same one and must still hold this recipe. Otherwise a form opened
    // meanwhile would be closed under the member's hands.
    if (isStillOpen() && get().recipeFormData?.recipeId === id) get().hideRecipeForm();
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
});
