/*
 * Draws one page's series as SVG: one or two paths for the line, then a circle for each shown
 * point. The points, widened by a few from the adjoining pages, go through chartLine, which makes
 * the path strings from the two scales. A break date, when given, splits the series into an
 * earlier and a later path, and the circles follow the same division of colours.
 */
import { memo, useMemo } from 'react';
import { Circle, Path } from 'react-native-svg';

import { chartLine } from '@/components/charts/chartLine';
import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import { getMetricTintColor } from '@/components/trends/metricCatalogue';
import type { TrendMetric } from '@/data/gql/enums';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

import type { TrendChartDataPoint, TrendChartTimePeriod } from './chartPoints';

interface TrendDetailsChartLineProps {
  metric: TrendMetric;
  timePeriod: TrendChartTimePeriod;
  /** The newest first. */
  allTimePeriods: readonly TrendChartTimePeriod[];
  timeScale: ChartTimeScale;
  y: ChartValueScale;
  selectedDataPoint?: TrendChartDataPoint;
  /** While the trend shows, the moment at which it began. */
  trendBreakPointDate: number | null;
}

/**
 * Points borrowed from each adjoining page, so that the line runs past the edge and does not stop
 * at the page's own last point.
 */
const NEIGHBOURS = 2;
const STROKE = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round', strokeWidth: 2.5 } as const;

const isShown = ({ hideValue }: TrendChartDataPoint) => !hideValue;

/** The page's points, with those beyond its edges to which the line runs on. */
function getSeries(page: TrendChartTimePeriod, pages: readonly TrendChartTimePeriod[]) {
  // The pages run from newest to oldest, so index + 1 is the older neighbour and index - 1 the
  // newer one. At either end of the list the lookup gives undefined and nothing is added.
  const index = pages.findIndex(({ startTimestamp }) => startTimestamp === page.startTimestamp);
  // Hidden points of a neighbour are dropped before slicing, so the nearest shown ones are taken.
  // The page's own hidden points stay in, because chartLine needs them to leave its gaps.
  const older = pages[index + 1]?.data.filter(isShown).slice(-NEIGHBOURS) ?? [];
  const newer = pages[index - 1]?.data.filter(isShown).slice(0, NEIGHBOURS) ?? [];
  return [...older, ...page.data, ...newer].map((point) => ({ ...point, time: point.timestamp }));
}

/** A line through the points, with a gap where nothing is known. */
export const TrendDetailsChartLine = memo(function TrendDetailsChartLine({
  allTimePeriods,
  metric,
  selectedDataPoint,
  timePeriod,
  timeScale,
  trendBreakPointDate,
  y,
}: TrendDetailsChartLineProps) {
  const theme = useTheme();
  const { background } = theme.colors;
  const color = getMetricTintColor(metric, theme);
  const faint = color + HexOpacity.percent30;
  const pieces = useMemo(() => {
    const series = getSeries(timePeriod, allTimePeriods);
    const draw = chartLine<(typeof series)[number]>(timeScale, y, isShown);
    if (trendBreakPointDate === null) return [draw(series)];
    // With points at 10, 20, 30 and 40 and a break at 30, the split is 2 and the pieces are 10 to
    // 30 and 30 to 40. If no point is that late, the first piece takes the whole series and the
    // second is empty, hence null.
    const found = series.findIndex(({ timestamp }) => timestamp >= trendBreakPointDate);
    const split = found < 0 ? series.length : found;
    // Both pieces hold the point between them, or the line would have a gap.
    return [series.slice(0, split + 1), series.slice(split)].map((piece) =>
      piece.length > 1 ? draw(piece) : null,
    );
  }, [allTimePeriods, timePeriod, timeScale, trendBreakPointDate, y]);

  const [before, since] = pieces;
  const isTrendShown = trendBreakPointDate !== null;
  // A point exactly at the break counts as later, which matches the >= used for the split.
  const dotColor = ({ timestamp }: TrendChartDataPoint) => {
    if (!isTrendShown) return color;
    return timestamp < trendBreakPointDate ? background.quaternary : faint;
  };
  return (
    <>
      {before && <Path {...STROKE} d={before} stroke={isTrendShown ? background.quaternary : color} />}
      {since && <Path {...STROKE} d={since} stroke={faint} />}
      {timePeriod.data.filter(isShown).map((point) => {
        const isSelected = point.timestamp === selectedDataPoint?.timestamp;
        return (
          <Circle
            cx={timeScale(point.timestamp)}
            cy={y(point.value)}
            fill={dotColor(point)}
            key={point.timestamp}
            r={isSelected ? 9 : 5}
            stroke={background.primary}
            strokeWidth={isSelected ? 3 : 2}
          />
        );
      })}
    </>
  );
});
