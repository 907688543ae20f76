/*
 * Shows one food in a panel that slides up over the screen, with a unit picker, a quantity field
 * and a single button. The outer component stays mounted and decides from sourceItem alone whether
 * the panel is open; it also answers the back press and times the keyboard. Panel is rendered only
 * while there is an item and keeps the chosen serving through useServingSelection. What goes to
 * onAdd or onEdit is the item converted to that serving, and onClose follows at once. The list
 * that these actions work on comes from the item list context.
 */
import { type Ref, useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import type { ItemActions } from '@/data/logging-with-macros/LoggingWithMacrosActions';
import type { MealItem } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { SlideUpOverlay } from '@/design-system/layout/SlideUpOverlay';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { useBackPress } from '@/navigation/core/useBackPress';

import { useItemList } from '../_utils/ItemListContext';
import { FoodItemDetails } from './FoodItemDetails';
import { QuantityInputField } from './QuantityInputField';
import { ServingUnitPicker } from './ServingUnitPicker';
import { useServingSelection } from './useServingSelection';

const FOCUS_DELAY_MS = 500;

interface PanelProps {
  sourceItem: MealItem;
  /** The food of the meal that makes way for this one. */
  replacesFoodItemId?: string | null;
  isRecipeMode: boolean;
  onAdd: ItemActions['addFoodItem'];
  onEdit: ItemActions['editFoodItem'];
  onClose: ItemActions['closeFoodItemDetails'];
  /** What the meal or recipe holds already. */
  existingItems: readonly MealItem[];
  /**
   * True while an item is shown: Panel then leaves out the whole bar, so nothing can be added or
   * saved before the full item is there.
   */
  isFetchingFullItem?: boolean;
  quantityField: Ref<TextInput>;
}

/**
 * The overlay makes the field's ref itself, so callers don't pass one, and sourceItem is declared
 * anew because only the overlay accepts null.
 */
type FoodItemDetailsOverlayProps = Omit<PanelProps, 'quantityField' | 'sourceItem'> & {
  /** Without one the panel is closed. */
  sourceItem: MealItem | null;
};

/** All about one food, over the screen, and the serving in which it is added, changed or takes another's place. */
export function FoodItemDetailsOverlay({ sourceItem, ...panel }: FoodItemDetailsOverlayProps) {
  const { top } = useSafeAreaInsets();
  const list = useItemList();
  const quantityField = useFocusOnItem(sourceItem);
  // It listens from the start, so that the screen around the panel is asked first.
  useBackPress(() => {
    // Closing goes through the owner of sourceItem, as the panel has no open state of its own. The
    // result is true only if there was a panel to close.
    if (sourceItem) panel.onClose(list);
    return !!sourceItem;
  });
  // The blocking overlay covers the time before there is any item to show. Once there is one, the
  // same flag is handled inside Panel.
  return (
    <>
      {!sourceItem && panel.isFetchingFullItem && (
        <ContentBlockingOverlay message="Loading item's details..." />
      )}
      <SlideUpOverlay topInset={top}>
        {sourceItem && (
          <KeyboardShift topOffset={top}>
            <Panel {...panel} quantityField={quantityField} sourceItem={sourceItem} />
          </KeyboardShift>
        )}
      </SlideUpOverlay>
    </>
  );
}

/** Opens the keyboard for a food once its panel is there, and closes it with the panel. */
function useFocusOnItem(item: MealItem | null) {
  const field = useRef<TextInput>(null);
  const timeout = useTimeout();
  const wasOpen = useRef(false);
  useEffect(() => {
    // The ref is read when the timer fires, not when it is set, because the field isn't mounted
    // yet at this point. If there is still no field by then, as while the bar is left out, nothing
    // is focused.
    if (item) timeout.set({ callback: () => field.current?.focus(), delay: FOCUS_DELAY_MS });
    else {
      // A panel closed within the 500 ms must not bring up the keyboard afterwards.
      timeout.clear();
      // The effect also runs on mount without an item. Without this check it would then dismiss a
      // keyboard that belongs to the screen around it.
      if (wasOpen.current) Keyboard.dismiss();
    }
    // Set after the check above, so that the next run reads whether the panel was open before the
    // change.
    wasOpen.current = !!item;
  }, [item, timeout]);
  return field;
}

function Panel({
  sourceItem,
  replacesFoodItemId,
  isRecipeMode,
  onAdd,
  onEdit,
  onClose,
  existingItems,
  isFetchingFullItem = false,
  quantityField,
}: PanelProps) {
  const styles = createStyles(useTheme());
  const list = useItemList();
  const serving = useServingSelection(sourceItem);
  // Name, macros, weight and the item handed to the actions all come from the converted item, so
  // what is shown is what gets stored.
  const item = serving.convertedItem;
  // Several servings can share a unit name, and the picker uses the name as its key. For servings
  // in g, cup and g this gives g and cup, in that order; a single unit gets no picker.
  const units = [...new Set(item.servingUnits.map(({ unitName }) => unitName))];

  const target = isRecipeMode ? 'recipe' : 'meal';
  // A replacement never counts as an edit, even if the meal already holds a food with this id.
  const isEditing = !replacesFoodItemId && existingItems.some(({ id }) => id === sourceItem.id);
  const add = {
    buttonId: 'FoodItemDetails.addButton',
    title: `Add to ${target}`,
    act: () => void onAdd(list, item, `food-item-details-add-to-${target}-button`),
  };
  const replace = {
    ...add,
    title: 'Replace with this item',
    // Replacing is an add that also names the food to take out, so both go through onAdd.
    act: () =>
      void onAdd(list, item, 'food-item-details-replace-item', { replacesItemId: replacesFoodItemId }),
  };
  const edit = {
    buttonId: 'FoodItemDetails.editButton',
    title: 'Save changes',
    act: () => onEdit(list, item),
  };
  // With replacesFoodItemId set, isEditing is false and the choice falls to replace. Without it,
  // an id found in existingItems gives edit and an unknown one gives add. The act is split off
  // because the rest is spread onto the button as props.
  const { act, ...button } = isEditing ? edit : replacesFoodItemId ? replace : add;

  return (
    <>
      <FoodItemDetails
        barcode={item.barcode}
        isFetchingFullItem={isFetchingFullItem}
        isOpenFood={item.isOpenFood}
        isRecipeMode={isRecipeMode}
        itemBrand={item.brand}
        itemName={item.name}
        macrosForSelectedServing={item.macros}
        sourceItem={sourceItem}
        weightGramsForSelectedServing={item.serving.massGrams}
      />
      {!isFetchingFullItem && (
        <AboveKeyboardView style={styles.bar}>
          {units.length > 1 && (
            <ServingUnitPicker
              onPress={(unit) => {
                serving.setUnit(unit);
                posthogCaptureMacroTrackingEvent('Food Item Details - Changed Serving Unit', { unit });
              }}
              selectableUnits={units}
              selectedUnit={serving.unit}
            />
          )}
          <QuantityInputField
            accessibilityLabel="Quantity"
            onChangeText={(text) => {
              serving.setQuantityText(text);
              posthogCaptureMacroTrackingEvent('Food Item Details - Changed Quantity');
            }}
            placeholder="0"
            ref={quantityField}
            style={styles.inset}
            // While an amount is typed there can be none for a moment.
            unit={serving.cannotConvert ? item.serving.unit : serving.unit}
            value={serving.quantityText}
          />
          {serving.cannotConvert && (
            <Caption1 color="negative" style={styles.inset}>
              Can't convert to {serving.unit} for this item
            </Caption1>
          )}
          <TideraButton
            {...button}
            containerStyle={styles.inset}
            disabled={!serving.isValid}
            onPress={() => {
              // The action gets the item before the panel is told to close. An add is not awaited,
              // so the panel can close while it is still running.
              act();
              onClose(list);
            }}
            size="small"
          />
        </AboveKeyboardView>
      )}
    </>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  bar: { backgroundColor: colors.background.quaternary, gap: spacing.s, paddingTop: spacing.s },
  inset: { marginHorizontal: Layout.padding.screenHorizontal },
}));
