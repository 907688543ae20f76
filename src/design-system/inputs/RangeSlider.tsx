/*
 * Maps a finger's place on a track to whole values and back, for two markers that share one pan
 * gesture. A drag first settles which marker it holds, then sends each new position through
 * `move`, which keeps low and high in order. Screen reader steps take the same way through `move`.
 * The values belong to the caller; only the measured width and the held marker are kept here.
 */
import { useState } from 'react';
import { type AccessibilityActionEvent, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { SliderCustomLabel } from './SliderCustomLabel';

/**
 * A marker's diameter in points. Its centre stays half of this away from either edge, so the
 * marker is not cut off at the ends.
 */
const MARKER = 28;
type Range = readonly [low: number, high: number];

interface RangeSliderProps {
  min: number;
  /**
   * Must be greater than `min`, because `placeOf` divides by their difference.
   */
  max: number;
  values: Range;
  onValuesChange: (values: Range) => void;
  accessibilityLabel?: string;
}

/** Chooses a range of whole steps with two markers, which never pass each other. */
export function RangeSlider({
  min,
  max,
  values,
  onValuesChange,
  accessibilityLabel = 'Range',
}: RangeSliderProps) {
  const styles = createStyles(useTheme());
  const [width, setWidth] = useState(0);
  // The marker being dragged, as an index into `values`. It is undefined between drags, and during
  // one as long as the choice is still open.
  const [held, setHeld] = useState<0 | 1>();
  // The way a marker's centre can travel. It is at least 1 because the width is 0 until the first
  // layout, and `valueAt` divides by it.
  const length = Math.max(1, width - MARKER);
  // The centre of the marker for a value. With a width of 328 and a range of 0 to 100, the length
  // is 300 and 50 lies at 14 + 150 = 164.
  const placeOf = (value: number) => MARKER / 2 + ((value - min) / (max - min)) * length;
  // The inverse of `placeOf`, held within the limits and then rounded: in the same example 164
  // gives 50, and anything left of 14 gives 0.
  const valueAt = (x: number) =>
    Math.round(Math.min(max, Math.max(min, min + ((x - MARKER / 2) / length) * (max - min))));

  const move = (marker: 0 | 1, value: number) => {
    const [low, high] = values;
    // A marker stops at the other one instead of pushing it: with 20 and 60, pulling the low
    // marker to 75 gives 60 and 60.
    const next: Range = marker === 0 ? [Math.min(value, high), high] : [low, Math.max(value, low)];
    // A drag updates far more often than the whole value changes, so the caller hears only of real
    // changes.
    if (next[marker] !== values[marker]) onValuesChange(next);
  };
  /** Of two markers in one place, the pull's direction tells which is meant. */
  const choose = (x: number): 0 | 1 | undefined => {
    const [low, high] = values;
    // With both at 40, a touch that still reads 40 decides nothing; 38 takes the low marker and 42
    // the high one. Otherwise two markers at the upper limit could be stuck, with the high one
    // picked and no room to move.
    if (low === high) return valueAt(x) === low ? undefined : valueAt(x) < low ? 0 : 1;
    return Math.abs(x - placeOf(low)) <= Math.abs(x - placeOf(high)) ? 0 : 1;
  };
  const pull = (x: number) => {
    // The held marker is kept for the whole drag, even when the finger comes nearer to the other.
    // While none is held, each update tries to choose again.
    const marker = held ?? choose(x);
    if (marker === undefined) return;
    setHeld(marker);
    move(marker, valueAt(x));
  };
  // `runOnJS` is needed because the callbacks set React state and call the caller's function.
  // `onFinalize` also runs when the gesture is cancelled, so no marker stays held.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ x }) => setHeld(choose(x)))
    .onUpdate(({ x }) => pull(x))
    .onFinalize(() => setHeld(undefined));
  const step = (marker: 0 | 1) => (event: AccessibilityActionEvent) =>
    move(marker, values[marker] + (event.nativeEvent.actionName === 'increment' ? 1 : -1));
  const [low, high] = values;

  return (
    <View>
      <SliderCustomLabel
        oneMarkerLeftPosition={placeOf(low)}
        oneMarkerPressed={held === 0}
        oneMarkerValue={low}
        twoMarkerLeftPosition={placeOf(high)}
        twoMarkerPressed={held === 1}
        twoMarkerValue={high}
      />
      <GestureDetector gesture={drag}>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.slider}>
          <View style={styles.track} />
          <View style={[styles.track, styles.chosen, { left: placeOf(low), right: width - placeOf(high) }]} />
          {([0, 1] as const).map((marker) => (
            <View
              accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
              accessibilityLabel={`${accessibilityLabel}, ${marker === 0 ? 'from' : 'to'}`}
              accessibilityRole="adjustable"
              accessible
              aria-valuemax={max}
              aria-valuemin={min}
              aria-valuenow={values[marker]}
              key={marker}
              onAccessibilityAction={step(marker)}
              style={[styles.marker, { left: placeOf(values[marker]) - MARKER / 2 }]}
            />
          ))}
        </View>
      </GestureDetector>
    </View>
  );
}

/**
 * The track is inset by half a marker on both sides, so its ends lie under the centres of markers
 * at `min` and `max`.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  slider: { height: 44, justifyContent: 'center' },
  track: {
    backgroundColor: colors.overlay,
    borderRadius: 2,
    height: 4,
    left: MARKER / 2,
    position: 'absolute',
    right: MARKER / 2,
  },
  chosen: { backgroundColor: colors.text.interactive },
  marker: {
    backgroundColor: colors.white,
    borderRadius: MARKER / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
    height: MARKER,
    position: 'absolute',
    width: MARKER,
  },
}));
