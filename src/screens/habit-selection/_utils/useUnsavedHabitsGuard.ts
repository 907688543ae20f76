import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import {
  selectHasUnsavedChanges,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { type AlertButton, alert } from '@/platform/alert';

/** Asks before a change of habits is lost. What cannot be saved yet can only be discarded. */
export function useUnsavedHabitsGuard(save?: () => void): void {
  const navigation = useNavigation<ScreenNavigation>();
  const latestSave = useRef(save);
  useEffect(() => {
    latestSave.current = save;
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const state = useHabitsConfigDraftStore.getState();
        if (!selectHasUnsavedChanges(state)) return;
        event.preventDefault();
        const discard = () => {
          state.reset();
          navigation.dispatch(event.data.action);
        };
        const buttons: AlertButton[] = [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Discard', style: 'destructive', onPress: discard },
        ];
        if (latestSave.current) buttons.push({ text: 'Save', onPress: latestSave.current });
        alert('Unsaved Changes', 'You have unsaved changes. What would you like to do?', buttons);
      }),
    [navigation],
  );
}
