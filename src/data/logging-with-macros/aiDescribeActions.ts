/*
 * Turns a written description into food items and appends them to the meal or to the open recipe
 * form. `submitAiDescribeAnalysis` reads the text and starts `addItemsFromMealDescriptionUsingAi`
 * through `runAnalysis`, which supplies the apply token and reports failures. The list name
 * selects the description field by way of `DESCRIPTION`, so both lists share this code until the
 * result is stored. The stored text is cleared only together with adding the foods, so a failed
 * analysis leaves it in place.
 */
import { getFoodItemResultsForMealDescription } from '@/data/ai-meals/getFoodItemResultsForMealDescription';
import { normalizeAiDescribeInput } from '@/data/ai-meals/normalizeAiDescribeInput';
import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { createClientId } from '@/data/foodItems/createClientId';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { successHaptic } from '@/lib/haptics';

import type { AiPhotoActions } from './aiPhotoActions';
import type { MissingItems } from './createMissingItems';
import type { RunAnalysis } from './createRunAnalysis';
import type { AiActions } from './LoggingWithMacrosActions';
import { DESCRIPTION } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

type AiDescribeActions = Omit<AiActions, keyof AiPhotoActions>;

/**
 * Expected duration grows with the text: none gives 5 seconds, 70 characters give 5 + 8 = 13.
 */
const secondsFor = (description: string) => 5 + Math.round((description.length * 4) / 35);

/** Finds foods in the member's own words, for the meal or for the recipe whose form is open. */
export const createAiDescribeActions = (
  set: SetLoggingState,
  get: GetLoggingState,
  { missingItems, runAnalysis }: { missingItems: MissingItems; runAnalysis: RunAnalysis },
): AiDescribeActions => ({
  goToMealDescribe(entry, list = 'logFoodItems') {
    // With an entry, its title and note become the description; the set drops a note equal to the
    // title, and the filter drops empty parts. Without one, the text already in the store stays as
    // it is.
    const mealDescription = entry
      ? [...new Set([withoutPlaceholderTitle(entry.title), entry.note])].filter(Boolean).join(', ')
      : get()[DESCRIPTION[list]];
    posthogCaptureMacroTrackingEvent('Go to Meal Describe', { mealDescription });
    if (entry)
      set({
        [DESCRIPTION[list]]: mealDescription,
        aiDescribeMealDescriptionChangedProgrammatically: true,
      });
    // Returns before the lines for the meal, so that the meal's review and its panel stay as they
    // are behind the recipe form.
    if (list === 'recipeFormIngredients') return get().setSelectedRecipeIngredientAddItemsMode('aiDescribe');
    set({ isReviewingLog: false });
    get().setSelectedAddItemsMode('aiDescribe');
  },

  setAiDescribeMealDescription: (text, list = 'logFoodItems') => set({ [DESCRIPTION[list]]: text }),
  setProgrammaticAiDescribeMealDescriptionChangeWasSynced: () =>
    set({ aiDescribeMealDescriptionChangedProgrammatically: false }),

  async submitAiDescribeAnalysis(list, provider, textField, isRecipePaste = false) {
    textField?.blur();
    // The description is read once here, so typing during the analysis does not change what is
    // sent.
    const { addItemsFromMealDescriptionUsingAi, [DESCRIPTION[list]]: description } = get();
    const hasWorked = await runAnalysis({
      expectedSeconds: secondsFor(description),
      run: (applyToken) =>
        addItemsFromMealDescriptionUsingAi(list, description, provider, applyToken, isRecipePaste),
      texts: {
        tooLate: 'Analyzing your description is taking too long. It is still here, so please try again.',
        failed: 'Could not derive items from meal description. Please try again later.',
      },
    });
    // The field keeps its text unless the analysis worked, so that the member can try again.
    if (hasWorked) textField?.clear();
  },

  async addItemsFromMealDescriptionUsingAi(
    list,
    description,
    givenProvider,
    applyToken,
    isRecipePaste = false,
  ) {
    const isRecipeMode = list === 'recipeFormIngredients';
    // Taken before the request, while the right meal or recipe form is still open, and asked again
    // when the answer is there.
    const isWanted = missingItems.followOpenMeal(list);
    const recipePasteImportEnabled = isRecipeMode && isRecipePaste;
    // A pasted recipe goes to OpenAi whatever provider was given. For the meal's list the paste
    // flag has no effect.
    const provider = recipePasteImportEnabled ? NutrientsProvider.OpenAi : givenProvider;
    const details = { provider, isRecipeMode, recipePasteImportEnabled };
    posthogCaptureMacroTrackingEvent('AI Describe - Add Items Initiated', details);
    const found = await getFoodItemResultsForMealDescription(
      normalizeAiDescribeInput(description, recipePasteImportEnabled),
      provider,
      recipePasteImportEnabled,
    );
    // Nothing may be stored or counted as added before this check: the analysis may have been
    // given up, or the recipe form closed and another one opened, during the wait.
    if (get().aiAnalysisApplyToken !== applyToken || !isWanted()) return;

    const source = FoodItemSourceType.AiDescribe;
    // The id and source come after the spread, so they win over whatever the found item carries.
    const items = found.map((item) => ({ ...item, id: createClientId(), source }));
    posthogCaptureMacroTrackingEvent('AI Describe - Added Items Successfully', {
      count: items.length,
      ...details,
    });
    if (isRecipeMode) {
      // Appends to the list as it is now, not as it was at the start, so items added meanwhile are
      // kept.
      set(({ recipeFormIngredients }) => ({
        recipeFormIngredients: [...recipeFormIngredients, ...items],
        recipeIngredientSelectionOverlayIsVisible: false,
        aiDescribeRecipeDescription: '',
      }));
    } else {
      for (const { name: itemName } of items) {
        const feature = 'ai-describe-result';
        posthogCaptureMacroTrackingEvent('Food Item Added to Log', { itemName, source, feature, provider });
      }
      // The description moves to `previousAiDescribeMealDescription` in the same update that
      // clears it, so it can still be brought back from the review.
      set(({ logFoodItems }) => ({
        logFoodItems: [...logFoodItems, ...items],
        isReviewingLog: true,
        aiDescribeMealDescription: '',
        previousAiDescribeMealDescription: description,
      }));
    }
    successHaptic();
  },
});
