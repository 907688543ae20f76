/*
 * Shows the current choice in a field and opens a menu made from the same options. The menu event
 * carries a name rather than a value, so `choose` finds the option again by its label before it
 * tells the caller. The choice is kept by the caller: the field shows a new one only when
 * `selectedValue` or `selectedDisplayText` changes.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuEvent } from '@/design-system/menus/MenuAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface ContextMenuDropdownProps<V> {
  /**
   * Labels must be unique, since a choice is found by its label and the first match wins: of two
   * options called "Other", both would report the first one's value. Values become menu ids
   * through `String`, so they should differ as strings too.
   */
  options: readonly { label: string; value: V }[];
  selectedValue?: V;
  onValueChange?: (value: V) => void;
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Shown in place of the chosen option's label. */
  selectedDisplayText?: string;
}

/** A field that opens a menu of options. */
export function ContextMenuDropdown<V>({
  options,
  selectedValue,
  onValueChange,
  placeholder = 'Select...',
  containerStyle,
  buttonStyle,
  selectedDisplayText,
}: ContextMenuDropdownProps<V>) {
  const styles = createStyles(useTheme());
  // Compared by identity, so an object has to be the very instance that stands in `options`.
  const chosen = options.find(({ value }) => value === selectedValue);
  // An empty `selectedDisplayText` falls through to the label because of `||`. The placeholder
  // appears only if no option matches.
  const text = selectedDisplayText || (chosen?.label ?? placeholder);
  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    // An event without a name, or with one that no label equals, changes nothing. Choosing the
    // option that is already chosen does report it again.
    const option = name === undefined ? undefined : options.find(({ label }) => label === name);
    if (option) onValueChange?.(option.value);
  };
  return (
    <View style={[styles.container, containerStyle]}>
      <ContextMenu
        accessibilityLabel={text}
        actions={options.map(({ label, value }) => ({
          id: String(value),
          title: label,
          selected: value === selectedValue,
        }))}
        dropdownMenuMode
        onPress={choose}>
        <View style={[styles.dropdownButton, buttonStyle]}>
          <TideraText numberOfLines={1} style={styles.dropdownText}>
            {text}
          </TideraText>
          <TideraCommunityIcon name="chevron-down" size={16} style={styles.chevronIcon} />
        </View>
      </ContextMenu>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  container: { width: '100%' },
  dropdownButton: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.md,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingLeft: spacing.m,
    paddingRight: spacing.s,
    paddingVertical: spacing.s,
  },
  dropdownText: { color: colors.text.primary, flex: 1, fontSize: 16, fontWeight: '500' },
  chevronIcon: { color: colors.text.secondary, marginLeft: spacing.s },
}));
