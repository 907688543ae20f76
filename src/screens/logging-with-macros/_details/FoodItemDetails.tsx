/*
 * Shows one food for the chosen serving, with a header to go back or delete, and below it the
 * weight, macros and further facts. The amounts come in ready-made from the caller, while the
 * source item tells where the food is from. Its provider decides about the evaluation and the edit
 * button, and together with the member's own foods in the store it decides about deletion. Recipe
 * mode leaves out the habits and the edit button.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { Layout } from '@/constants/Layout';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { NutrientsProvider } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { BackButton } from '@/design-system/buttons/BackButton';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { formatNumber } from '@/lib/formatNumber';
import type { Macros } from '@/lib/macros/Macros';

import { MacrosHabitsCarousel } from '../_habits/MacrosHabitsCarousel';
import { useItemList } from '../_utils/ItemListContext';
import { FoodEvaluation } from './FoodEvaluation';
import { OpenFoodAttribution } from './OpenFoodAttribution';

interface FoodItemDetailsProps {
  style?: StyleProp<ViewStyle>;
  /**
   * The name and brand in the header come from these two props and not from sourceItem.
   */
  itemName: string;
  itemBrand?: string;
  isOpenFood: boolean;
  barcode?: string;
  /**
   * Must already be worked out for the chosen serving, as nothing is scaled here.
   */
  macrosForSelectedServing: Macros;
  /**
   * Undefined is shown as '---', while 0 is a real weight and is formatted as a number.
   */
  weightGramsForSelectedServing?: number;
  /** As it was before the member chose a serving. */
  sourceItem: FoodItemResult;
  /**
   * While true, an overlay blocks the body. The header lies outside it, so the member can still go
   * back.
   */
  isFetchingFullItem: boolean;
  /**
   * Swaps the habits carousel for plain macro tiles and takes the edit button away.
   */
  isRecipeMode: boolean;
}

/** What is known of a food, for the serving that the member has chosen. */
export function FoodItemDetails({
  style,
  itemName,
  itemBrand,
  isOpenFood,
  barcode,
  macrosForSelectedServing,
  weightGramsForSelectedServing: grams,
  sourceItem,
  isFetchingFullItem,
  isRecipeMode,
}: FoodItemDetailsProps) {
  const styles = createStyles(useTheme());
  // Only foods from Nutritionix get an evaluation. The carousel is given the same macros twice, as
  // its value and as its preview. Because keyboardShouldPersistTaps is 'handled', a press on a
  // button counts at once even while the keyboard is open.
  return (
    <View style={[styles.details, style]}>
      <Header brand={itemBrand} name={itemName} sourceItem={sourceItem} />
      <View style={styles.body}>
        <TideraScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Headline color="tertiary" style={styles.centered}>
            {grams === undefined ? '---' : formatNumber(grams, 3)} g
          </Headline>
          {barcode && (
            <View>
              <Caption1 color="tertiary" style={styles.centered}>
                Barcode
              </Caption1>
              <Body style={styles.centered}>{barcode}</Body>
            </View>
          )}
          {isRecipeMode ? (
            <MacrosSummary macros={macrosForSelectedServing} type="tiled" />
          ) : (
            <MacrosHabitsCarousel
              macros={macrosForSelectedServing}
              previewMacros={macrosForSelectedServing}
              style={styles.carousel}
            />
          )}
          {sourceItem.provider === NutrientsProvider.Nutritionix && <FoodEvaluation foodItem={sourceItem} />}
          {!isRecipeMode && <EditSourceButton item={sourceItem} />}
          {isOpenFood && <OpenFoodAttribution />}
        </TideraScrollView>
        {isFetchingFullItem && <ContentBlockingOverlay message="Loading item's details..." />}
      </View>
    </View>
  );
}

/** Whether the member can change or delete it. The ingredients of their recipes only look like foods of their own. */
const useIsOwnFood = ({ provider, providerId }: FoodItemResult): boolean =>
  useLoggingWithMacrosState(
    ({ usersCustomFoodItems }) =>
      provider === NutrientsProvider.UserFoodItems &&
      usersCustomFoodItems.some(({ userFoodItemId }) => userFoodItemId === providerId),
  );

interface HeaderProps {
  name: string;
  brand?: string;
  /**
   * Needed for its provider and providerId, which settle ownership and name the food to delete.
   */
  sourceItem: FoodItemResult;
}

function Header({ name, brand, sourceItem }: HeaderProps) {
  const styles = createStyles(useTheme());
  // True only if the provider is UserFoodItems and the id is among the member's custom foods. An
  // ingredient of a recipe can have that provider without being in the list, and then gets no
  // delete button.
  const isOwnFood = useIsOwnFood(sourceItem);
  const list = useItemList();
  const close = useLoggingWithMacrosState((state) => state.closeFoodItemDetails);
  const confirmDeletion = useLoggingWithMacrosState((state) => state.showDeleteUserFoodItemConfirmationAlert);
  // The right side is drawn even when it is empty. Both sides are 32 wide, so the name stays in
  // the middle whether or not there is a button.
  return (
    <View style={styles.header}>
      <BackButton
        buttonId="FoodItemDetails.backButton"
        containerStyle={styles.side}
        onPress={() => close(list)}
      />
      <View style={styles.names}>
        <Headline accessibilityRole="header" style={styles.centered}>
          {name}
        </Headline>
        {brand && (
          <Footnote color="tertiary" style={styles.centered}>
            {brand}
          </Footnote>
        )}
      </View>
      <View style={styles.side}>
        {isOwnFood && (
          <IconOpacityButton
            accessibilityLabel="Delete custom item"
            buttonId="FoodItemDetails.deleteFoodItemButton"
            name="delete-forever"
            onPress={() => confirmDeletion(sourceItem.providerId, 'food-item-details')}
          />
        )}
      </View>
    </View>
  );
}

/** Leads to the form of a food or recipe of the member's own, or makes one of a food from outside. */
function EditSourceButton({ item }: { item: FoodItemResult }) {
  const styles = createStyles(useTheme());
  const isOwnFood = useIsOwnFood(item);
  // Three actions for three kinds of food: the first two open something that exists and need only
  // its id, while the third starts from the food itself.
  const editFood = useLoggingWithMacrosState((state) => state.goToEditCustomFoodItem);
  const editRecipe = useLoggingWithMacrosState((state) => state.goToEditUserRecipe);
  const makeOwn = useLoggingWithMacrosState((state) => state.createCustomFoodItemFromProviderFoodItem);

  // Shared by Passio and Nutritionix, so both have the same button id, title and action.
  const edit = {
    buttonId: 'FoodItemSummary.editPassioOrNutritionixFoodItemButton',
    title: 'Edit this item',
    // Passes the whole item, because its contents are what the new custom food is made from.
    onPress: () => makeOwn(item),
  };
  // A table from provider to button. It is partial, so a provider that is not listed gives
  // undefined and no button, and so does a UserFoodItems food that is not the member's own. It is
  // built at each render because the handlers use the current item.
  const buttons: { [Provider in NutrientsProvider]?: typeof edit } = {
    [NutrientsProvider.UserFoodItems]: isOwnFood
      ? {
          buttonId: 'FoodItemSummary.editCustomFoodItemButton',
          title: 'Edit this custom item',
          // This providerId has just been matched with a userFoodItemId by useIsOwnFood, so it
          // names a custom food that is in the store.
          onPress: () => editFood(item.providerId),
        }
      : undefined,
    [NutrientsProvider.UserRecipes]: {
      buttonId: 'FoodItemSummary.editCustomRecipeItemButton',
      title: 'Edit this custom recipe',
      // Recipes are not checked for ownership: the provider alone brings up this button.
      onPress: () => editRecipe(item.providerId),
    },
    [NutrientsProvider.Passio]: edit,
    [NutrientsProvider.Nutritionix]: edit,
  };
  // For a Passio food this is the shared edit button. For a food with the provider UserFoodItems
  // that is missing from the store's list it is undefined, and the component draws nothing.
  const button = buttons[item.provider];
  return button ? <TideraButton {...button} containerStyle={styles.edit} size="small" type="tinted" /> : null;
}

/**
 * The details and the body both have flex 1, so the scroll view gets the height that the header
 * leaves, and long content scrolls beneath a header that stays in place.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  details: { flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: spacing.s,
  },
  side: { alignItems: 'flex-start', width: 32 },
  names: { flex: 1, paddingHorizontal: spacing.s },
  centered: { textAlign: 'center' },
  body: { flex: 1 },
  content: {
    gap: spacing.m,
    paddingBottom: spacing.l,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.s,
  },
  // Its pages are as wide as the screen.
  carousel: { marginHorizontal: -Layout.padding.screenHorizontal },
  edit: { alignSelf: 'center' },
}));
