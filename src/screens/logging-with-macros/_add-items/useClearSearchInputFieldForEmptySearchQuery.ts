import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

import { setFieldText } from '@/platform/setFieldText';

/** The field keeps its own text. It follows when the meal empties its query, as after an item was added. */
export function useClearSearchInputFieldForEmptySearchQuery(
  text: string,
  inputRef: RefObject<TextInput | null>,
): void {
  useLayoutEffect(() => {
    if (text === '') setFieldText(inputRef.current, '');
  }, [inputRef, text]);
}
