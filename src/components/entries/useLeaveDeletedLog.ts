import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { Toast } from '@/design-system/toast/Toast';

/** Goes back from the page of a deleted log. One that was there on this page needs no words: the member deleted it. */
export function useLeaveDeletedLog(entry: UiEntry | null): void {
  const { goBack } = useNavigation();
  const shownId = useRef<string>(undefined);
  const { id, state } = entry ?? {};
  useEffect(() => {
    if (!id) return;
    if (state !== 'deleted') {
      shownId.current = id;
      return;
    }
    if (shownId.current !== id) Toast.show({ text1: 'This log has been deleted.', delay: 500 });
    goBack();
  }, [goBack, id, state]);
}
