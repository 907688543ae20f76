/*
 * Draws a controlled row of tabs: the parent owns the selection, and a press only reports the item
 * through `onSelect`. The highlight moves once the parent passes a new `selected`. Each tab
 * carries its own bar, which is faded in or out rather than added and removed.
 */
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { type FormatSize, formatSizeMap } from '@/components/library/formatSizeMap';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface TopTabsSelectorProps<Item extends string> {
  /**
   * `Item` is inferred from this list, so `onSelect` hands back the same union of literals;
   * `readonly` lets an `as const` array in. Items act as React keys and as button ids and must
   * therefore differ from one another.
   */
  items: readonly Item[];
  /**
   * Compared with `===`; a value outside `items` would leave no tab marked.
   */
  selected: Item;
  onSelect: (item: Item) => void;
  formatSize: FormatSize;
}

/**
 * The open tab gets an empty press handler, so pressing it again does not call `onSelect`. It
 * stays a pressable element with the tab role and its selected state.
 */
function Tab({
  formatSize,
  isSelected,
  item,
  onPress,
}: {
  item: string;
  isSelected: boolean;
  onPress: () => void;
  formatSize: FormatSize;
}) {
  const styles = createStyles(useTheme());
  // On a change the old bar fades out while the new one fades in, both over 120 ms.
  const bar = useAnimatedStyle(() => ({ opacity: withTiming(isSelected ? 1 : 0, { duration: 120 }) }));
  return (
    <OpacityButton
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      buttonId={`TopTabsSelector.${item}`}
      onPress={isSelected ? () => {} : onPress}
      style={styles.tab}>
      <Callout
        color={isSelected ? 'interactive' : 'secondary'}
        fontWeight="500"
        style={formatSizeMap[formatSize]}>
        {item}
      </Callout>
      <Animated.View style={[styles.bar, bar]} />
    </OpacityButton>
  );
}

/** Tabs in a row, with a bar under the one that is open. */
export function TopTabsSelector<Item extends string>({
  formatSize,
  items,
  onSelect,
  selected,
}: TopTabsSelectorProps<Item>) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {items.map((item) => (
        <Tab
          formatSize={formatSize}
          isSelected={item === selected}
          item={item}
          key={item}
          onPress={() => onSelect(item)}
        />
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  row: { borderBottomColor: colors.glassDivider, borderBottomWidth: 1, flexDirection: 'row' },
  tab: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 10 },
  bar: {
    backgroundColor: colors.text.interactive,
    borderTopLeftRadius: 2,
    borderTopRightRadius: 2,
    bottom: 0,
    height: 2,
    left: 10,
    position: 'absolute',
    right: 10,
  },
}));
