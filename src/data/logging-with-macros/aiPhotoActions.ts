/*
 * Finds foods in the selected photo and appends them to the meal, which also takes over the time
 * of the photo. `submitAiImageDetectAnalysis` picks up the photo and runs
 * `addItemsFromImageUsingAi` through `runAnalysis`, whose token decides whether the result still
 * counts. The photo leaves the state only in the update that adds its foods, so it is still there
 * after a failure.
 */
import { Keyboard } from 'react-native';

import { getFoodItemResultsForImageInfo } from '@/data/ai-meals/getFoodItemResultsForImageInfo';
import { createClientId } from '@/data/foodItems/createClientId';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { successHaptic } from '@/lib/haptics';
import { alert } from '@/platform/alert';

import type { RunAnalysis } from './createRunAnalysis';
import type { AiActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';
import { showTimeChangedBasedOnImageToast } from './mealAlerts';

export type AiPhotoActions = Pick<
  AiActions,
  'setAiImageDetectSelectedImage' | 'submitAiImageDetectAnalysis' | 'addItemsFromImageUsingAi'
>;

/**
 * Nutritionix is given 12 seconds, any other provider 30.
 */
const secondsFor = (provider: NutrientsProvider) => (provider === NutrientsProvider.Nutritionix ? 12 : 30);

/** Finds the foods of the meal in a photo. */
export const createAiPhotoActions = (
  set: SetLoggingState,
  get: GetLoggingState,
  runAnalysis: RunAnalysis,
): AiPhotoActions => ({
  setAiImageDetectSelectedImage: (aiImageDetectSelectedImage) => set({ aiImageDetectSelectedImage }),

  async submitAiImageDetectAnalysis(provider) {
    const { addItemsFromImageUsingAi, aiImageDetectSelectedImage: imageInfo } = get();
    // Without a photo no analysis is started; the alert is all that happens.
    if (!imageInfo) return alert('Error', 'Please select an image to add items to your meal.');
    Keyboard.dismiss();
    await runAnalysis({
      expectedSeconds: secondsFor(provider),
      run: (applyToken) => addItemsFromImageUsingAi({ imageInfo, provider, applyToken }),
      texts: {
        tooLate: 'Analyzing your photo is taking too long. It is still here, so please try again.',
        failed: 'Could not detect items from this image. Please try again.',
      },
    });
  },

  async addItemsFromImageUsingAi({ applyToken, imageInfo, provider }) {
    posthogCaptureMacroTrackingEvent('Image Detect - Add Items Initiated', { provider });
    const found = await getFoodItemResultsForImageInfo({ imageInfo, provider });
    // A result whose token is outdated is dropped here, before it can change the meal's foods or
    // its time.
    if (get().aiAnalysisApplyToken !== applyToken) return;

    const count = found.length;
    posthogCaptureMacroTrackingEvent('Image Detect - Added Items Successfully', { count, provider });
    const { timestamp } = imageInfo;
    // Has to come before the update below, which makes both times equal and would leave nothing to
    // compare.
    if (timestamp !== get().logTimestamp) showTimeChangedBasedOnImageToast(timestamp);
    // A source type that the found item brings is kept; `Image` is only the fallback.
    const items = found.map((item) => ({
      ...item,
      id: createClientId(),
      source: item.sourceType ?? FoodItemSourceType.Image,
    }));
    set(({ logFoodItems }) => ({
      logFoodItems: [...logFoodItems, ...items],
      logTimestamp: timestamp,
      isReviewingLog: true,
      aiImageDetectSelectedImage: null,
    }));
    successHaptic();
  },
});
