/*
 * Places a search field in a bar that stays above the keyboard. Typed text leaves through
 * `onChangeText` and no value is passed back in, so a parent that wants to change the text has to
 * use the ref.
 */
import { memo, type Ref } from 'react';
import type { TextInput } from 'react-native';

import { SearchInput } from '@/design-system/inputs/SearchInput';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface BottomAnchoredSearchInputProps {
  /**
   * Also the field's label for screen readers, so it should make sense when read alone.
   */
  placeholder: string;
  /**
   * Keep this function stable between renders: a new one each time makes the memo useless.
   */
  onChangeText: (text: string) => void;
  /** The field holds its own text: it is written and emptied through this. */
  ref?: Ref<TextInput>;
}

/** A search field at the foot of a list, which rises with the keyboard. */
export const BottomAnchoredSearchInput = memo(function BottomAnchoredSearchInput({
  placeholder,
  onChangeText,
  ref,
}: BottomAnchoredSearchInputProps) {
  const styles = createStyles(useTheme());
  return (
    <AboveKeyboardView needsBottomSafeAreaInset={false} style={styles.bar}>
      <SearchInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="always"
        inputMode="text"
        keyboardType="default"
        onChangeText={onChangeText}
        placeholder={placeholder}
        ref={ref}
        returnKeyType="done"
        selectTextOnFocus
        spellCheck
        submitBehavior="blurAndSubmit"
      />
    </AboveKeyboardView>
  );
});

const createStyles = stylesFromTheme(({ colors, dark }) => ({
  bar: {
    backgroundColor: dark ? colors.background.quaternary : colors.background.tertiary,
    paddingHorizontal: 8,
    paddingTop: 5,
  },
}));
