import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { onBackPress } from '@/platform/backPress';

import { confirmLeaveQuickLog, consumeQuickLogDiscardNavigationPending } from './quickLeaveRules';

const getState = () => useQuickLoggingWithMacrosState.getState();

/**
 * Keeps the screen open while the meal is being saved, and asks before input is lost. With a handler every way
 * out calls that instead.
 */
export function useQuickLeaveGuard(closeHandler?: () => void): void {
  const navigation = useNavigation<ScreenNavigation>();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (consumeQuickLogDiscardNavigationPending()) return;
        const { derived, isSavingLog } = getState();
        if (!isSavingLog && !closeHandler && !derived.hasUnsavedChanges) return;
        event.preventDefault();
        if (isSavingLog) return;
        if (closeHandler) closeHandler();
        else confirmLeaveQuickLog(() => navigation.dispatch(event.data.action));
      }),
    [closeHandler, navigation],
  );

  useEffect(
    () =>
      onBackPress(() => {
        const { derived, isSavingLog } = getState();
        if (isSavingLog) return true;
        if (!closeHandler && !derived.hasUnsavedChanges) return false;
        if (closeHandler) closeHandler();
        else confirmLeaveQuickLog(() => navigation.goBack());
        return true;
      }),
    [closeHandler, navigation],
  );
}
