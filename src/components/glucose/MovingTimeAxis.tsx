import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { TIME_AXIS_FONT_SIZE } from '@/components/charts/axisFontSize';
import { X_AXIS_HEIGHT } from '@/components/charts/chartLayout';
import type { ChartTimeScale } from '@/components/charts/chartScales';
import { formatAxisTime } from '@/components/charts/formatAxisTime';
import { useAxisColor } from '@/components/charts/useAxisColor';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { type ChartView, EDGE } from './chartView';
import { AtMoment, MovingLayer } from './MovingLayer';

interface AxisProps {
  view: ChartView;
  x: ChartTimeScale;
}

interface MovingTimeAxisProps extends AxisProps {
  /** How close the chart is while nobody pinches it. */
  drawnZoom: number;
}

const LABEL_WIDTH = 64;
/** A time that leaves at an edge has faded before it is cut: half of "12 AM" is another time. */
const ROOM_AT_EDGES = [18, 24];

/** Every how many hours a time is written: the closer the view, the more. */
function hoursBetweenLabels(zoom: number): number {
  'worklet';
  if (zoom < 1.5) return 4;
  if (zoom < 3) return 2;
  return 1;
}

function HourLabel({ time, view, x }: AxisProps & { time: Date }) {
  const color = useAxisColor();
  const hour = time.getHours();
  const { scroll, width, zoom } = view;
  const place = x(time);
  const shown = useAnimatedStyle(() => {
    if (hour % hoursBetweenLabels(zoom.get())) return { opacity: 0 };
    const fromLeft = EDGE + place * zoom.get() - scroll.get();
    const room = Math.min(fromLeft, width + 2 * EDGE - fromLeft);
    return { opacity: interpolate(room, ROOM_AT_EDGES, [0, 1], 'clamp') };
  });
  return (
    <AtMoment style={[styles.label, shown]} view={view} x={place}>
      <View style={[styles.tick, { backgroundColor: color }]} />
      <Caption2 allowFontScaling={false} fontSize={TIME_AXIS_FONT_SIZE - 2} style={{ color }}>
        {formatAxisTime(time, 'time')}
      </Caption2>
    </AtMoment>
  );
}

/** The times under a chart that can be moved and pinched. */
export const MovingTimeAxis = memo(function MovingTimeAxis({ drawnZoom, view, x }: MovingTimeAxisProps) {
  const { colors } = useTheme();
  const [start = 0, end = 0] = x.domain().map(Number);
  // The first frame does without the times that only a closer view shows.
  const isDrawn = useIsDrawn();
  const isNeeded = (time: Date) => isDrawn || time.getHours() % hoursBetweenLabels(drawnZoom) === 0;
  const times = x.ticks(Math.round((end - start) / HOUR_MS)).filter(isNeeded);
  return (
    <View style={[styles.axis, { borderTopColor: colors.divider }]}>
      <MovingLayer view={view}>
        {times.map((time) => (
          <HourLabel key={time.getTime()} time={time} view={view} x={x} />
        ))}
      </MovingLayer>
    </View>
  );
});

const styles = StyleSheet.create({
  axis: { borderTopWidth: 1, height: X_AXIS_HEIGHT, overflow: 'hidden' },
  label: { alignItems: 'center', marginLeft: -LABEL_WIDTH / 2, width: LABEL_WIDTH },
  tick: { height: 5, marginBottom: 2, width: 1 },
});
