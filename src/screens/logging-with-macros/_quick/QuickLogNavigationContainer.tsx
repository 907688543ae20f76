/*
 * Wraps the content of a quick mode with the header, the mode selector and the leave guard.
 * Choosing another quick mode only changes the store, and the parent screen then swaps the
 * content. Choosing any other mode changes the route's params instead, after a confirmation if the
 * store asks for one.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { showModeChangeConfirmationAlertForMode } from '@/data/quick-logging/quickLogAlerts';
import { isValidQuickLogMode } from '@/data/quick-logging/quickLogModes';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import {
  setPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from '@/navigation/core/lastLogging';
import type { LogInputMode } from '@/navigation/core/logInputModes';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { QuickLogHeader } from './QuickLogHeader';
import { QuickLogModeSelector } from './QuickLogModeSelector';
import { useQuickLeaveGuard } from './useQuickLeaveGuard';

interface QuickLogNavigationContainerProps {
  children: ReactNode;
  /** Is called in place of leaving, for something that is open over the quick log. */
  closeHandler?: () => void;
  showMinimizeIconForCloseButton?: boolean;
  /** Header and modes. */
  showChrome?: boolean;
}

/** What both quick modes share: the ways out of them and into others. */
export function QuickLogNavigationContainer({
  children,
  closeHandler,
  showMinimizeIconForCloseButton,
  showChrome = true,
}: QuickLogNavigationContainerProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const selectedMode = useQuickLoggingWithMacrosState((state) => state.selectedMode);
  // Installed whether or not the chrome is shown, so going back still reaches closeHandler while
  // header and modes are hidden.
  useQuickLeaveGuard(closeHandler);

  // Stores the choice as last used, then changes the params of the present route. No new screen is
  // pushed, so going back still leads to where the member came from.
  function buildMealIn(mode: LogInputMode) {
    setPersistedLastUsedStickyLogType('food');
    setPersistedLastUsedStickyFoodLoggingMethod(mode);
    navigation.setParams({ isQuickLog: false, mode });
  }

  function selectMode(mode: LogInputMode) {
    // Taken when a mode is pressed, so the decision rests on the input as it is then.
    const { derived, setSelectedMode } = useQuickLoggingWithMacrosState.getState();
    if (isValidQuickLogMode(mode)) return setSelectedMode(mode);
    const onConfirm = () => buildMealIn(mode);
    if (!derived.showAlertBeforeChangingModes) return onConfirm();
    // The switch happens only through onConfirm; cancelling leaves mode and input untouched.
    showModeChangeConfirmationAlertForMode({ existingMode: selectedMode, mode, onConfirm });
  }
  // The chrome comes after the children, so it is drawn over them.
  return (
    <View style={styles.screen}>
      {children}
      {showChrome && (
        <>
          <QuickLogHeader
            closeHandler={closeHandler}
            showMinimizeIconForCloseButton={showMinimizeIconForCloseButton}
          />
          <AboveKeyboardView style={styles.modes}>
            <QuickLogModeSelector onSelectMode={selectMode} selectedMode={selectedMode} />
          </AboveKeyboardView>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  modes: { bottom: 0, left: 0, position: 'absolute', right: 0 },
});
