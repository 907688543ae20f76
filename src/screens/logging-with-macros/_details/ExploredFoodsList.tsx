/*
 * Draws a list of foods found for another food, with a heading, a way to reload and a plus button
 * on each row. It holds no state: what a press means is left to the component around it, which
 * passes the handlers in. The first load fills the place with a message, while a later one leaves
 * the foods in sight.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { FoodItemListItem } from '@/components/food/FoodItemListItem';
import { Layout } from '@/constants/Layout';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

/** What the lists that stand in the sheet of a food are given. */
export interface ExploredFoodsProps {
  foodName: string;
  /** The food of the meal from which the member set out. */
  logFoodItemId: string;
  /**
   * The list does not call this itself. The component around it has to do so in its own handlers.
   */
  closeModal: () => void;
  isLoading: boolean;
  reload: () => void;
  /**
   * May already hold foods while isLoading is true, as during a reload.
   */
  foodItemResults: FoodItemResult[];
}

/**
 * Takes only what is drawn. The id of the meal's food, closeModal and reload stay with the
 * component around it, so that one has to put them into its handlers.
 */
interface ExploredFoodsListProps extends Pick<
  ExploredFoodsProps,
  'foodItemResults' | 'foodName' | 'isLoading'
> {
  heading: string;
  loadingMessage: string;
  /** Without it the list cannot be asked for again. */
  onReload?: () => void;
  /**
   * Gets the very object from foodItemResults, so a handler that wants to change it should make a
   * copy.
   */
  onPress: (item: FoodItemResult) => void;
  onPressPlusButton: (item: FoodItemResult) => void;
  /**
   * Taken from the row's own props, so the names allowed here follow those of FoodItemListItem.
   */
  addIconName?: ComponentProps<typeof FoodItemListItem>['addIconName'];
  /**
   * Comes below the rows, and is not drawn during a first load.
   */
  children?: ReactNode;
}

/** Foods that the food database names for another one. */
export function ExploredFoodsList({
  foodItemResults,
  foodName,
  isLoading,
  heading,
  loadingMessage,
  onReload,
  onPress,
  onPressPlusButton,
  addIconName,
  children,
}: ExploredFoodsListProps) {
  const styles = createStyles(useTheme());
  // With no foods yet, a load shows only the message. With 5 foods and isLoading true this is
  // passed by: the 5 rows stay, and the small indicator takes the place of the refresh button.
  if (isLoading && foodItemResults.length === 0)
    return (
      <View accessibilityLiveRegion="polite" style={styles.loading}>
        <LoadingIndicator style={styles.indicator} />
        <Callout color="secondary" style={styles.message}>
          {loadingMessage}
        </Callout>
      </View>
    );
  // After a load without results only the heading, the refresh button if there is one, and the
  // children remain. The index is part of each row's key because two results can share provider id
  // and name, and equal keys would confuse React.
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.heading}>
          <Footnote color="tertiary">{heading}</Footnote>
          <FootnoteStrong>{foodName}</FootnoteStrong>
        </View>
        {isLoading ? (
          <LoadingIndicator style={styles.indicator} />
        ) : (
          onReload && (
            <IconOpacityButton
              accessibilityLabel="Refresh"
              buttonId="SubIngredientsList.reloadResultsButton"
              name="refresh"
              onPress={onReload}
            />
          )
        )}
      </View>
      <Separated>
        {foodItemResults.map((item, index) => (
          <FoodItemListItem
            addIconName={addIconName}
            iconUrl={item.iconUrl}
            key={`${item.providerId}.${item.name}.${index}`}
            macros={item.macros}
            name={item.name}
            onPress={() => onPress(item)}
            onPressPlusButton={() => onPressPlusButton(item)}
            provider={item.provider}
            serving={item.serving}
          />
        ))}
      </Separated>
      {children}
    </View>
  );
}

/**
 * The minHeight of the header keeps its height from falling below 44 when neither the button nor
 * the indicator stands in it. The loading view takes a quarter of the screen, so the sheet has
 * some height before the foods come.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  loading: {
    alignItems: 'center',
    gap: spacing.m,
    height: Layout.screen.height / 4,
    justifyContent: 'center',
    paddingHorizontal: spacing.l,
  },
  indicator: { flex: 0 },
  message: { textAlign: 'center' },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    minHeight: 44,
    paddingBottom: spacing.s,
    paddingHorizontal: spacing.m,
  },
  heading: { flex: 1 },
}));
