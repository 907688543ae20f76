/*
 * Guards two ways out, removal by navigation and the platform's back press, with the same rules
 * from leaveRules. The state is read when the event arrives, so the listeners need no renewal when
 * the meal changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { onBackPress } from '@/platform/backPress';

import {
  confirmLeaveLoggingWithMacrosIfNeeded,
  consumeDetailedLoggingDiscardNavigationPending,
  getShouldShowDiscardLoggingChangesConfirmation,
} from './leaveRules';

const isSaving = () => useLoggingWithMacrosState.getState().isSavingLog;

/** Keeps the screen open while the meal is being saved, and asks before unsaved work is lost. */
export function useLeaveGuard(): void {
  const navigation = useNavigation<ScreenNavigation>();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Comes first, so that a finished save leaves without a question and the mark is cleared.
        if (consumeDetailedLoggingDiscardNavigationPending()) return;
        if (!isSaving() && !getShouldShowDiscardLoggingChangesConfirmation()) return;
        // The removal has to be stopped at once, because the answer comes later. Agreeing then
        // dispatches the very action that was held back.
        event.preventDefault();
        confirmLeaveLoggingWithMacrosIfNeeded(() => navigation.dispatch(event.data.action));
      }),
    [navigation],
  );

  useEffect(
    () =>
      onBackPress(() => {
        if (!isSaving() && !getShouldShowDiscardLoggingChangesConfirmation()) return false;
        confirmLeaveLoggingWithMacrosIfNeeded(() => navigation.goBack());
        return true;
      }),
    [navigation],
  );
}
