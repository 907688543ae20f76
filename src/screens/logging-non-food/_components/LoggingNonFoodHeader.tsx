/*
 * Draws the top bar of the form and handles what leads away from it: closing, changing the kind of
 * log and deleting. A tab for another non-food kind changes the type within the open form, whereas
 * a tab without such a type leaves for food logging. The delete button is there for a saved log
 * alone and has its own component, so the deletion hook does not run for a new one.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { askBeforeDeletion } from '@/components/entries/askBeforeDeletion';
import { LoggingLogTypeSelector } from '@/components/entries/LoggingLogTypeSelector';
import { useDeleteLog } from '@/components/entries/useDeleteLog';
import { Layout } from '@/constants/Layout';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import {
  getPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from '@/navigation/core/lastLogging';
import type { RouteOf, ScreenNavigation } from '@/navigation/core/routes';
import {
  getHealthLogTypeForStickyLogType,
  getLoggingRouteForStickyFoodMethod,
  getStickyLogTypeForHealthLogType,
  type StickyLogType,
} from '@/navigation/core/stickyLogging';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

/**
 * Shared by both buttons and the empty view on the right. If they differed in width, the tabs
 * would move off the middle.
 */
const BUTTON = 36;

/** Leaves for the way in which the member logged food last. */
function useOpenFoodLogging(): () => void {
  const navigateToLogging = useNavigateToLogging();
  return () => {
    // The stored method may yield no route, in which case the one for 'aiDescribe' is used. The
    // optional access below covers the case that this has none either.
    const route =
      getLoggingRouteForStickyFoodMethod(getPersistedLastUsedStickyFoodLoggingMethod()) ??
      getLoggingRouteForStickyFoodMethod('aiDescribe');
    // Asks to replace this screen instead of stacking food logging on top of it, so that going
    // back does not lead to the form that was left.
    navigateToLogging({
      type: 'FOOD_WITH_MACROS',
      source: 'popup_menu',
      isQuickLog: route?.isQuickLog,
      foodLogAddItemsMode: route?.foodLogAddItemsMode,
      event: { name: 'Logging Top Level Selector - Food Button Tapped' },
      navigationAction: 'replace',
    });
  };
}

function DeleteButton({ id, timestamp }: { id: string; timestamp: number }) {
  const navigation = useNavigation<ScreenNavigation>();
  // Says how many screens to leave after the deletion. The default 1 closes just this form; a
  // caller that passes 2 also leaves the screen below it, for example one that shows the deleted
  // log.
  const { screensNumberToPopTo = 1 } = useRoute<RouteOf<'LoggingNonFood'>>().params ?? {};
  // The button stays disabled after success too, as the screen is still visible while it closes
  // and a second press would delete again.
  const { isPending, isSuccess, mutate } = useDeleteLog({ timestamp });
  // Leaving waits for success, so after a failed deletion the member is still on the form.
  const deleteIt = () => mutate({ id }, { onSuccess: () => navigation.pop(screensNumberToPopTo) });
  return (
    <GlassCircleButton
      accessibilityLabel="Delete this log"
      buttonId="LoggingNonFoodHeader.deleteFoodItemButton"
      diameter={BUTTON}
      disabled={isPending || isSuccess}
      icon="delete-forever"
      iconSize={24}
      onPress={() => askBeforeDeletion(deleteIt)}
    />
  );
}

interface LoggingNonFoodHeaderProps {
  type: string;
  /** Of the log that is edited. */
  id?: string | null;
  timestamp: number;
}

/** The way out, the kinds of log, and the deletion of a saved one. */
export const LoggingNonFoodHeader = memo(function LoggingNonFoodHeader({
  type,
  id,
  timestamp,
}: LoggingNonFoodHeaderProps) {
  const { goBack } = useNavigation();
  const { updateType } = useLoggingNonFoodActions();
  const openFoodLogging = useOpenFoodLogging();
  // A type without a tab of its own marks the exercise tab.
  const activeType = getStickyLogTypeForHealthLogType(type) ?? 'exercise';

  // Pressing the active tab ends before anything is stored or changed. Otherwise the tab is
  // remembered first, for food as well, and then either the form changes its type or the member is
  // taken to food logging. A missing `newType` is what marks a tab that this form cannot handle.
  function selectType(tab: StickyLogType) {
    const newType = getHealthLogTypeForStickyLogType(tab);
    if (newType === type) return;
    setPersistedLastUsedStickyLogType(tab);
    if (newType) updateType(newType);
    else openFoodLogging();
  }
  return (
    <View style={styles.header}>
      <GlassCircleButton
        accessibilityLabel="Close"
        buttonId="LoggingNonFoodHeader.closeButton"
        diameter={BUTTON}
        icon="close"
        onPress={goBack}
      />
      <LoggingLogTypeSelector activeType={activeType} onSelectType={selectType} />
      {id ? <DeleteButton id={id} timestamp={timestamp} /> : <View style={styles.counterweight} />}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  /** Keeps the tabs in the middle. */
  counterweight: { width: BUTTON },
});
