/*
 * Puts an optional icon, a text input and an optional clear button in one rounded box. The text is
 * the caller's: typing and clearing are both reported, and the field follows `value`. The search
 * presets come before the spread props, so another field such as `NoteInput` can replace them,
 * while the input's style comes after them and is built here.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextFieldProps } from '@/platform/TextField';

import { BaseTideraTextInput } from './BaseTideraTextInput';

interface SearchInputProps extends Omit<TextFieldProps, 'style'> {
  /**
   * Applies to the box around the field; the text itself is styled through `textInputStyle`.
   */
  style?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  showIcon?: boolean;
  /**
   * Allows the clear button, which still appears only while there is text.
   */
  clearable?: boolean;
  /** Empties the text: the button itself changes nothing. */
  onClear?: () => void;
}

export function SearchInput({
  style,
  textInputStyle,
  showIcon = true,
  clearable = false,
  onClear,
  maxFontSizeMultiplier = 1.4,
  value,
  ...props
}: SearchInputProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Depends on the `value` passed in, so a field that is used without one gets no clear button.
  // The same flag makes room for the button at the right of the text, so the two come and go
  // together.
  const isClearable = clearable && Boolean(value);
  return (
    <View style={[styles.searchContainer, style]}>
      {showIcon && <TideraIcon color="secondary" name="search" />}
      <BaseTideraTextInput
        autoCapitalize="none"
        keyboardAppearance={theme.dark ? 'dark' : 'light'}
        keyboardType="web-search"
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        placeholderTextColor={theme.colors.text.tertiary}
        returnKeyType="search"
        value={value}
        {...props}
        style={[styles.searchInput, isClearable && styles.searchInputWithClearButton, textInputStyle]}
      />
      {isClearable && (
        <CloseButton
          accessibilityLabel="Clear text"
          buttonId="SearchInput.ClearButton"
          containerStyle={styles.clearButtonReach}
          iconProps={{ size: 16, style: { color: theme.colors.text.tertiary } }}
          onPress={onClear}
          style={styles.clearButton}
          useCircleVariation
        />
      )}
      <View pointerEvents="none" style={styles.searchGlassBorder} />
    </View>
  );
}

/**
 * In the dark theme the container has no border of its own, and the edge comes from
 * `searchGlassBorder` alone. That layer is stretched over the whole box and drawn last, so it
 * needs `pointerEvents="none"` to let touches reach the field. The clear button is 24 points high,
 * and padding of 10 on each side extends its reach to 44, while the equal negative margin keeps
 * the row from growing. `minWidth: 0` lets the input shrink beside the icon and button.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  searchContainer: {
    alignItems: 'center',
    backgroundColor: dark ? colors.overlay : colors.background.secondary,
    borderColor: dark ? colors.transparent : colors.glassDivider,
    borderRadius: 12,
    borderWidth: dark ? 0 : 1,
    flexDirection: 'row',
    minHeight: 40,
    paddingHorizontal: 8,
  },
  searchInput: {
    color: colors.text.primary,
    flex: 1,
    includeFontPadding: false,
    minWidth: 0,
    paddingHorizontal: 4,
    paddingVertical: 8,
  },
  searchInputWithClearButton: { paddingRight: 32 },
  // The field beside it takes touches of its own, so the button has to lie over it to be hit easily.
  clearButtonReach: { margin: -10, padding: 10 },
  clearButton: {
    alignItems: 'center',
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    marginLeft: 4,
    width: 24,
  },
  searchGlassBorder: {
    borderBottomColor: colors.glassBorder.edge,
    borderLeftColor: colors.glassBorder.edge,
    borderRadius: 12,
    borderRightColor: colors.glassBorder.highlight,
    borderTopColor: colors.glassBorder.highlight,
    borderWidth: 1,
    bottom: 0,
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
  },
}));
