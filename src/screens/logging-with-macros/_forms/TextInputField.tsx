import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import { SearchInput } from '@/design-system/inputs/SearchInput';
import { fitText } from '@/platform/fitText';

/** A field for a text. */
export const TextInputField = ({ textInputStyle, ...props }: ComponentProps<typeof SearchInput>) => (
  <SearchInput
    autoCapitalize="none"
    autoCorrect={false}
    inputMode="text"
    keyboardType="default"
    returnKeyType={Platform.OS === 'android' ? 'done' : 'default'}
    showIcon={false}
    spellCheck={false}
    textAlignVertical="top"
    textInputStyle={[props.multiline && fitText, textInputStyle]}
    {...props}
  />
);
