/*
 * Draws a moving glucose line with a dot at its newest level, and lets a parent steer it through a
 * ref. A timer asks the driver for a level at each tick, keeps the latest POINT_COUNT of them and
 * writes path and level to shared values, so the drawing moves without a React render. Changes
 * made through the ref go to the driver, whose next levels show them. Emojis are kept in state
 * with the tick of their change and dropped when old. The timer starts only when the width has
 * been measured.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, {
  makeMutable,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
} from 'react-native-reanimated';
import { Circle, Path, Svg } from 'react-native-svg';

import { Layout } from '@/constants/Layout';
import { useTheme } from '@/design-system/theme/useTheme';

import { ChartLogView } from './ChartLogView';
import { createChartDriver, type LineChange } from './createChartDriver';
import { LimitLabel } from './LimitLabel';
import { LINE_RANGE, POINT_COUNT, TICKS_PER_SECOND } from './lineSize';
import { OptimalRange } from './OptimalRange';

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedCircle = Animated.createAnimatedComponent(Circle);
/** Room for what the line has not reached yet. */
const SPACE_AT_END = 0.2 * Layout.screen.width;
const BEGIN = 10;
const LOG_TICKS = 90;
/** By then the emoji has had its effect on the line. */
const LOG_WORKS_UNTIL = 20;
const EXPLAINER = { delta: 200, max: 165, steps: 60 };
const WHITE = makeMutable('white');

export interface InteractiveLineHandle {
  triggerChange: (change: LineChange) => void;
  /** Shows an emoji for what causes the change. */
  triggerLogChange: (type: string, change: LineChange) => void;
  clearChanges: () => void;
  /** Lets the line rise, then names the limit of a spike. */
  showInitialExplainer: (onDone: () => void) => void;
  unpauseExplainer: () => void;
}

interface InteractiveLineProps {
  ref?: Ref<InteractiveLineHandle>;
  stroke?: SharedValue<string>;
  displayOptimalRange?: boolean;
  displayLimitSuggestionLabel?: boolean;
  onLogDisappear?: (type: string) => void;
}

/**
 * Index 0 lies at -10, left of the visible area, whatever the width; each further point stands
 * width / POINT_COUNT to the right.
 */
const xAt = (index: number, width: number) => (index * width) / POINT_COUNT - BEGIN;

/** The last two seconds; the newest level stands at the end. */
const getPath = (levels: readonly number[], width: number): string => {
  // A list that is not yet full is moved to the right, so that its newest level has index
  // POINT_COUNT - 1 from the start, which is also where the dot stands.
  const first = POINT_COUNT - levels.length;
  const draw = line<number>()
    .x((_, index) => xAt(first + index, width))
    .y((level) => LINE_RANGE - level)
    .curve(curveMonotoneX);
  return draw([...levels]) ?? '';
};

/** An invented glucose line that moves by itself, and as it is told. */
export function InteractiveLine({
  ref,
  stroke = WHITE,
  displayLimitSuggestionLabel = true,
  displayOptimalRange = true,
  onLogDisappear,
}: InteractiveLineProps) {
  const { colors } = useTheme();
  // Created once by the initializer, so that later renders keep the same driver and the changes
  // given to it.
  const [driver] = useState(() => createChartDriver(TICKS_PER_SECOND));
  const [width, setWidth] = useState(0);
  const [logs, setLogs] = useState<readonly { type: string; tick: number }[]>([]);
  const [isLimitNamed, setIsLimitNamed] = useState(false);
  const path = useSharedValue('');
  // Puts the dot at LINE_RANGE + 1 until the first level comes, the same as its fixed cy below.
  const level = useSharedValue(-1);

  useImperativeHandle(
    ref,
    () => ({
      triggerChange: (change) => void driver.trigger(change),
      triggerLogChange(type, change) {
        // Bound when the change is triggered: if the parent passes another onLogDisappear later,
        // emojis already on their way still call the earlier one.
        const callback = () => onLogDisappear?.(type);
        // The tick that the driver returns dates the emoji: it is its key in the list and the
        // start of its age.
        const tick = driver.trigger(change, { callback, callbackTick: LOG_WORKS_UNTIL });
        setLogs((shown) => [...shown, { type, tick }]);
      },
      clearChanges: driver.clearEvents,
      showInitialExplainer(onDone) {
        driver.trigger(EXPLAINER, { callback: onDone });
        setIsLimitNamed(true);
      },
      unpauseExplainer: driver.unpause,
    }),
    [driver, onLogDisappear],
  );
  useEffect(() => {
    if (!width) return;
    // A new width starts the effect afresh with no levels, so the line grows again from the right,
    // while the driver goes on from where it was.
    let levels: number[] = [];
    const timer = setInterval(() => {
      const newest = driver.next();
      // Without a new level the line, the dot and the emojis stay as they are.
      if (!newest) return;
      levels = [...levels, newest.value].slice(-POINT_COUNT);
      path.set(getPath(levels, width));
      level.set(newest.value);
      // An emoji whose change has tick 100 is kept up to tick 189 and goes at 190.
      const isShown = ({ tick }: { tick: number }) => newest.tick - tick < LOG_TICKS;
      // Giving back the same array when none is too old lets React skip the render; filtering each
      // time would make a new array and render the component at every tick.
      setLogs((shown) => (shown.every(isShown) ? shown : shown.filter(isShown)));
    }, 1000 / TICKS_PER_SECOND);
    return () => clearInterval(timer);
  }, [driver, level, path, width]);

  const lineProps = useAnimatedProps(() => ({ d: path.get(), stroke: stroke.get() }));
  const dotProps = useAnimatedProps(() => ({ cy: LINE_RANGE - level.get() }));
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return (
    <View aria-hidden pointerEvents="none" style={styles.area}>
      {displayOptimalRange ? (
        <OptimalRange onTrackLayout={measure} />
      ) : (
        <View onLayout={measure} style={[StyleSheet.absoluteFill, { right: SPACE_AT_END }]} />
      )}
      {width > 0 && (
        <Svg height={LINE_RANGE} width={width}>
          <AnimatedPath
            animatedProps={lineProps}
            d=""
            fill="none"
            id="data-line"
            stroke={stroke.get()}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={3.5}
          />
          <AnimatedCircle
            animatedProps={dotProps}
            cx={xAt(POINT_COUNT - 1, width)}
            cy={LINE_RANGE + 1}
            fill={colors.text.primary}
            id="intersection-dot"
            r={4}
            stroke={colors.background.primary}
            strokeWidth={2}
          />
        </Svg>
      )}
      {logs.map(({ type, tick }) => (
        <ChartLogView key={tick} trackWidth={width} type={type} />
      ))}
      {displayLimitSuggestionLabel && <LimitLabel isShown={isLimitNamed} />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { height: LINE_RANGE, width: '100%' } });
