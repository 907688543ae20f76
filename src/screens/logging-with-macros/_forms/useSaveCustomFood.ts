/*
 * Saves what was entered in the form of a custom food, as a new food, a copy of a provider's food
 * or a change to an existing one. The hook hands the values to `send`, which picks the write by
 * mode and throws on failure. Closing the form, toasts and the saving flag are handled around that
 * call.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { createClientId } from '@/data/foodItems/createClientId';
import { createUserFood } from '@/data/foodItems/createUserFood';
import { isUserFoodItemType } from '@/data/foodItems/userFoods';
import { updateUserFood } from '@/data/foodItems/userFoodWrites';
import { FoodItemSourceType } from '@/data/gql/enums';
import type { LoggingWithMacrosFormState } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

import {
  type CustomFoodItemFormValues,
  getNewUserFoodInputFromFormValues,
  getNewUserFoodItemInputBasedOnProviderFoodItem,
  getUpdateUserFoodInputFromFormValues,
} from './customFoodValues';
import { useIsOpen } from './useIsOpen';

interface CustomFood {
  mode: 'create' | 'copy' | 'edit';
  copyFromProvider: boolean;
  data: LoggingWithMacrosFormState['customFoodsFormData'];
}

async function send(
  { data, mode }: CustomFood,
  values: CustomFoodItemFormValues,
  draft: string,
): Promise<void> {
  const { createCustomFoodItem, loadUserFoodItems } = useLoggingWithMacrosState.getState();
  // A copy goes through the store's own action and returns here, so the reload at the end is left
  // to the other two modes.
  if (mode === 'copy') {
    const input = getNewUserFoodItemInputBasedOnProviderFoodItem(values, data ?? {});
    // Only the details of a food of the meal lead here.
    return createCustomFoodItem('logFoodItems', input, FoodItemSourceType.TextSearch, draft);
  }
  if (mode === 'create') await createUserFood(draft, getNewUserFoodInputFromFormValues(values));
  else {
    // Narrows the data to a food of the member's own. The error ends in the catch of `save`, so
    // the form stays open.
    if (!isUserFoodItemType(data)) throw new Error('Cannot edit a food item without an existing Id');
    await updateUserFood(getUpdateUserFoodInputFromFormValues(values, data));
  }
  await loadUserFoodItems({ haveChanged: mode === 'create' });
}

/** Saves the food and closes its form. After a failure the form stays, with all that was entered. */
export function useSaveCustomFood(food: CustomFood) {
  const [isSaving, setIsSaving] = useState(false);
  // Made once for each mounted form and kept over retries, so that a second try after a lost
  // answer names the same food. An edit does not use it.
  const [draft] = useState(createClientId);
  const isOpen = useIsOpen();
  async function save(values: CustomFoodItemFormValues): Promise<void> {
    setIsSaving(true);
    Keyboard.dismiss();
    try {
      await send(food, values, draft);
      if (isOpen()) useLoggingWithMacrosState.getState().hideCustomFoodItemForm();
      // Shown also when the member has left the form meanwhile, since the copy is saved all the
      // same.
      if (food.copyFromProvider)
        Toast.show({
          text1: 'Successfully saved your custom food item!',
          text2: 'You can find it in Custom Foods or it will come up in search.',
          autoHide: false,
        });
    } catch (error) {
      const doing = food.mode === 'edit' ? 'editing' : 'creating';
      logger.error(`[CustomFoodItemForm] Error ${doing} user food item`, { error });
      Toast.show({ type: 'error', text1: `Error ${doing} food item. Please try again later.` });
    } finally {
      setIsSaving(false);
    }
  }
  return { isSaving, save };
}
