/*
 * Shows the key attributes and ingredients that useFoodEvaluationData finds for a food. While the
 * attributes are being worked out a loading view stands in for everything, and afterwards each
 * section is drawn only if it has something to show. An error goes to a toast and not into the
 * layout.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

import { IngredientsList } from './IngredientsList';
import { LoadingInsights } from './LoadingInsights';
import { useFoodEvaluationData } from './useFoodEvaluationData';

/** What stands out about a food, and what is in it. */
export function FoodEvaluation({ foodItem }: { foodItem: FoodItemResult }) {
  const styles = createStyles(useTheme());
  const { attributes, error, footer, ingredients, isLoadingCalculatedAttributes } =
    useFoodEvaluationData(foodItem);
  // Showing a toast is a side effect, so it must not happen during rendering. With error as the
  // only dependency, the toast comes once for each new error and not at every render.
  useEffect(() => {
    if (!error) return;
    Toast.show({ type: 'error', text1: 'Unable to evaluate food item', text2: 'Please try again later' });
  }, [error]);

  // Has to stay below the hooks, which must run in the same order at each render.
  if (isLoadingCalculatedAttributes) return <LoadingInsights isLoading />;
  // After an error this part is still drawn with whatever the hook returned. A footer alone is
  // enough for the ingredients section. The comparison with 0 matters, since a bare length of 0
  // would itself be rendered, and React Native does not allow that outside a text. The display
  // names serve as keys and so must differ.
  return (
    <View style={styles.evaluation}>
      {attributes.length > 0 && (
        <View style={styles.section}>
          <Eyebrow color="tertiary">Key attributes</Eyebrow>
          <View style={styles.tags}>
            {attributes.map(({ displayName }) => (
              <Control elementId={`foodEvaluation.attribute.${displayName}`} key={displayName}>
                <GlassBorder borderRadius={8} style={styles.tag}>
                  <FootnoteStrong color="secondary">{displayName}</FootnoteStrong>
                </GlassBorder>
              </Control>
            ))}
          </View>
        </View>
      )}
      {(ingredients.length > 0 || footer) && (
        <View style={styles.section}>
          <Eyebrow color="tertiary">Ingredients</Eyebrow>
          <IngredientsList footer={footer} ingredients={ingredients} />
        </View>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  evaluation: { gap: spacing.m },
  section: { gap: spacing.s },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  tag: { backgroundColor: colors.background.glass, paddingHorizontal: 10, paddingVertical: 6 },
}));
