/*
 * Draws the search field with its icon and, once there is text, a button to clear it. The text
 * belongs to the caller: typing and clearing both go through onChangeText, and the field shows
 * what comes back as value. The component itself keeps just the focus, which changes the border
 * colour.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GlyphButton } from '@/design-system/buttons/GlyphButton';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface SettingsSearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
}

export function SettingsSearchBar({
  value,
  onChangeText,
  placeholder = 'Search Settings...',
}: SettingsSearchBarProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [hasFocus, setHasFocus] = useState(false);
  // The focused style comes last because later styles win, so its border colour replaces that of
  // the bar. Without focus the entry is false, which React Native ignores. The clear button
  // depends on the length of value, so text that consists of spaces can be cleared too.
  return (
    <View style={[styles.bar, createCommonCardStyles(theme).lightCardShadow, hasFocus && styles.focused]}>
      <TideraIcon name="search" size="small" />
      <BaseTideraTextInput
        accessibilityLabel="Search settings"
        autoCapitalize="none"
        autoCorrect={false}
        onBlur={() => setHasFocus(false)}
        onChangeText={onChangeText}
        onFocus={() => setHasFocus(true)}
        placeholder={placeholder}
        placeholderTextColor={theme.colors.text.tertiary}
        returnKeyType="search"
        style={styles.input}
        value={value}
      />
      {value.length > 0 && (
        <GlyphButton
          accessibilityLabel="Clear text"
          buttonId="settingsSearchBar.clear"
          hitSlop={8}
          iconProps={{ color: 'tertiary', size: 'small' }}
          name="cancel"
          onPress={() => onChangeText('')}
        />
      )}
    </View>
  );
}

/**
 * The border is 1 wide with and without focus, so focusing changes its colour without moving the
 * content. The input fills the height of the bar, which makes the whole of it tappable, and
 * minWidth 0 lets it shrink beside the clear button.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    borderColor: dark ? colors.glassBorder.edge : colors.border,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    height: 44,
    marginHorizontal: spacing.sm,
    paddingHorizontal: spacing.sm,
  },
  focused: { borderColor: dark ? colors.glassBorder.highlight : colors.text.interactive },
  input: {
    color: colors.text.primary,
    flex: 1,
    fontSize: 16,
    height: '100%',
    minWidth: 0,
    paddingVertical: 0,
  },
}));
