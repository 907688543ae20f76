/*
 * Shows one of two lists of foods in a bottom sheet, depending on the active mode. The state comes
 * from outside as the result of useExploredFoods, and this component only passes it on. The close
 * button, the backdrop, a swipe, the lists and the toast all use the same close function.
 */
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { AlternativesList } from './AlternativesList';
import { FoodItemAddedToast } from './FoodItemAddedToast';
import { SubItemsList } from './SubItemsList';
import type { useExploredFoods } from './useExploredFoods';

interface ExploredFoodsSheetProps {
  /**
   * The caller runs the hook and so owns the state. Here only its type is imported.
   */
  explored: ReturnType<typeof useExploredFoods>;
  foodName: string;
  logFoodItemId: string;
}

/** Shows what can take a food's place, or what is in it. */
export function ExploredFoodsSheet({ explored, ...food }: ExploredFoodsSheetProps) {
  const styles = createStyles(useTheme());
  const { activeListMode, close, foodItemResults, isLoading, isVisible, reload } = explored;
  // Both lists take the same props: food brings foodName and logFoodItemId, and close goes in
  // under the name closeModal.
  const list = { ...food, foodItemResults, isLoading, reload, closeModal: close };
  // The key makes React build SubItemsList anew when the mode changes, so nothing it holds for one
  // mode is carried into another. Every mode except 'ai-alternatives' ends there, and every one
  // except 'known-sub-items' is then shown as 'possible'.
  return (
    <BottomSheetModal isVisible={isVisible} onBackdropPress={close} onSwipeComplete={close} showTopSwipeBar>
      <View style={styles.top}>
        <CloseButton
          buttonId="LoggingFoodItemListItemMenuPressable.AlternativesModal.closeButton"
          iconProps={{ size: 16 }}
          onPress={close}
          style={styles.close}
        />
      </View>
      {activeListMode === 'ai-alternatives' ? (
        <AlternativesList {...list} />
      ) : (
        <SubItemsList
          {...list}
          key={activeListMode}
          mode={activeListMode === 'known-sub-items' ? 'known' : 'possible'}
        />
      )}
      <FoodItemAddedToast onReview={close} />
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  top: { alignItems: 'flex-end', paddingHorizontal: spacing.m, paddingTop: spacing.s },
  close: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
}));
