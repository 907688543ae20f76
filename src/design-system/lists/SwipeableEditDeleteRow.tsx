/*
 * Puts an edit action to the left of a row and a delete action to its right, and uncovers them by
 * a swipe. The swipeable hands its shared `offset` to both actions, and each turns it into an
 * openness from 0 to 1 that drives its fade, its slide and whether it takes touches. Apart from
 * that, `isOpen` is React state that changes as the row starts to open or close. It sets whether
 * the actions are within reach and whether the row's own content can be pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Control } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { letTouchesPast } from '@/platform/letTouchesPast';
import { Reach } from '@/platform/Reach';

/**
 * The width of an action, the swipe that shows it in full, and the threshold for the row to stay
 * open.
 */
const ACTION_WIDTH = 68;
const CIRCLE = 44;
const GLYPH_SIZE = 20;

/**
 * `swipe` is the sign of the offset that uncovers the action: positive to the right, negative to
 * the left.
 */
const ACTIONS = {
  edit: { glyph: 'edit', label: 'Edit', swipe: 1 },
  delete: { glyph: 'delete-forever', label: 'Delete', swipe: -1 },
} as const;

interface SwipeActionProps {
  kind: keyof typeof ACTIONS;
  /** How far the row has been moved to the right. */
  offset: SharedValue<number>;
  itemName: string;
  onPress: () => void;
}

/** Slides in and shows itself as far as the row is open. */
function SwipeAction({ kind, offset, itemName, onPress }: SwipeActionProps) {
  const { dangerouslyUsePaletteColors: palette, dark } = useTheme();
  const { glyph, label, swipe } = ACTIONS[kind];
  // The opacity is appended to this as text further down, so the palette has to give hex colours
  // without an alpha part.
  const color =
    kind === 'delete' ? palette.orange[dark ? 600 : 300] : dark ? palette.darkBlue[600] : palette.blue[300];
  // The sign makes both directions count up. An offset of 34 gives edit 34 / 68 = 0.5 and delete
  // -0.5, which is held at 0. Past 68 it stays at 1, so overshooting does not push the circle any
  // further.
  const openness = useDerivedValue(() => Math.min(Math.max((swipe * offset.get()) / ACTION_WIDTH, 0), 1));
  // The closed row lies over it and may let touches through.
  const touch = useAnimatedStyle(() => ({ pointerEvents: openness.get() > 0 ? 'auto' : 'none' }));
  // The circle starts one width out towards the edge of the screen and comes to rest at 0. Half
  // open, edit stands at -34 and delete at 34.
  const motion = useAnimatedStyle(() => ({
    opacity: openness.get(),
    transform: [{ translateX: -swipe * ACTION_WIDTH * (1 - openness.get()) }],
  }));
  return (
    <Animated.View style={[styles.action, touch]}>
      <Control
        accessibilityLabel={`${label} ${itemName}`}
        elementId={`SwipeableEditDeleteRow.${kind}`}
        onPress={onPress}
        style={styles.fill}>
        <View style={styles.center}>
          <Animated.View style={motion}>
            <GlassBorder
              borderRadius={CIRCLE / 2}
              style={[styles.circle, { backgroundColor: color + HexOpacity.percent80 }]}>
              <TideraIcon color="white" name={glyph} size={GLYPH_SIZE} />
            </GlassBorder>
          </Animated.View>
        </View>
      </Control>
    </Animated.View>
  );
}

/**
 * The props left out here are set by the row itself. The rest is spread last, so a caller who
 * could pass one of them would cut off `isOpen` or the actions. Others, such as `friction`, may be
 * replaced.
 */
interface SwipeableEditDeleteRowProps extends Omit<
  SwipeableProps,
  | 'leftThreshold'
  | 'onSwipeableWillClose'
  | 'onSwipeableWillOpen'
  | 'renderLeftActions'
  | 'renderRightActions'
  | 'rightThreshold'
> {
  /** A swipe to the left uncovers it. The row stays open until `close()`. */
  onDeletePress?: (row: SwipeableMethods) => void;
  /** A swipe to the right uncovers it. */
  onEditPress?: (row: SwipeableMethods) => void;
  /** A screen reader meets the actions before the row, and says what they are for. */
  itemName: string;
}

/** A row that can be swiped aside. While it is open, a tap on it closes it and does nothing else. */
export function SwipeableEditDeleteRow({
  children,
  itemName,
  onDeletePress,
  onEditPress,
  ...props
}: SwipeableEditDeleteRowProps) {
  // Follows the "will" events, so the content stops taking presses as soon as the row begins to
  // open, not when it has come to rest.
  const [isOpen, setIsOpen] = useState(false);
  // With a friction of 2 the row moves half as far as the finger, so 136 points of travel uncover
  // the 68 of an action. A side without a handler gets no threshold and renders no action.
  return (
    <ReanimatedSwipeable
      enableTrackpadTwoFingerGesture
      friction={2}
      leftThreshold={onEditPress && ACTION_WIDTH}
      onSwipeableWillClose={() => setIsOpen(false)}
      onSwipeableWillOpen={() => setIsOpen(true)}
      overshootFriction={8}
      renderLeftActions={(_, offset, row) => (
        <Reach when={isOpen}>
          <View ref={letTouchesPast} style={styles.side}>
            {onEditPress && (
              <SwipeAction itemName={itemName} kind="edit" offset={offset} onPress={() => onEditPress(row)} />
            )}
          </View>
        </Reach>
      )}
      renderRightActions={(_, offset, row) => (
        <Reach when={isOpen}>
          <View ref={letTouchesPast} style={styles.side}>
            {onDeletePress && (
              <SwipeAction
                itemName={itemName}
                kind="delete"
                offset={offset}
                onPress={() => onDeletePress(row)}
              />
            )}
          </View>
        </Reach>
      )}
      rightThreshold={onDeletePress && ACTION_WIDTH}
      {...props}>
      <View pointerEvents={isOpen ? 'none' : 'auto'}>{children}</View>
    </ReanimatedSwipeable>
  );
}

/**
 * `box-none` lets the container of an action pass touches by while the action inside can still
 * take them.
 */
const styles = StyleSheet.create({
  side: { pointerEvents: 'box-none' },
  action: { flex: 1, width: ACTION_WIDTH },
  fill: { flex: 1 },
  center: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  circle: { alignItems: 'center', height: CIRCLE, justifyContent: 'center', width: CIRCLE },
});
