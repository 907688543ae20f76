/*
 * Puts a closable explanation and a create button above the member's foods or recipes. The mode
 * picks one of two headers of the same build, each with its own text, persistence key and form in
 * the store. The recipe header also looks at the list that items are being added to, because a
 * recipe cannot be started from within another.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { DismissibleInfoCallout } from '@/design-system/layout/DismissibleInfoCallout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { alert } from '@/platform/alert';

import { useItemList } from '../../_utils/ItemListContext';

/**
 * The empty line inside the template literal is part of the text and parts the two paragraphs.
 */
const FOODS_MESSAGE = `Create a custom food when you're unable to find an item in the food database. Once created, your custom foods will show up when using Search or Barcode!

Tap the 'Create new food item' button below to get started.`;
const RECIPES_MESSAGE = `Create a recipe when you want to save a collection of foods as a single item with an easy to change serving amount. Your recipes will show up in search results!

Tap the 'Create new recipe' button below to get started.`;

/**
 * Has no condition to check: a custom food may be started from whichever list is being filled.
 */
function CustomFoodsHeaderContent() {
  const styles = createStyles(useTheme());
  // Selecting this one function keeps the header from rendering again when other parts of the
  // store change.
  const showCustomFoodItemForm = useLoggingWithMacrosState((state) => state.showCustomFoodItemForm);
  return (
    <View style={styles.header}>
      <DismissibleInfoCallout
        message={FOODS_MESSAGE}
        persistenceKey="CustomFoods.HowToUse"
        title="How to use custom foods"
      />
      <TideraButton
        buttonId="CustomFoods.CreateNewFoodButton"
        onPress={() => showCustomFoodItemForm()}
        size="small"
        style={styles.create}
        title="Create new food"
        type="tinted"
      />
    </View>
  );
}

/**
 * Keeps its button pressable while a recipe is being made, so that a press can say why it is
 * refused.
 */
function RecipesHeaderContent() {
  const styles = createStyles(useTheme());
  // The context names the list that receives the items. 'recipeFormIngredients' means that a
  // recipe form is open and is being filled.
  const isMakingOne = useItemList() === 'recipeFormIngredients';
  const showRecipeForm = useLoggingWithMacrosState((state) => state.showRecipeForm);
  // The check comes before showRecipeForm, so the recipe in progress is not disturbed by a second
  // form.
  const create = () => {
    if (isMakingOne) alert('Unable to create a new recipe while already creating/editing a recipe.');
    else showRecipeForm();
  };
  return (
    <View style={styles.header}>
      <DismissibleInfoCallout
        message={RECIPES_MESSAGE}
        persistenceKey="CustomFoods.Recipes.HowToUse"
        title="How to use recipes"
      />
      <TideraButton
        buttonId="CustomFoods.CreateNewRecipeButton"
        onPress={create}
        size="small"
        style={[styles.create, isMakingOne && styles.refused]}
        title="Create new recipe"
        type="tinted"
      />
    </View>
  );
}

/** Explains the list and adds to it. */
export const ListHeaderContent = ({ mode }: { mode: CustomTabMode }) =>
  mode === 'recipes' ? <RecipesHeaderContent /> : <CustomFoodsHeaderContent />;

/**
 * The refused style comes last in the button's style array and dims it without disabling it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: {
    gap: spacing.sm,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: spacing.sm,
  },
  create: { alignSelf: 'flex-end' },
  refused: { opacity: 0.4 },
}));
