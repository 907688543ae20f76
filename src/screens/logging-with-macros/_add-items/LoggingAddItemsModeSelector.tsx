/*
 * Connects the row of mode buttons to the store, for a log as well as for a recipe's ingredients.
 * usageType decides which modes are offered, which stored mode is highlighted and which pair of
 * store actions a press runs. For a log, the variant used when reviewing highlights nothing and
 * adds a label that leads back to adding items.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { LOG_INPUT_MODES, type LogInputMode } from '@/navigation/core/logInputModes';

import { ADD_ITEMS_LABEL_HEIGHT } from '../_utils/loggingHeights';
import { LoggingInputModeSelector } from './LoggingInputModeSelector';

/**
 * Made once, outside the component, so the list gets the same array on every render.
 */
const RECIPE_MODES = LOG_INPUT_MODES.filter((mode) => mode !== 'imageDetect');

interface LoggingAddItemsModeSelectorProps {
  /** What the items are added to. */
  usageType: 'log' | 'recipeIngredient';
  /** Stands over the minimized sheet, and says what it is for. */
  isUsedWhenReviewing?: boolean;
}

/** Chooses how items are added, and brings the panel of that mode up. */
export const LoggingAddItemsModeSelector = memo(function LoggingAddItemsModeSelector({
  usageType,
  isUsedWhenReviewing = false,
}: LoggingAddItemsModeSelectorProps) {
  const styles = createStyles(useTheme());
  const isForLog = usageType === 'log';
  // Undefined leaves all buttons without a highlight. That is the case for a log under review,
  // where no panel is open, and for the strip at any time. A recipe keeps its highlight
  // throughout.
  const selectedMode = useLoggingWithMacrosState((state) => {
    if (!isForLog) return state.recipeIngredientAddItemsMode;
    return isUsedWhenReviewing || state.isReviewingLog ? undefined : state.selectedAddItemsMode;
  });

  // The mode is stored before the move, so the right panel is already selected when the sheet
  // comes up. Pressing the mode that is already stored still makes the move.
  const selectMode = (mode: LogInputMode) => {
    const state = useLoggingWithMacrosState.getState();
    if (isForLog) {
      state.setSelectedAddItemsMode(mode);
      state.goToAddItems();
    } else {
      state.setSelectedRecipeIngredientAddItemsMode(mode);
      state.goToAddRecipeIngredients();
    }
  };
  return (
    <View style={styles.ground}>
      {isUsedWhenReviewing && isForLog && <AddItemsButton />}
      <LoggingInputModeSelector
        modes={isForLog ? LOG_INPUT_MODES : RECIPE_MODES}
        onSelectMode={selectMode}
        selectedMode={selectedMode}
      />
    </View>
  );
});

/**
 * Goes to adding items without setting a mode, unlike the buttons beneath it.
 */
function AddItemsButton() {
  const styles = createStyles(useTheme());
  // Selects a yes or no instead of the count, so going from 2 items to 3 doesn't draw the label
  // anew.
  const hasItems = useLoggingWithMacrosState((state) => state.derived.logFoodItemsCount > 0);
  const goToAddItems = useLoggingWithMacrosState((state) => state.goToAddItems);
  return (
    <OpacityButton
      buttonId="LoggingAddItemsModeSelector.AddAdditionalItemsButton"
      onPress={goToAddItems}
      style={styles.label}>
      <Eyebrow allowFontScaling={false} color="interactive">
        {hasItems ? 'Add additional items' : 'Add items'}
      </Eyebrow>
    </OpacityButton>
  );
}

/**
 * The label has a fixed height, and its text has font scaling turned off, so a larger system font
 * can't outgrow it.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  ground: { backgroundColor: dark ? colors.background.quaternary : colors.background.tertiary },
  label: { alignItems: 'center', height: ADD_ITEMS_LABEL_HEIGHT, justifyContent: 'flex-end' },
}));
