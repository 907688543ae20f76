import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { isValidInputMode } from '@/navigation/core/logInputModes';
import type { RouteOf } from '@/navigation/core/routes';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { Reachable } from '@/platform/Reachable';

import { LoggingFoodItemSelectionOverlay } from './_add-items/LoggingFoodItemSelectionOverlay';
import { CameraModal } from './_camera/CameraModal';
import { FoodItemAddedToast } from './_details/FoodItemAddedToast';
import { LogFoodItemDetailsOverlay } from './_details/LogFoodItemDetailsOverlay';
import { CustomItemCreationFormOverlay } from './_forms/CustomItemCreationFormOverlay';
import { LogWithMacrosReviewWithHeader } from './_review/LogWithMacrosReviewWithHeader';
import { MainLoggingFlowLogTimePickerModal } from './_review/MainLoggingFlowLogTimePickerModal';
import { OnboardingVideoModal } from './_review/OnboardingVideoModal';
import {
  confirmLeaveLoggingWithMacrosIfNeeded,
  consumeDetailedLoggingDiscardNavigationPending,
  isMealHeld,
} from './_utils/leaveRules';
import { useLoggingHeaderHeight } from './_utils/loggingHeights';

/** The last meal stays on view while the screen closes. */
const RESET_DELAY_MS = 500;

/** Builds a meal item by item. */
export function DetailedLoggingWithMacros() {
  useMealOfRoute();
  // Drawn before, all would be drawn twice: the panel of another mode would come first.
  const hasMeal = useLoggingWithMacrosState(({ draft }) => draft !== '');
  return hasMeal && <OpenMeal />;
}

/** Its layers know the meal's store, not one another. */
function OpenMeal() {
  useLeaveGuard({ mustAsk: isMealHeld, ask: confirmLeaveLoggingWithMacrosIfNeeded });
  const headerHeight = useLoggingHeaderHeight();
  const isSaving = useLoggingWithMacrosState((state) => state.isSavingLog);
  // A screen reader would go through the meal before it came to the panel over it.
  const isCovered = useLoggingWithMacrosState(
    (state) => !!state.focusedLogFoodItem || state.recipeFormIsVisible || state.customFoodItemFormIsVisible,
  );
  return (
    <View style={styles.screen}>
      <Reachable style={styles.screen} when={!isCovered}>
        <LogWithMacrosReviewWithHeader />
        <LoggingFoodItemSelectionOverlay />
      </Reachable>
      <LogFoodItemDetailsOverlay />
      <CustomItemCreationFormOverlay />
      {isSaving && <ContentBlockingOverlay message="Saving meal..." topInset={headerHeight} />}
      <MainLoggingFlowLogTimePickerModal />
      <CameraModal />
      <OnboardingVideoModal />
      <AddedToast />
    </View>
  );
}

/** Out of the meal's sight, tells that a food has come into it. */
function AddedToast() {
  const isReviewing = useLoggingWithMacrosState((state) => state.isReviewingLog);
  return isReviewing ? null : <FoodItemAddedToast />;
}

/** Puts the meal that the route names into the store, or a new one, and forgets it after the screen. */
function useMealOfRoute(): void {
  const { existingData, mode, source, timestamp } = useRoute<RouteOf<'LoggingWithMacros'>>().params ?? {};

  // A link can name a mode that there is not.
  useLayoutEffect(() => {
    if (isValidInputMode(mode)) useLoggingWithMacrosState.getState().setSelectedAddItemsMode(mode);
  }, [mode]);
  useLayoutEffect(() => {
    const { setExistingData, startNewLog } = useLoggingWithMacrosState.getState();
    if (existingData) setExistingData(existingData);
    else startNewLog(timestamp);
  }, [existingData, timestamp]);

  useEffect(() => {
    if (source) useLoggingWithMacrosState.getState().setLoggingSource(source);
  }, [source]);
  useEffect(() => {
    const { loadUserFoodItems, loadUserRecipes } = useLoggingWithMacrosState.getState();
    void loadUserFoodItems();
    void loadUserRecipes();
  }, []);
  // Before a screen that takes the place of this one begins its meal, or that one would be forgotten.
  useLayoutEffect(
    () => () => {
      consumeDetailedLoggingDiscardNavigationPending();
      useLoggingWithMacrosState.getState().reset({ delay: RESET_DELAY_MS });
    },
    [],
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
