import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';

import type { AiActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosState';

export const createAiActions = (set: SetLoggingState, get: GetLoggingState): AiActions => ({
  goToMealDescribe(entry) {
    const mealDescription = entry
      ? [withoutPlaceholderTitle(entry.title), entry.note].filter(Boolean).join(', ')
      : get().aiDescribeMealDescription;
    posthogCaptureMacroTrackingEvent('Go to Meal Describe', { mealDescription });
    set({
      isReviewingLog: false,
      ...(entry && {
        aiDescribeMealDescription: mealDescription,
        aiDescribeMealDescriptionChangedProgrammatically: true,
      }),
    });
    get().setSelectedAddItemsMode('aiDescribe');
  },
  setAiDescribeMealDescription: (aiDescribeMealDescription) => set({ aiDescribeMealDescription }),
  setProgrammaticAiDescribeMealDescriptionChangeWasSynced: () =>
    set({ aiDescribeMealDescriptionChangedProgrammatically: false }),
  async submitAiDescribeAnalysis() {},
  async addItemsFromMealDescriptionUsingAi() {},
  setAiImageDetectSelectedImage: (aiImageDetectSelectedImage) => set({ aiImageDetectSelectedImage }),
  async submitAiImageDetectAnalysis() {},
  async addItemsFromImageUsingAi() {},
});
