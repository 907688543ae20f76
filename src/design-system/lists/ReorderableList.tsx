/*
 * Lets one pan gesture on the whole list move rows that have a fixed height. The gesture works out
 * from the finger which row is held and which slot it is over, and writes both to shared values.
 * Each row reads these in its animated style and slides to its slot without a React render. When
 * the finger lifts, the two indices go to `onMove`, and the owner of `rows` has to pass them back
 * in the new order. The list keeps no order itself.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { slotOf } from './reorder';

/**
 * Serves as the height of a row and as the divisor that turns a finger's position into an index,
 * so the two cannot drift apart.
 */
const ITEM_HEIGHT = 48;
/**
 * Lies below every index, so it can stand for no row being held.
 */
const NONE = -1;
/** A finger that moves at once scrolls the page. */
const HOLD_MS = 200;
const SLIDE = { duration: 250 };
const LIFT = { duration: 200 };

interface ReorderableListProps {
  rows: readonly { id: string; title: string }[];
  /** The row at `from` goes to where the one at `to` stands: see `moveRow`. */
  onMove: (from: number, to: number) => void;
}

/** Short rows that the member drags into an order, once a finger has rested on one. */
export function ReorderableList({ rows, onMove }: ReorderableListProps) {
  const styles = createStyles(useTheme());
  const active = useSharedValue(NONE);
  const hovered = useSharedValue(NONE);
  const count = rows.length;
  // Kept between renders, so that a render during a drag does not hand the detector a new gesture.
  // A new `onMove` or another count of rows does build one, so the parent should keep `onMove`
  // stable.
  const drag = useMemo(() => {
    // Runs on the React Native thread, since `onMove` is ordinary JavaScript. A row dropped on its
    // own slot reports nothing.
    const drop = (from: number, to: number) => {
      if (from !== to) onMove(from, to);
    };
    return Gesture.Pan()
      .activateAfterLongPress(HOLD_MS)
      .onStart(({ translationY, y }) => {
        // Takes off the way already moved, to find the row the finger came down on. With `y` at
        // 110 and a translation of 5 this is 105 / 48, so row 2.
        const index = Math.floor((y - translationY) / ITEM_HEIGHT);
        // Leaves `active` at `NONE`, and the handlers below then do nothing for this gesture.
        if (index < 0 || index >= count) return;
        active.set(index);
        hovered.set(index);
      })
      .onUpdate(({ translationY }) => {
        if (active.get() === NONE) return;
        // Adding a half before rounding down gives the nearest slot. From row 1, 20 points down
        // gives 1.92 and stays at slot 1, while 30 points gives 2.13 and moves to slot 2.
        const slot = Math.floor(active.get() + translationY / ITEM_HEIGHT + 0.5);
        // Beyond either end the last valid slot is kept, so a drop out there still lands in the
        // list.
        if (slot >= 0 && slot < count) hovered.set(slot);
      })
      .onFinalize(() => {
        // The indices are read before they are reset below. This handler also runs for a gesture
        // that never started, which is why `NONE` is checked.
        if (active.get() !== NONE) scheduleOnRN(drop, active.get(), hovered.get());
        active.set(NONE);
        hovered.set(NONE);
      });
  }, [active, count, hovered, onMove]);

  // The way for screen readers, one slot at a time. Moving the first row up gives -1 and is
  // ignored.
  const moveBy = (index: number, by: number) => {
    const to = index + by;
    if (to >= 0 && to < count) onMove(index, to);
  };
  return (
    <GestureDetector gesture={drag}>
      <View style={[styles.list, { height: count * ITEM_HEIGHT }]}>
        {rows.map(({ id, title }, index) => (
          <DraggableItem
            active={active}
            hovered={hovered}
            index={index}
            isLast={index === count - 1}
            key={id}
            onMove={(by) => moveBy(index, by)}
            title={title}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

interface DraggableItemProps {
  title: string;
  index: number;
  isLast: boolean;
  active: SharedValue<number>;
  hovered: SharedValue<number>;
  /** For members who cannot drag: 1 down, -1 up. */
  onMove: (by: number) => void;
}

function DraggableItem({ title, index, isLast, active, hovered, onMove }: DraggableItemProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  // The position depends on whole slots, not on the finger, so the held row also slides from slot
  // to slot. It is lifted by its colour, a slight scale and a higher `zIndex`, which keeps it
  // above the rows it passes.
  const place = useAnimatedStyle(() => {
    const isDragged = active.value === index;
    const slot = active.value === NONE ? index : slotOf(index, active.value, hovered.value);
    return {
      backgroundColor: isDragged ? colors.background.tertiary : colors.background.secondary,
      transform: [
        // A drop puts the rows into their new order, where they already lie.
        { translateY: active.value === NONE ? slot * ITEM_HEIGHT : withTiming(slot * ITEM_HEIGHT, SLIDE) },
        { scale: withTiming(isDragged ? 1.03 : 1, LIFT) },
      ],
      zIndex: isDragged ? 1 : 0,
    };
  });
  return (
    <Animated.View
      accessibilityActions={[
        { name: 'increment', label: 'Move up' },
        { name: 'decrement', label: 'Move down' },
      ]}
      accessibilityLabel={`${index + 1}. ${title}`}
      accessibilityRole="adjustable"
      accessible
      onAccessibilityAction={({ nativeEvent }) => onMove(nativeEvent.actionName === 'increment' ? -1 : 1)}
      style={[styles.row, !isLast && styles.divided, place]}>
      <Body numberOfLines={1} style={styles.title}>
        {title}
      </Body>
      <TideraIcon color="tertiary" name="menu" size={24} />
    </Animated.View>
  );
}

/**
 * The rows lie on top of each other at `top: 0`, and `translateY` alone spreads them out. They
 * therefore give the list no height, and it has to set its own from the count.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  list: { borderRadius: borderRadii.lg, overflow: 'hidden' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    height: ITEM_HEIGHT,
    left: 0,
    paddingLeft: spacing.l,
    paddingRight: spacing.sm,
    position: 'absolute',
    right: 0,
    top: 0,
  },
  divided: { borderBottomColor: colors.divider, borderBottomWidth: 1 },
  title: { flex: 1 },
}));
