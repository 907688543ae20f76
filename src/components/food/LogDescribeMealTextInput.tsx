/*
 * A controlled multiline field for describing a meal or a recipe, with buttons laid over it and,
 * for meals under a feature flag, a credit line. Typed text is normalised before it goes up to the
 * parent, which owns the description and hands it back as the value. Enter submits, once for as
 * long as the field is mounted.
 */
import { type RefObject, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, type TextInput, View } from 'react-native';

import { normalizeAiDescribeInput } from '@/data/ai-meals/normalizeAiDescribeInput';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { fitText } from '@/platform/fitText';
import type { TextFieldProps } from '@/platform/TextField';

import { DescriptionButtons } from './DescriptionButtons';
import { GrokAttribution } from './GrokAttribution';

const MEAL_PLACEHOLDER =
  'Describe your meal using natural language.\n\nEg. 2 pieces of rye toast with natural peanut butter, scrambled eggs, ketchup, 5 pieces of bacon, and a glass of orange juice';
/** Room for both buttons. */
const LEAST_HEIGHT = 96;

const RECIPE_PLACEHOLDER =
  'Describe your recipe ingredients using natural language.\n\nEg. 1 cup of cheddar cheese, 3 large tomatoes, 4 eggs, 2 tablespoons of butter, etc.';

interface LogDescribeMealTextInputProps extends Pick<TextFieldProps, 'onFocus' | 'placeholder'> {
  inputRef?: RefObject<TextInput | null>;
  mealDescription: string;
  /**
   * Gets typed text after normalising, but whatever the buttons set is passed on as they give it.
   */
  onMealDescriptionChange: (description: string) => void;
  /** What the member can bring back when the field is empty. */
  previousMealDescription?: string;
  onSubmit: () => void;
  hideRestorePreviousDescriptionButton?: boolean;
  isRecipeMode?: boolean;
  /**
   * Has an effect in recipe mode alone.
   */
  recipePasteImportEnabled?: boolean;
}

/** The field in which the member tells what AI shall turn into foods. */
export function LogDescribeMealTextInput({
  inputRef,
  mealDescription,
  onMealDescriptionChange,
  previousMealDescription,
  onSubmit,
  onFocus,
  hideRestorePreviousDescriptionButton = false,
  isRecipeMode = false,
  recipePasteImportEnabled = false,
  placeholder = isRecipeMode ? RECIPE_PLACEHOLDER : MEAL_PLACEHOLDER,
}: LogDescribeMealTextInputProps) {
  // A ref, not state, because a second key press may come before the next render and must already
  // see the change. Nothing sets it back, so another submit needs a newly mounted field.
  const hasSubmitted = useRef(false);
  // Stays 0 until a layout with a real height has been measured.
  const [minHeight, setMinHeight] = useState(0);
  // The flag's value is turned into a plain boolean, since it also decides what is rendered.
  const hasAttribution = Boolean(useFeatureFlag('mobile_ai_food_logging_grok_4_3_20260606')) && !isRecipeMode;

  const change = (text: string) =>
    onMealDescriptionChange(normalizeAiDescribeInput(text, isRecipeMode && recipePasteImportEnabled));
  const keepRoom = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // Only the first height above 0 counts: 96 gives 120, and later layouts leave it at 120.
    // Without that, the larger field would be measured again and grow by 24 each time. A height of
    // 0 gives 0, so the next layout gets its chance.
    setMinHeight((known) => known || (height && height + 24));
  };
  // With submitBehavior set to newline the return key doesn't submit by itself, so Enter is caught
  // here as a key press.
  const submitOnce: TextFieldProps['onKeyPress'] = ({ nativeEvent }) => {
    // Whoever presses it twice in a hurry wants one analysis.
    if (nativeEvent.key !== 'Enter' || hasSubmitted.current) return;
    hasSubmitted.current = true;
    onSubmit();
  };

  return (
    <View>
      <SearchInput
        accessibilityLabel={isRecipeMode ? 'Recipe ingredients' : 'Meal description'}
        multiline
        onChangeText={change}
        onFocus={onFocus}
        onKeyPress={submitOnce}
        onLayout={keepRoom}
        placeholder={placeholder}
        ref={inputRef}
        returnKeyType="go"
        showIcon={false}
        style={styles.field}
        submitBehavior="newline"
        textInputStyle={[fitText, styles.text, hasAttribution && styles.aboveAttribution, { minHeight }]}
        value={mealDescription}
      />
      <DescriptionButtons
        description={mealDescription}
        hasRestoreButton={!hideRestorePreviousDescriptionButton}
        isRecipeMode={isRecipeMode}
        onChange={onMealDescriptionChange}
        previousDescription={previousMealDescription}
      />
      {hasAttribution && (
        <View pointerEvents="none" style={styles.attribution}>
          <GrokAttribution />
        </View>
      )}
    </View>
  );
}

/**
 * The bottom padding of 36 overrides the vertical 12 and keeps the text clear of the credit line,
 * which is pinned to the lower right corner.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'flex-start', minHeight: LEAST_HEIGHT },
  text: { paddingRight: 50, paddingVertical: 12, textAlignVertical: 'top' },
  aboveAttribution: { paddingBottom: 36 },
  attribution: { bottom: 12, position: 'absolute', right: 14 },
});
