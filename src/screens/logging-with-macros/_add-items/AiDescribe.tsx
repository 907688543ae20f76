/*
 * Lets the member describe a meal or a recipe in words and sends the text off for analysis. The
 * list from `useItemList` decides which one it is: it selects the description that is read and
 * written, the wording, and where the analysis is aimed. The text lives in the store rather than
 * here, so it can also be changed from outside. The keyboard's submit and the bar at the bottom
 * run the same `analyze`.
 */
import { useEffect, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import { KeyboardVoiceDictationCallout } from '@/components/food/KeyboardVoiceDictationCallout';
import { LogDescribeMealTextInput } from '@/components/food/LogDescribeMealTextInput';
import { Layout } from '@/constants/Layout';
import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useRecipePasteImportEnabled } from '@/data/ai-meals/useRecipePasteImportEnabled';
import { DESCRIPTION } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { useUserValue } from '@/data/user/useUserValue';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { useItemList } from '../_utils/ItemListContext';
import { AiAnalysisOverlay } from './ai/AiAnalysisOverlay';
import { AnalyzeBar } from './ai/AnalyzeBar';
import { ShowOnboardingButton } from './ShowOnboardingButton';
import { useAutoFocusTextInputWhenModeChanges } from './useAutoFocusTextInputWhenModeChanges';

/** The member writes what the meal, or the recipe whose form is open, is made of. AI finds its items. */
export function AiDescribe() {
  const styles = createStyles(useTheme());
  // Shared by the focus hook, the text field and the submit action, which all need the same input.
  const inputRef = useRef<TextInput>(null);
  const provider = useFoodLoggingAiProvider();
  const recipePasteImportEnabled = useRecipePasteImportEnabled();
  const [tip, setTip] = useUserValue('keyboard_voice_dictation_callout_dismissed', { dismissed: false });
  const list = useItemList();
  // The selector builds a new object on each call. `useShallow` compares its fields, so the panel
  // redraws only when one of them changes; without it every change in the store would look like a
  // new result.
  const state = useLoggingWithMacrosState(
    useShallow((store) => ({
      description: store[DESCRIPTION[list]],
      isWrittenByStore: store.aiDescribeMealDescriptionChangedProgrammatically,
      previousDescription: store.previousAiDescribeMealDescription,
      change: store.setAiDescribeMealDescription,
      confirm: store.setProgrammaticAiDescribeMealDescriptionChangeWasSynced,
      showOnboardingVideo: store.showOnboardingVideo,
      submit: store.submitAiDescribeAnalysis,
    })),
  );
  const { confirm, description, isWrittenByStore } = state;
  // In a recipe, the button that restores the previous description and the link to the video are
  // left out.
  const isRecipeMode = list === 'recipeFormIngredients';
  const subject = isRecipeMode ? 'recipe' : 'meal';

  useAutoFocusTextInputWhenModeChanges('aiDescribe', inputRef);
  // When the store itself has written the text, this reports back after the render that passed it
  // to the field. It must stay in an effect: confirming during render would change the store while
  // the panel is being drawn.
  useEffect(() => {
    if (isWrittenByStore) confirm();
  }, [confirm, isWrittenByStore]);
  // `inputRef.current` is read on the press, since it is still null during the first render. List
  // and provider are those of the latest render.
  const analyze = () => void state.submit(list, provider, inputRef.current, recipePasteImportEnabled);

  return (
    <View style={styles.panel}>
      <TideraScrollView
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled">
        {!tip.dismissed && (
          <KeyboardVoiceDictationCallout onDismiss={() => setTip({ dismissed: true })} style={styles.tip} />
        )}
        <LogDescribeMealTextInput
          hideRestorePreviousDescriptionButton={isRecipeMode}
          inputRef={inputRef}
          isRecipeMode={isRecipeMode}
          mealDescription={description}
          onMealDescriptionChange={(text) => state.change(text, list)}
          onSubmit={analyze}
          previousMealDescription={state.previousDescription}
          recipePasteImportEnabled={recipePasteImportEnabled}
        />
        {!isRecipeMode && (
          <ShowOnboardingButton
            mode="aiDescribe"
            onPress={() => state.showOnboardingVideo('aiDescribe')}
            style={styles.learn}
            type="textButton"
          />
        )}
        <Footnote color="tertiary" style={styles.help}>
          {`Using AI, items will automatically be added to your ${subject} based on the${isRecipeMode ? '' : ' meal'} description provided. You'll be able to review/edit the items before completing your ${subject}.`}
        </Footnote>
      </TideraScrollView>
      <AnalyzeBar buttonId="AIDescribe.AddItemsButton" onPress={analyze} paddingTop={24} />
      <AiAnalysisOverlay subject={subject} />
    </View>
  );
}

/**
 * The content is at least the screen's height less 250, so 550 on a screen 800 high. Its padding
 * is 20 except at the bottom, where 80 lets the last lines scroll further up.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  panel: { backgroundColor: colors.background.secondary, flex: 1 },
  content: { minHeight: Layout.screen.height - 250, padding: 20, paddingBottom: 80 },
  tip: { marginBottom: 12 },
  learn: { alignSelf: 'center', marginVertical: 12 },
  help: { marginTop: 8 },
}));
