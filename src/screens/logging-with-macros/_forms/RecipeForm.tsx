/*
 * Edits a recipe whose state lives in two places: the name and number of servings in the local
 * form state, the ingredients in the shared store. Saving passes through a chain that stops at the
 * first step with a truthy answer: analysis of described ingredients, then the explanation of what
 * is missing, then the save itself. Leaving compares both places with what they held at the start.
 * While ingredients are being added, the same header stays in use, but offers Done instead of the
 * way back and disables Save.
 */
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { BackButton } from '@/design-system/buttons/BackButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Headline } from '@/design-system/typography/Headline';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { useBackPress } from '@/navigation/core/useBackPress';
import { alert } from '@/platform/alert';

import { QuantityInputField } from '../_details/QuantityInputField';
import { readTypedNumber } from './fieldRules';
import { FormHeader } from './FormHeader';
import { RecipeIngredients } from './RecipeIngredients';
import { RecipeIngredientSelectionOverlay } from './RecipeIngredientSelectionOverlay';
import {
  getMacrosPerRecipeServing,
  getRecipeInitialValues,
  RecipeFormValidationSchema as SCHEMA,
} from './recipeValues';
import { TextInputField } from './TextInputField';
import { TextInputFieldWithLabel } from './TextInputFieldWithLabel';
import { hasDescribedIngredients, useAnalyzeIngredientsFirst } from './useAnalyzeIngredientsFirst';
import { type FormState, useFormState } from './useFormState';
import { useSaveRecipe } from './useSaveRecipe';

type RecipeFormState = FormState<typeof SCHEMA>;

/**
 * Reads the store at the moment of the call, without a subscription. Handlers thus see the present
 * list, though RecipeForm itself does not subscribe to it.
 */
const getIngredients = () => useLoggingWithMacrosState.getState().recipeFormIngredients;
const hasIngredients = () => getIngredients().length > 0;

/** Says what is still missing; false when nothing is. */
function explainMissing(form: RecipeFormState): boolean {
  // Ingredients are no part of the form's schema, so a valid form alone is not enough.
  if (form.isValid && hasIngredients()) return false;
  // Fields that were never visited must count as touched too, or a press on Save could leave their
  // errors unshown.
  form.touchAll();
  // One toast names one problem, the name before the servings. Missing ingredients go before both:
  // with no name and no ingredients, the toast asks for an ingredient.
  const problem = form.getError('name') ?? form.getError('numberOfServings');
  if (!hasIngredients())
    Toast.show({ type: 'error', text1: 'Please add at least one ingredient to this recipe.' });
  else Toast.show({ type: 'error', text1: 'Please review and correct the error:', text2: problem });
  return true;
}

/** Makes a recipe or changes one, while the meal below waits. */
export function RecipeForm() {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  // Taken once, when the form mounts, so the recipe being edited stays the same for as long as the
  // form is open. Null means a new recipe, which changes the title and leaves out the delete
  // button.
  const [recipe] = useState(() => useLoggingWithMacrosState.getState().recipeFormData ?? null);
  // The list as it was on opening, kept as the yardstick for unsaved changes in leave.
  const [firstIngredients] = useState(getIngredients);
  const form = useFormState(SCHEMA, () => getRecipeInitialValues(recipe));
  const { isSaving, save } = useSaveRecipe(recipe);
  const analyzeFirst = useAnalyzeIngredientsFirst();
  const isAdding = useLoggingWithMacrosState((state) => state.recipeIngredientSelectionOverlayIsVisible);
  const { closeRecipeIngredientSelectionOverlay, hideRecipeForm, showDeleteRecipeConfirmationAlert } =
    useLoggingWithMacrosState.getState();
  // The empty dependency list matters: it closes a keyboard left open by what lies below, once.
  // Run after each render, it would close the keyboard while the member types.
  useEffect(() => Keyboard.dismiss(), []);

  const leave = () => {
    // A running save must not lose its form, so both the back button and the back press do nothing
    // until it ends.
    if (isSaving) return;
    // The form knows only of its typed fields, so described and chosen ingredients are checked
    // separately. The lists are compared by content: one that ends up equal to the first, even as
    // another array, raises no question.
    const isChanged =
      form.isDirty || hasDescribedIngredients() || !isEqual(getIngredients(), firstIngredients);
    if (!isChanged) return hideRecipeForm();
    alert('Discard Unsaved Changes?', 'Are you sure you want to discard the changes to this recipe?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: hideRecipeForm },
    ]);
  };
  // True is returned whatever leave does, also when it only asks or when a save holds it back.
  useBackPress(() => {
    leave();
    return true;
  });

  return (
    <>
      <KeyboardShift topOffset={top}>
        <FormHeader
          isSaveDisabled={isAdding || isSaving}
          leftButton={
            isAdding ? (
              <InlineTextButton
                buttonId="CustomFoodItemForm.DoneAddingIngredientsButton"
                label="Done"
                onPress={closeRecipeIngredientSelectionOverlay}
                style={styles.done}
              />
            ) : (
              <BackButton buttonId="CustomFoodItemForm.BackButton" onPress={leave} />
            )
          }
          onSave={() => void (analyzeFirst() || explainMissing(form) || save(form.values))}
          saveButtonId="CustomFoodItemForm.SaveButton"
          title={isAdding ? 'Add ingredients' : recipe ? 'Edit recipe' : 'Create new recipe'}
        />
        <TideraScrollView
          contentContainerStyle={{ paddingBottom: bottom }}
          keyboardShouldPersistTaps="handled">
          <View>
            <RecipeFields form={form} />
            <MacrosPerServing form={form} />
            <RecipeIngredients />
            {recipe && (
              <TideraButton
                buttonId="NewRecipeForm.DeleteRecipeButton"
                containerStyle={styles.delete}
                onPress={() => showDeleteRecipeConfirmationAlert(recipe.recipeId, 'recipe-form')}
                size="small"
                title="Delete Recipe"
                type="negative"
              />
            )}
          </View>
        </TideraScrollView>
      </KeyboardShift>
      <RecipeIngredientSelectionOverlay />
      {isSaving && <ContentBlockingOverlay message="Saving recipe..." />}
    </>
  );
}

function RecipeFields({ form }: { form: RecipeFormState }) {
  const styles = createStyles(useTheme());
  // The inputs keep their own text. They start from the initial value, turned into text as a
  // stored number of servings may be a number, and then report each change to the form. The form's
  // current values are not written back into them.
  const inputOf = (key: keyof typeof SCHEMA) => ({
    accessibilityLabel: SCHEMA[key].label,
    defaultValue: form.initialValues[key]?.toString(),
    onBlur: () => form.blur(key),
    onChangeText: (text: string) => form.change(key, text),
    placeholder: SCHEMA[key].placeholder,
  });
  return (
    <View style={styles.fields}>
      <TextInputFieldWithLabel
        errorMessage={form.getShownError('name')}
        inputField={<TextInputField {...inputOf('name')} autoCapitalize="words" multiline spellCheck />}
        isRequired
        label={SCHEMA.name.label}
      />
      <TextInputFieldWithLabel
        errorMessage={form.getShownError('numberOfServings')}
        // Its example has to fit on one line.
        inputField={<QuantityInputField {...inputOf('numberOfServings')} maxFontSizeMultiplier={1.1} />}
        isRequired
        label={SCHEMA.numberOfServings.label}
      />
    </View>
  );
}

/** It follows each key, also while the number of servings is not there yet. */
function MacrosPerServing({ form }: { form: RecipeFormState }) {
  const styles = createStyles(useTheme());
  const ingredients = useLoggingWithMacrosState((state) => state.recipeFormIngredients);
  if (!ingredients.length) return null;
  // Below 1 the preview counts one serving, so it never divides by zero or shows more than the
  // whole recipe. Typing "0,5" or "abc" gives 1, while "1,5" gives 1.5.
  const servings = Math.max(readTypedNumber(form.values.numberOfServings, 1), 1);
  const total = getTotalMacros(ingredients.map(({ macros }) => macros));
  return (
    <View style={styles.macros}>
      <Headline accessibilityRole="header" color="secondary">
        Macros per serving
      </Headline>
      <MacrosSummary macros={getMacrosPerRecipeServing(total, servings)} type="tiled" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  done: { paddingHorizontal: spacing.s },
  fields: { padding: spacing.m, paddingBottom: 0 },
  macros: { gap: spacing.s, marginBottom: spacing.l, marginHorizontal: spacing.m },
  delete: { alignSelf: 'center', marginVertical: spacing.l, width: '70%' },
}));
