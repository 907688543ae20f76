/*
 * Lets a picture be pinched, dragged and double-tapped. Its scale and offset live together in one
 * shared value that the animated style reads, so a move needs no React render. A pinch or drag
 * first copies that value into `start` and works from the copy, because the gestures report scale
 * and translation counted from their own beginning. On release, a picture at normal size or
 * smaller glides back to rest, unless it was dragged down far enough to call `onDragAway`.
 */
import { Image } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Animation } from '@/design-system/press/Animation';

const LARGEST = 4;
const CLOSING_DRAG = 120;
const AT_REST = { scale: 1, x: 0, y: 0 };

interface ZoomableImageProps {
  uri: string;
  label?: string;
  /** The member drags the picture down, away from the screen. */
  onDragAway: () => void;
}

/** A whole picture, which two fingers or two taps enlarge. */
export function ZoomableImage({ uri, label, onDragAway }: ZoomableImageProps) {
  const place = useSharedValue(AT_REST);
  const start = useSharedValue(AT_REST);

  // Kept between renders, so that the detector does not get new gestures each time. A caller that
  // passes a new `onDragAway` at each render undoes this.
  const gesture = useMemo(() => {
    const remember = () => {
      'worklet';
      start.set(place.get());
    };
    const comeToRest = () => {
      'worklet';
      if (place.get().scale <= 1) place.set(withTiming(AT_REST, Animation.Highlight));
    };
    const pinch = Gesture.Pinch()
      .onStart(remember)
      .onUpdate(({ scale }) => {
        // Only the upper end is capped. From a start of 2, spreading by 3 gives min(4, 6) = 4,
        // while closing to 0.4 gives 0.8, which comeToRest then brings back to 1.
        place.set({ ...place.get(), scale: Math.min(LARGEST, start.get().scale * scale) });
      })
      .onEnd(comeToRest);
    const drag = Gesture.Pan()
      .onStart(remember)
      .onUpdate(({ translationX, translationY }) => {
        const { scale, x, y } = start.get();
        // At normal size the picture follows the finger only up and down; sideways moves count
        // once it is enlarged.
        place.set({ scale, x: scale > 1 ? x + translationX : 0, y: y + translationY });
      })
      .onEnd(({ translationY }) => {
        // At normal size, 130 downwards closes and 130 upwards, being -130, does not. The handler
        // runs as a worklet, so scheduleOnRN has to carry the call over to the React Native side.
        if (place.get().scale <= 1 && translationY > CLOSING_DRAG) scheduleOnRN(onDragAway);
        else comeToRest();
      });
    const twoTaps = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd(() => {
        const isLarge = place.get().scale > 1;
        place.set(withTiming(isLarge ? AT_REST : { ...AT_REST, scale: 2 }, Animation.Highlight));
      });
    // The double tap gets its turn only after pinch and drag have failed.
    return Gesture.Exclusive(Gesture.Simultaneous(pinch, drag), twoTaps);
  }, [onDragAway, place, start]);

  const moved = useAnimatedStyle(() => {
    const { scale, x, y } = place.get();
    // The offsets stand before the scale, so they are not multiplied by it and the picture keeps
    // pace with the finger.
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.picture, moved]}>
        <Image accessibilityLabel={label} contentFit="contain" source={uri} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1 } });
