import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { useTimeout } from '@/lib/hooks/useTimeout';
import type { LogInputMode } from '@/navigation/core/logInputModes';

/** The panel has then come to rest, so that it and the keyboard do not move at once. */
const AT_REST_MS = 500;

/** Opens the keyboard for the field of a mode that has been chosen. */
export function useAutoFocusTextInputWhenModeChanges(
  mode: LogInputMode,
  inputRef: RefObject<TextInput | null>,
): void {
  const isActive = useLoggingWithMacrosState(
    ({ isReviewingLog, selectedAddItemsMode }) => !isReviewingLog && selectedAddItemsMode === mode,
  );
  const timeout = useTimeout();
  useEffect(() => {
    if (isActive) timeout.set({ callback: () => inputRef.current?.focus(), delay: AT_REST_MS });
    else timeout.clear();
  }, [inputRef, isActive, timeout]);
}
