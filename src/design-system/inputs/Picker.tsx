/*
 * Shows a list of strings as a wheel and reports the one it turns to. `useWheel` owns the movement
 * and calls `select` with an index, which becomes a value for the caller. In the other direction,
 * an effect turns the wheel when the caller sets a different value. `known` tells the two apart,
 * so a value that merely comes back from the caller does not turn the wheel again.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

import { PickerRow } from './PickerRow';
import { useWheel } from './useWheel';

export const PICKER_HEIGHT = 360;
/** Drawn beyond the visible rows, so that a fast turn shows no gap. */
const SPARE_ROWS = 6;

interface PickerProps {
  /**
   * Each text is also its row's key and is looked up with `indexOf`, so no text may occur twice.
   */
  items: readonly string[];
  /** One that is not among the items leaves the wheel where it is. */
  selectedValue: string;
  onValueChange: (value: string) => void;
  /** For screen readers: "Pounds". */
  accessibilityLabel?: string;
  itemHeight?: number;
  /**
   * An odd number puts one row exactly in the middle: 3 leaves one row above it and one below.
   */
  visibleItemsCount?: number;
  textSize?: number;
  allowFontScaling?: boolean;
  /** Written beside the middle row. */
  label?: string;
  itemStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A wheel of values. The one in the middle is chosen, as soon as it is known where a turn will end. */
export function Picker({
  items,
  selectedValue,
  onValueChange,
  accessibilityLabel,
  itemHeight = PICKER_HEIGHT / 3,
  visibleItemsCount = 3,
  textSize = 80,
  allowFontScaling,
  label,
  itemStyle,
  style,
}: PickerProps) {
  const styles = createStyles(useTheme());
  const half = Math.floor(visibleItemsCount / 2);
  // The last value that was chosen here or received from the caller.
  const known = useRef(selectedValue);
  // Read at the first render only; later changes go through `turnTo`. A value that is not found
  // starts the wheel at the first item.
  const [startIndex] = useState(() => Math.max(0, items.indexOf(selectedValue)));

  const select = (index: number) => {
    const item = items[index];
    if (item === undefined) return;
    // Has to be set before the caller is told, so that the effect below recognises the value when
    // it returns as `selectedValue`.
    known.current = item;
    onValueChange(item);
  };
  const { offset, nearest, gesture, turnTo } = useWheel({
    count: items.length,
    half,
    itemHeight,
    startIndex,
    onSelect: select,
  });
  useEffect(() => {
    if (known.current === selectedValue) return;
    known.current = selectedValue;
    const index = items.indexOf(selectedValue);
    if (index >= 0) turnTo(index);
  }, [items, selectedValue, turnTo]);

  // Moves one item for a screen reader and stops at both ends. `turnTo` moves the wheel and
  // `select` reports the value. If `selectedValue` is unknown its index is -1, so an increment
  // leads to the first item and a decrement does nothing.
  const step = (by: number) => {
    const index = items.indexOf(selectedValue) + by;
    if (index < 0 || index >= items.length) return;
    turnTo(index);
    select(index);
  };
  // Only a stretch around `nearest` is drawn. With 3 visible rows and `nearest` at 20, it runs
  // from 20 - 1 - 6 = 13 up to and including 27. Rows get `first + index`, their place in the
  // whole list, as they position themselves by it.
  const first = Math.max(0, nearest - half - SPARE_ROWS);
  return (
    <View style={style}>
      <GestureDetector gesture={gesture} touchAction="none">
        <View
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="adjustable"
          accessible
          aria-valuemax={items.length}
          aria-valuemin={1}
          aria-valuenow={items.indexOf(selectedValue) + 1}
          aria-valuetext={selectedValue}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
          style={[styles.window, { height: itemHeight * visibleItemsCount }]}>
          {items.slice(first, nearest + half + SPARE_ROWS + 1).map((item, index) => (
            <PickerRow
              allowFontScaling={allowFontScaling}
              half={half}
              height={itemHeight}
              index={first + index}
              key={item}
              offset={offset}
              text={item}
              textSize={textSize}
            />
          ))}
        </View>
      </GestureDetector>
      {label && (
        <View pointerEvents="none" style={styles.label}>
          <Title3 style={itemStyle}>{label}</Title3>
        </View>
      )}
    </View>
  );
}

/**
 * The label spans the full height to centre itself on the middle row. It lies over the wheel,
 * hence `pointerEvents="none"` where it is drawn: drags pass through.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  window: { overflow: 'hidden' },
  label: { bottom: 0, justifyContent: 'center', position: 'absolute', right: spacing.xxxl, top: 0 },
}));
