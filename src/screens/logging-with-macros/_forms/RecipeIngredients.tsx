/*
 * Shows the recipe's ingredients from the shared store under a heading with their number, a
 * dismissible hint and a button. The button only calls a store action, and what is added comes
 * back through the list that is read here. No copy is kept locally, so the macros per serving in
 * RecipeForm follow the same list.
 */
import { View } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { DismissibleInfoCallout } from '@/design-system/layout/DismissibleInfoCallout';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { plural } from '@/lib/plural';

import { ListItem } from '../_review/ListItem';

/** What the recipe is made of, and the way to add more. */
export function RecipeIngredients() {
  const styles = createStyles(useTheme());
  // Both the count and the rows come from this one value and so cannot disagree. Rows are keyed by
  // item id, which must be unique within the recipe.
  const ingredients = useLoggingWithMacrosState((state) => state.recipeFormIngredients);
  const addIngredients = useLoggingWithMacrosState((state) => state.goToAddRecipeIngredients);
  // Zero is falsy, so an empty recipe reads "No" where the number would stand.
  const { length } = ingredients;
  return (
    <View>
      <View style={styles.header}>
        <Headline accessibilityRole="header" color="secondary">
          {length || 'No'} {plural(length, 'Ingredient')}
        </Headline>
        <DismissibleInfoCallout
          message="Add each recipe ingredient and set the appropriate quantity for each. Their combined macronutrients will be automatically rolled up to the recipe."
          persistenceKey="NewRecipeForm.AddIngredientsCallout"
        />
        <TideraButton
          buttonId="NewRecipeForm.AddIngredientsButton"
          containerStyle={styles.button}
          onPress={addIngredients}
          size="medium"
          title="Add Ingredients"
          type="tinted"
        />
      </View>
      <Separated>
        {ingredients.map((item) => (
          <ListItem item={item} key={item.id} />
        ))}
      </Separated>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { gap: spacing.m, marginBottom: spacing.m, marginHorizontal: spacing.m },
  button: { alignSelf: 'center', width: '70%' },
}));
