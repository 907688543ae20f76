/*
 * Shows one overnight signal, glucose or heart rate, as a chart in a card with tabs above and
 * figures below. The pressed tab, or a default based on which signal has points, picks the signal;
 * its points, the night's range and the measured width go to getSignalChartData. That result feeds
 * the drawing, the spoken description and the figures. The drawing waits until onLayout has
 * reported a width above zero. When the chart data is null, the figures and the description are
 * left out, while the tabs and the end times stay.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { SleepReport } from '@/data/sleep/SleepReport';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

import { Figures } from './Figures';
import { ReportCard } from './ReportSection';
import { getSignalChartData, type Signal, type SignalChartData, type SignalPoint } from './signalChartData';
import { SIGNAL_CHART_HEIGHT, SignalChartSvg } from './SignalChartSvg';
import type { useSleepSignals } from './useSleepSignals';

interface EntryDetailSleepChartProps {
  report: SleepReport;
  /**
   * Handed in by the parent, which uses the same hook result to decide whether this card is shown.
   */
  signals: ReturnType<typeof useSleepSignals>;
}

const TABS = [
  { signal: 'glucose', label: 'Glucose' },
  { signal: 'heartRate', label: 'Heart rate' },
] as const;

const rounded = (value: number, unit: string) => `${Math.round(value)} ${unit}`;
/**
 * A missing point gives an empty string, so callers may pass the first or last element of an empty
 * list.
 */
const at = (unit: string, point?: SignalPoint) =>
  point ? `${rounded(point.value, unit)} at ${formatDate(point.time, DEVICE_TIME_FORMAT)}` : '';

/** What the curve shows, for whoever cannot see it. The figures below it tell the rest. */
function describe(signal: Signal, points: readonly SignalPoint[]): string {
  const [name, unit] = signal === 'glucose' ? ['Glucose', 'mg/dL'] : ['Heart rate', 'bpm'];
  // The ends of the curve are simply the first and last elements, so the points must come in time
  // order.
  return `${name} chart. From ${at(unit, points[0])} to ${at(unit, points.at(-1))}.`;
}
/**
 * The sign is tested after rounding: 0.6 becomes +1, while 0.4 becomes 0 and gets no plus. A
 * negative value brings its own minus.
 */
const withSign = (value: number, unit: string) => (Math.round(value) > 0 ? '+' : '') + rounded(value, unit);

function getFigures(signal: Signal, { stats }: SignalChartData) {
  const { avg, max, min, stabilityLabel, timeInRangePercent, wakeDelta } = stats;
  if (signal === 'heartRate')
    return [
      { label: 'Average', value: rounded(avg, 'bpm') },
      { label: 'Lowest to highest', value: `${Math.round(min)}–${rounded(max, 'bpm')}` },
    ];
  // The 70–110 in the label is plain text, while the percentage arrives ready-made in stats, so a
  // change to the bounds must be made in both places.
  return [
    { label: 'Stability', value: stabilityLabel },
    { label: 'Lowest to highest', value: `${Math.round(min)}–${rounded(max, 'mg/dL')}` },
    { label: 'In 70–110 mg/dL', value: `${Math.round(timeInRangePercent)}%` },
    { label: 'From bed to waking', value: withSign(wakeDelta, 'mg/dL') },
  ];
}

/** The night's glucose or heart rate, one at a time. */
export function EntryDetailSleepChart({ report, signals }: EntryDetailSleepChartProps) {
  const styles = createStyles(useTheme());
  // Undefined until a tab is pressed. Until then the default can still move from heart rate to
  // glucose when glucose points arrive; after a press the choice holds.
  const [chosen, setChosen] = useState<Signal>();
  const [width, setWidth] = useState(0);
  const { range } = signals;
  // With neither signal present this falls to heart rate.
  const active = chosen ?? (signals.glucose.length ? 'glucose' : 'heartRate');
  // Runs on the first render too, with a width of 0, and again with the real width once onLayout
  // has set it.
  const chartData = getSignalChartData(active, signals[active], range, width);
  return (
    <ReportCard>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {TABS.map(({ label, signal }) => {
          // A signal without points keeps its tab, but disabled and with the text from
          // signals.absence in place of "Overnight".
          const isAvailable = signals[signal].length > 0;
          return (
            <OpacityButton
              accessibilityRole="tab"
              accessibilityState={{ disabled: !isAvailable, selected: signal === active }}
              buttonId={`sleepChart.${signal}`}
              containerStyle={styles.tabReach}
              disabled={!isAvailable}
              key={signal}
              onPress={() => setChosen(signal)}
              style={[styles.tab, signal === active && styles.activeTab]}>
              <FootnoteStrong color={isAvailable ? 'primary' : 'tertiary'}>{label}</FootnoteStrong>
              <Caption1 color={isAvailable ? 'secondary' : 'tertiary'}>
                {isAvailable ? 'Overnight' : signals.absence[signal]}
              </Caption1>
            </OpacityButton>
          );
        })}
      </View>
      <View
        accessibilityLabel={chartData ? describe(active, signals[active]) : undefined}
        accessibilityRole={chartData ? 'image' : undefined}
        accessible={Boolean(chartData)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.chart}>
        {width > 0 && (
          <SignalChartSvg
            activeSignal={active}
            chartData={chartData}
            detailedStages={report.detailedStages}
            range={range}
            width={width}
          />
        )}
        <View style={styles.ends}>
          {range.map((time) => (
            <Caption1 color="tertiary" key={time}>
              {formatDate(time, DEVICE_TIME_FORMAT)}
            </Caption1>
          ))}
        </View>
      </View>
      {chartData && <Figures figures={getFigures(active, chartData)} />}
    </ReportCard>
  );
}

/**
 * The minimum height keeps the chart's place in the card while the width is still 0 and nothing is
 * drawn. The row of end times is absolute, so it lies over the bottom of that area and adds no
 * height.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  tabs: { flexDirection: 'row', gap: spacing.s },
  tabReach: { flex: 1 },
  tab: {
    alignItems: 'center',
    borderColor: colors.border,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    paddingVertical: spacing.s,
  },
  activeTab: { backgroundColor: colors.buttons.tinted.background, borderColor: colors.text.interactive },
  chart: { minHeight: SIGNAL_CHART_HEIGHT },
  ends: {
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 10,
    position: 'absolute',
    right: 10,
  },
}));
