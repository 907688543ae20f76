/*
 * Draws the chart of a night as layered SVG: background, target band, stage blocks, curve with its
 * end points, then the frame lines. Later elements cover earlier ones, so the order of the markup
 * matters. The curve and band come ready-scaled in chartData, while the stage blocks are placed
 * here by a time scale over the same range and width.
 */
import { Circle, Line, Path, Rect, Svg } from 'react-native-svg';

import type { SleepReport } from '@/data/sleep/SleepReport';
import { useTheme } from '@/design-system/theme/useTheme';

import { getTimeScale, PLOT, type Signal, type SignalChartData, SIGNALS } from './signalChartData';
import { getStageColors } from './stageLooks';

/**
 * Exported so that the parent can reserve this height before the width is known.
 */
export const SIGNAL_CHART_HEIGHT = 258;
/**
 * The common lower edge of the stage blocks; their tops differ by stage. The baseline lies 8 below
 * it.
 */
const STAGES_BOTTOM = 226;
const BASELINE = 234;
/** The deeper the sleep, the lower its block. */
const STAGE_TOPS = { awake: 184, rem: 192, core: 202, asleep: 202, inBed: 202, unknown: 202, deep: 214 };

interface SignalChartSvgProps {
  activeSignal: Signal;
  /**
   * When null, the background, the stage blocks, the baseline and the dashed sides are still
   * drawn.
   */
  chartData: SignalChartData | null;
  detailedStages: SleepReport['detailedStages'];
  range: readonly [number, number];
  width: number;
}

/** One signal of the night over its stages. */
export function SignalChartSvg({
  activeSignal,
  chartData,
  detailedStages,
  range,
  width,
}: SignalChartSvgProps) {
  const theme = useTheme();
  const { borderRadii, colors, dangerouslyUsePaletteColors: palette, dark } = theme;
  const stageColors = getStageColors(theme);
  // Range and width must be those the chart data was made with, or the blocks shift against the
  // curve.
  const x = getTimeScale(range, width);
  const [left, right] = [PLOT.side, width - PLOT.side];
  const [pale, strong] =
    activeSignal === 'heartRate'
      ? [palette.orange[100], palette.orange[600]]
      : [palette.green[75], palette.green[600]];
  // The pale shade stands out on a dark theme, the strong one on a light theme.
  const color = dark ? pale : strong;
  // SVG y grows downwards, so the high bound has the smaller y. With y(bandLow) at 120 and
  // y(bandHigh) at 80 the band starts at 80 and is 40 high.
  const [bandLow, bandHigh] = SIGNALS[activeSignal].band;
  const edge = { stroke: colors.divider, strokeWidth: 1 };
  // With a single point both are the same, and the last circle covers the first.
  const [first, last] = [chartData?.points[0], chartData?.points.at(-1)];
  return (
    <Svg height={SIGNAL_CHART_HEIGHT} width={width}>
      <Rect
        fill={colors.ringBackground}
        height={PLOT.bottom - PLOT.top}
        rx={borderRadii.md}
        width={right - left}
        x={left}
        y={PLOT.top}
      />
      {chartData && (
        <Rect
          fill={color}
          height={Math.max(1, chartData.y(bandLow) - chartData.y(bandHigh))}
          opacity={0.1}
          rx={borderRadii.s}
          width={right - left}
          x={left}
          y={chartData.y(bandHigh)}
        />
      )}
      {detailedStages.intervals.map(({ end, start, type }) => {
        // Skips intervals wholly outside the range, including those that just touch it. For a
        // range of [100, 200], 80 to 100 is skipped and 90 to 110 is kept.
        if (end <= range[0] || start >= range[1]) return null;
        const top = STAGE_TOPS[type];
        // Blocks reach down to the shared bottom, so awake is 226 − 184 = 42 high and deep 226 −
        // 214 = 12. The minimum width of 2 keeps brief intervals visible.
        return (
          <Rect
            fill={stageColors[type]}
            height={STAGES_BOTTOM - top}
            key={`${type}-${start}`}
            opacity={0.28}
            rx={borderRadii.s}
            width={Math.max(2, x(end) - x(start))}
            x={x(start)}
            y={top}
          />
        );
      })}
      {chartData && (
        <>
          <Line {...edge} x1={left} x2={right} y1={PLOT.top} y2={PLOT.top} />
          <Line {...edge} x1={left} x2={right} y1={PLOT.bottom} y2={PLOT.bottom} />
        </>
      )}
      {chartData?.linePath && <Path d={chartData.linePath} fill="none" stroke={color} strokeWidth={3} />}
      {first && <Circle cx={first.x} cy={first.y} fill={color} r={4} />}
      {last && <Circle cx={last.x} cy={last.y} fill={colors.text.primary} r={4} />}
      <Line {...edge} x1={left} x2={right} y1={BASELINE} y2={BASELINE} />
      {[left, right].map((side) => (
        <Line
          {...edge}
          key={side}
          strokeDasharray="3 5"
          x1={side}
          x2={side}
          y1={PLOT.top}
          y2={STAGES_BOTTOM}
        />
      ))}
    </Svg>
  );
}
