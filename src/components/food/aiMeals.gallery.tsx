/*
 * Collects samples of the meal description input, the dictation callout, the attribution and the
 * handler for incomplete logs. The handlers are fed by made-up logs that differ only in their
 * machine state, and the inputs by a small wrapper that holds their text.
 */
import { useState } from 'react';

import type { HealthLogMachineState } from '@/data/gql/enums';
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { Sample } from '@/design-system/gallery/Sample';

import { GrokAttribution } from './GrokAttribution';
import { IncompleteAsyncFoodLogHandler } from './IncompleteAsyncFoodLogHandler';
import { KeyboardVoiceDictationCallout } from './KeyboardVoiceDictationCallout';
import { LogDescribeMealTextInput } from './LogDescribeMealTextInput';

/**
 * Builds an active food log without items. The id and the timestamp are fixed, so the samples look
 * the same on each run; all of them share the id "meal".
 */
const meal = (machineState: HealthLogMachineState) =>
  buildFoodLogWithFoodItems({
    log: {
      id: 'meal',
      machineState,
      state: 'active',
      type: 'FOOD_WITH_MACROS',
      timestamp: 0,
      endTimestamp: null,
      imageKey: null,
      isExcludedFromZone: false,
      isExcludedFromGlucoseStats: false,
      aiDetectionMealDescription: null,
    },
    items: [],
  });
/**
 * Each state gets a sample with three handlers, so two states give six.
 */
const STATES = ['ANALYZING', 'UNREVIEWED'] as const;

/**
 * The input takes its text from outside, so this wrapper keeps it in state and typing works in the
 * gallery. The text prop is only the starting value; later changes to it would not show.
 */
function Describe({ text = '', isRecipeMode = false }) {
  const [description, setDescription] = useState(text);
  return (
    <LogDescribeMealTextInput
      isRecipeMode={isRecipeMode}
      mealDescription={description}
      onMealDescriptionChange={setDescription}
      onSubmit={() => {}}
      previousMealDescription="Two eggs and toast"
    />
  );
}

/**
 * Per state the handler appears with default padding, then with the details flag as well, and last
 * in a box 260 wide without the info icon.
 */
export const AiMealsGallery = () => (
  <>
    <Sample name="LogDescribeMealTextInput, of a meal">
      <Describe />
    </Sample>
    <Sample name="LogDescribeMealTextInput, of a recipe, filled">
      <Describe isRecipeMode text="Two cups of brown rice, four eggs" />
    </Sample>
    <Sample name="KeyboardVoiceDictationCallout, GrokAttribution">
      <KeyboardVoiceDictationCallout onDismiss={() => {}} />
      <GrokAttribution />
    </Sample>
    {STATES.map((state) => (
      <Sample key={state} name={`IncompleteAsyncFoodLogHandler, ${state}`}>
        <IncompleteAsyncFoodLogHandler addDefaultPadding foodLogWithFoodItems={meal(state)} />
        <IncompleteAsyncFoodLogHandler
          addDefaultPadding
          completeFoodItemDetailsContextIsVisible
          foodLogWithFoodItems={meal(state)}
        />
        <IncompleteAsyncFoodLogHandler
          foodLogWithFoodItems={meal(state)}
          isWidthConstrained
          showInfoIcon={false}
          style={{ width: 260 }}
        />
      </Sample>
    ))}
  </>
);
