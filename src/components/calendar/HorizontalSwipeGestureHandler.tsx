/*
 * Wraps its content in an area that recognises a fling to either side and calls the matching
 * callback. The refs of both flings go down through a context, so that content with a sideways pan
 * of its own can block them.
 */
import { type ReactNode, useMemo, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Directions, Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';

import { type FlingRef, SidewaysFlingsContext } from './useSidewaysFlings';

interface HorizontalSwipeGestureHandlerProps {
  enabled?: boolean;
  onSwipedLeft: () => void;
  onSwipedRight: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const fling = (direction: Directions, ref: FlingRef, enabled: boolean, onSwiped: () => void) =>
  Gesture.Fling()
    .direction(direction)
    .withRef(ref)
    .runOnJS(true)
    .onEnd((_, hasSucceeded) => {
      // `enabled` silences only the callback. The fling itself is still recognised.
      if (hasSucceeded && enabled) onSwiped();
    });

/** Answers a quick stroke of the finger to the left or to the right over its content. */
export function HorizontalSwipeGestureHandler({
  enabled = true,
  onSwipedLeft,
  onSwipedRight,
  children,
  style,
}: HorizontalSwipeGestureHandlerProps) {
  const left = useRef<GestureType>(undefined);
  const right = useRef<GestureType>(undefined);
  // One array for the life of the component, so a render here does not make the readers of the
  // context render as well.
  const flings = useMemo(() => [left, right], []);
  // The first of the two to activate cancels the other.
  const gesture = Gesture.Race(
    fling(Directions.LEFT, left, enabled, onSwipedLeft),
    fling(Directions.RIGHT, right, enabled, onSwipedRight),
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View collapsable={false} style={[{ flexGrow: 1 }, style]}>
        <SidewaysFlingsContext value={flings}>{children}</SidewaysFlingsContext>
      </View>
    </GestureDetector>
  );
}
