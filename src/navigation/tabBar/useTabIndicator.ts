/*
 * Ties a pan gesture and the focused tab to one shared position, from which the animated style
 * draws the mark. A change of focus springs the mark to that tab's slot. A drag moves it in the
 * meantime and remembers the tab it last reached, so that each update within one tab does nothing
 * more.
 */
import { selectionAsync } from 'expo-haptics';
import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

import { getIndicatorX, getSlotAt, getSlotOfFling, type Slots } from './slots';

const SELECTION_SPRING = { damping: 20, stiffness: 200, mass: 0.8 };
const DRAG_BEGINS_AT = 10;
const NONE = -1;

const buzz = () => void selectionAsync();

/**
 * The mark behind the selected tab. It rises to a touch, and a finger drags it from tab to tab; only the release selects one.
 * All of it runs on the animation thread, but for the buzz at each slot and the selection.
 */
export function useTabIndicator(slots: Slots, focusedSlot: number, onRelease: (routeIndex: number) => void) {
  const indicatorX = useSharedValue(getIndicatorX(focusedSlot, slots));
  const lastDraggedIndex = useSharedValue(NONE);
  // A shared value, so that a drag that is cut short can read the current slot without the gesture
  // being rebuilt at each change of focus.
  const restingSlot = useSharedValue(focusedSlot);
  const scale = useSharedValue(1);
  const touchedScale = useReducedMotion() ? 1 : 1.05;

  useEffect(() => {
    restingSlot.set(focusedSlot);
    indicatorX.set(withSpring(getIndicatorX(focusedSlot, slots), SELECTION_SPRING));
  }, [focusedSlot, indicatorX, restingSlot, slots]);

  const drag = useMemo(() => {
    const moveTo = (slot: number) => {
      'worklet';
      indicatorX.set(withSpring(getIndicatorX(slot, slots), SELECTION_SPRING));
    };
    // onBegin comes with the touch, before the finger has moved the 10 points that start a drag.
    // onFinalize also follows a touch that never became one, so the scale returns to 1 either way.
    return Gesture.Pan()
      .withTestId('tabBar.drag')
      .activeOffsetX([-DRAG_BEGINS_AT, DRAG_BEGINS_AT])
      .onBegin(() => scale.set(withSpring(touchedScale, SELECTION_SPRING)))
      .onFinalize(() => scale.set(withSpring(1, SELECTION_SPRING)))
      .onStart(() => lastDraggedIndex.set(NONE))
      .onUpdate(({ x }) => {
        const slot = getSlotAt(x, slots);
        const index = slots.visibleRouteIndices[slot];
        // Left of the first slot getSlotAt gives -1, and past the last a number beyond the list.
        // Both find no index, and the mark stays where it was.
        if (index === undefined || index === lastDraggedIndex.get()) return;
        lastDraggedIndex.set(index);
        moveTo(slot);
        scheduleOnRN(buzz);
      })
      .onEnd(({ x, velocityX }, wasReleased) => {
        // A drag that was cancelled goes back to the focused tab and selects nothing.
        const slot = wasReleased ? getSlotOfFling(x, velocityX, slots) : restingSlot.get();
        const index = slots.visibleRouteIndices[slot];
        moveTo(slot);
        // The navigator's index can differ from the slot: with visible indices [0, 2, 3], slot 1
        // selects route 2.
        if (wasReleased && index !== undefined) scheduleOnRN(onRelease, index);
      });
  }, [indicatorX, lastDraggedIndex, onRelease, restingSlot, scale, slots, touchedScale]);

  const indicatorStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: indicatorX.get() }, { scale: scale.get() }],
  }));
  return { indicatorX, indicatorStyle, drag };
}
