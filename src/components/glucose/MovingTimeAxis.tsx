import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';

import { TIME_AXIS_FONT_SIZE } from '@/components/charts/axisFontSize';
import { X_AXIS_HEIGHT } from '@/components/charts/chartLayout';
import type { ChartTimeScale } from '@/components/charts/chartScales';
import { formatAxisTime } from '@/components/charts/formatAxisTime';
import { useAxisColor } from '@/components/charts/useAxisColor';
import { Caption2 } from '@/design-system/typography/Caption2';
import { useTheme } from '@/design-system/theme/useTheme';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import type { ChartView } from './chartView';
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
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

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
  const { zoom } = view;
  const shown = useAnimatedStyle(() => ({ opacity: hour % hoursBetweenLabels(zoom.get()) === 0 ? 1 : 0 }));
  return (
    <AtMoment style={[styles.label, shown]} view={view} x={x(time)}>
      <View style={[styles.tick, { backgroundColor: color }]} />
      <Caption2 allowFontScaling={false} fontSize={TIME_AXIS_FONT_SIZE - 2} style={{ color }}>
        {formatAxisTime(time, 'time')}
      </Caption2>
    </AtMoment>
  );
}

/** Times that leave at an edge fade, so that none is read by half. */
function EdgeFades() {
  const { primary } = useTheme().colors.background;
  const [solid, clear] = [primary, `${primary}00`];
  return (
    <>
      <LinearGradient colors={[solid, clear]} end={RIGHT} start={LEFT} style={[styles.fade, { left: 0 }]} />
      <LinearGradient colors={[clear, solid]} end={RIGHT} start={LEFT} style={[styles.fade, { right: 0 }]} />
    </>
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
      {isDrawn && <EdgeFades />}
    </View>
  );
});

const styles = StyleSheet.create({
  axis: { borderTopWidth: 1, height: X_AXIS_HEIGHT, overflow: 'hidden' },
  label: { alignItems: 'center', marginLeft: -LABEL_WIDTH / 2, width: LABEL_WIDTH },
  fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 16 },
  tick: { height: 5, marginBottom: 2, width: 1 },
});
