/*
 * Draws the ratings of a day as a curve over time, with faces as the vertical scale and the hours,
 * wake time and bedtime below. The drawing waits for onLayout to tell its width, which sets the
 * time scale. Points, hour labels and sleep icons all go through that scale and so stay aligned,
 * while faces, grid lines and points share the rating scale.
 */
import { scaleLinear } from 'd3-scale';
import { curveMonotoneX, line } from 'd3-shape';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';

import { SmileyCheckInResponseIcon } from '@/components/check-ins/SmileyCheckInResponseIcon';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { formatDate, SHORT_TIME_FORMAT } from '@/lib/dateHelper/formatDate';

import type { EnergySleepWindow } from './findSleepWindow';

const HEIGHT = 150;
/**
 * Leaves room for half a face and for the circles at the edges. Between top and bottom remain 118
 * points, 29.5 for each step of the rating.
 */
const INSET = { side: 8, top: 16, bottom: 16 };
const FACE = 24;
const RATINGS = [5, 4, 3, 2, 1];
/** From the lowest rating to the highest. */
const COLORS = [
  palette.red[100],
  palette.orange[300],
  palette.yellow[100],
  palette.green[200],
  palette.green[100],
] as const;
/**
 * Shares of the time range: from 6:00 to 22:00 they give 6, 10, 14, 18 and 22 o'clock.
 */
const LABELS = [0, 0.25, 0.5, 0.75, 1];
/**
 * Labels are placed absolutely, so centring needs a known width. The first, centred on 8, would
 * start at -14 and is moved to 0.
 */
const LABEL_WIDTH = 44;
const SLEEP_ICON = 18;
/** An icon with its time. */
const SLEEP_WIDTH = 68;

/**
 * Rounds up, so 3.2 gets the colour of 4, and holds the result between 1 and 5 to stay within the
 * list.
 */
const colorOf = (rating: number) => COLORS[Math.min(5, Math.max(1, Math.ceil(rating))) - 1];

interface EnergyGraphChartProps {
  /** In the order of time. */
  checkIns: readonly CheckInResponse[];
  timeRange: [start: number, end: number];
  /**
   * With null the row for the sleep times stays empty but keeps its height.
   */
  sleepData: EnergySleepWindow | null;
}

export function EnergyGraphChart({ checkIns, timeRange, sleepData }: EnergyGraphChartProps) {
  const { colors } = useTheme();
  // Zero until the first layout; the drawing is held back so long, as the time scale would run
  // backwards from 8 to -8.
  const [width, setWidth] = useState(0);
  const [start, end] = timeRange;
  const x = scaleLinear([start, end], [INSET.side, width - INSET.side]);
  // Turned over because y grows downwards: 5 lies at 16, 3 at 75 and 1 at 134.
  const y = scaleLinear([1, 5], [HEIGHT - INSET.bottom, INSET.top]);
  // The monotone curve goes through the points without overshooting them, and needs them in order
  // of time. A single check-in gets its circle but no line.
  const curve = line<CheckInResponse>(
    ({ timestamp }) => x(timestamp),
    ({ answer }) => y(answer),
  ).curve(curveMonotoneX)(checkIns);
  const grid = { stroke: colors.glassDivider, strokeDasharray: '2 2' };
  // The gradient is laid over the whole height and not over the box of the path, so the colour
  // depends on the rating and a flat curve, whose box has no height, is still painted. Its colours
  // are reversed because it starts at the top.
  return (
    <View style={styles.chart}>
      <View style={styles.faces}>
        {RATINGS.map((rating) => (
          <View key={rating} style={[styles.face, { top: y(rating) - FACE / 2 }]}>
            <SmileyCheckInResponseIcon color={colors.text.secondary} rating={rating} size={FACE} />
          </View>
        ))}
      </View>
      <View
        accessibilityLabel={checkIns
          .map(({ answer, timestamp }) => `${formatDate(timestamp, SHORT_TIME_FORMAT)}: ${answer} of 5`)
          .join(', ')}
        accessibilityRole="image"
        accessible
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.drawing}>
        {width > 0 && (
          <>
            <Svg height={HEIGHT} width={width}>
              <Defs>
                <LinearGradient
                  gradientUnits="userSpaceOnUse"
                  id="energyGradient"
                  x1={0}
                  x2={0}
                  y1={0}
                  y2={HEIGHT}>
                  {COLORS.toReversed().map((color, index) => (
                    <Stop key={color} offset={index / 4} stopColor={color} />
                  ))}
                </LinearGradient>
              </Defs>
              {[1, 3, 5].map((rating) => (
                <Line
                  {...grid}
                  key={rating}
                  x1={INSET.side}
                  x2={width - INSET.side}
                  y1={y(rating)}
                  y2={y(rating)}
                />
              ))}
              <Line {...grid} x1={width / 2} x2={width / 2} y1={y(5)} y2={y(1)} />
              {checkIns.length > 1 && (
                <Path
                  d={curve ?? ''}
                  fill="none"
                  stroke="url(#energyGradient)"
                  strokeLinecap="round"
                  strokeLinejoin="round"
                  strokeWidth={3}
                />
              )}
              {checkIns.map(({ answer, id, timestamp }) => (
                <Circle
                  cx={x(timestamp)}
                  cy={y(answer)}
                  fill={colorOf(answer)}
                  key={id}
                  r={5}
                  stroke={colors.card}
                  strokeWidth={2}
                />
              ))}
            </Svg>
            <View style={styles.labels}>
              {LABELS.map((share) => (
                <Caption2
                  allowFontScaling={false}
                  color="tertiary"
                  key={share}
                  style={[styles.label, placeLabel(x(start + share * (end - start)), width)]}>
                  {formatDate(start + share * (end - start), 'h a')}
                </Caption2>
              ))}
            </View>
            <SleepTimes sleep={sleepData} width={width} x={x} />
          </>
        )}
      </View>
    </View>
  );
}

/** Centred under its time, and kept on the card. */
const placeLabel = (center: number, width: number) => ({
  left: Math.min(width - LABEL_WIDTH, Math.max(0, center - LABEL_WIDTH / 2)),
});

interface SleepTimesProps {
  sleep: EnergySleepWindow | null;
  x: (time: number) => number;
  width: number;
}

/** When the member got up and went to bed, each icon under its time. */
function SleepTimes({ sleep, width, x }: SleepTimesProps) {
  const { text } = useTheme().colors;
  const { bedTime, wakeTime } = sleep ?? {};
  const icon = { fill: text.secondary, height: SLEEP_ICON, width: SLEEP_ICON };
  // Left edge of an icon centred on its time and kept inside: a centre at 8 would give -1 and
  // becomes 0.
  const leftOf = (time: number) => Math.min(width - SLEEP_ICON, Math.max(0, x(time) - SLEEP_ICON / 2));
  // The wake time extends to the right of its icon and the bedtime to the left, so the icons' left
  // edges must lie 2 * 68 - 18 = 118 apart. At 0 and 149 both fit on one line; any closer than
  // 118, the bedtime moves down by the height of an icon.
  const isCrowded =
    !!wakeTime && !!bedTime && leftOf(bedTime) - leftOf(wakeTime) < 2 * SLEEP_WIDTH - SLEEP_ICON;
  // The bedtime is held by its right edge, because the text before its icon varies in width and
  // would otherwise shift the icon off its time.
  return (
    <View style={styles.sleep}>
      {!!wakeTime && (
        <View style={[styles.time, { left: leftOf(wakeTime) }]}>
          <SvgIcon.Sun {...icon} />
          <Caption2 allowFontScaling={false} color="secondary">
            {formatDate(wakeTime, SHORT_TIME_FORMAT)}
          </Caption2>
        </View>
      )}
      {!!bedTime && (
        <View
          style={[
            styles.time,
            { right: width - leftOf(bedTime) - SLEEP_ICON, top: isCrowded ? SLEEP_ICON : 0 },
          ]}>
          <Caption2 allowFontScaling={false} color="secondary">
            {formatDate(bedTime, SHORT_TIME_FORMAT)}
          </Caption2>
          <SvgIcon.SleepDark {...icon} />
        </View>
      )}
    </View>
  );
}

/**
 * The 40 points beyond the chart are the 16 of the labels and the 24 of the sleep times, reserved
 * before the width is known.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row' },
  faces: { height: HEIGHT, width: 32 },
  face: { position: 'absolute' },
  drawing: { flex: 1, minHeight: HEIGHT + 40 },
  labels: { height: 16 },
  label: { position: 'absolute', textAlign: 'center', width: LABEL_WIDTH },
  sleep: { height: 24 },
  time: { alignItems: 'center', flexDirection: 'row', gap: 4, position: 'absolute' },
});
