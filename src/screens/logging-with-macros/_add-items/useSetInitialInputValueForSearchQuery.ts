import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

import { setFieldText } from '@/platform/setFieldText';

/** A query that was typed in one mode is still there in the next. `action` runs once, when the field opens. */
export function useSetInitialInputValueForSearchQuery(
  searchQuery: string,
  inputRef: RefObject<TextInput | null>,
  action?: () => void,
): void {
  const first = useRef({ action, searchQuery });
  useLayoutEffect(() => {
    const { action: start, searchQuery: text } = first.current;
    if (text) setFieldText(inputRef.current, text);
    start?.();
  }, [inputRef]);
}
