/*
 * Shows the periods in a horizontal, inverted, paging list, with the average laid over its top, a
 * value axis beside it and the trend's summary below. The list's width and the selected point are
 * state here and are passed down to the pages. Scrolling writes the range in view to a context,
 * from which the average is worked out. The value scale is built from all loaded periods and
 * target lines, so it can change when older data arrives.
 */
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';

import type { TrendMetric } from '@/data/gql/enums';
import { useTrendLinesForMetric } from '@/data/habit-targets/useTrendLinesForMetric';
import { getAssociatedTargetMetricType } from '@/data/trends/metricKeys';
import { formatTrendValue } from '@/data/trends/metricUnits';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import {
  CHART_TOP_SPACE,
  TREND_DETAILS_CHART_CONTENT_HEIGHT,
  type TrendChartDataPoint,
  type TrendChartTimePeriod,
} from './chartPoints';
import { getVisibleTimeRange } from './getVisibleTimeRange';
import { TrendDetailsChartTimePeriod } from './TrendDetailsChartTimePeriod';
import { TrendDetailsChartVisibleDataPointsStats } from './TrendDetailsChartVisibleDataPointsStats';
import { TrendDetailSummary } from './TrendDetailSummary';
import { type TrendChoice, useTrendForDetailScreen } from './useTrendForDetailScreen';
import { useValuesScale } from './useValuesScale';
import { useSetVisibleTimeRange } from './VisibleTimeRangeContext';
import { YAxis } from './YAxis';

interface TrendDetailsChartRendererProps {
  /** The newest first. */
  data: TrendChartTimePeriod[];
  metric: TrendMetric;
  unit: string | null;
  duration: TrendsDuration;
  fetchingMore: boolean;
  hasFetchingMoreFailed: boolean;
  onEndReached: () => void;
  trendChoice: TrendChoice;
}

/**
 * One shared array, so that the fallback keeps its identity between renders and does not upset
 * what is memoized on the lines.
 */
const NO_LINES: never[] = [];
const SCROLL_EVENT_MS = 50;

const keyOf = ({ startDate }: TrendChartTimePeriod) => startDate;

/** The periods as pages, the newest at the right end. All share the scale beside them. */
export const TrendDetailsChartRenderer = memo(function TrendDetailsChartRenderer({
  data,
  duration,
  fetchingMore,
  hasFetchingMoreFailed,
  metric,
  onEndReached,
  trendChoice,
  unit,
}: TrendDetailsChartRendererProps) {
  const styles = createStyles(useTheme());
  // Zero until the first layout. The list is mounted only once this is positive, because its
  // pages, their offsets and the division in onScroll all depend on it.
  const [width, setWidth] = useState(0);
  // Held above the pages, so at most one point is selected in the whole chart. A page receives it
  // only if the point's timestamp lies between the page's start and end, both included.
  const [selected, setSelected] = useState<TrendChartDataPoint>();
  const setVisibleTimeRange = useSetVisibleTimeRange();
  const { isTrendDisplayed, toggleTrendDisplayed, trend } = useTrendForDetailScreen(
    data,
    metric,
    duration,
    trendChoice,
  );
  // With the newest period first, the last entry gives the earliest date and the first entry the
  // latest. Both are undefined when there is no data.
  const trendLines =
    useTrendLinesForMetric({
      metric: getAssociatedTargetMetricType(metric),
      startDate: data.at(-1)?.startDate,
      endDate: data[0]?.endDate,
      format: formatTrendValue,
    }) ?? NO_LINES;
  const valuesScale = useValuesScale(metric, data, trendLines);

  // How far the list has moved, in pages and fractions of one. It is a ref because a scroll needs
  // no render here, yet the effect below must find the latest position when the data changes.
  const pagesMoved = useRef(0);
  useEffect(
    () => setVisibleTimeRange(getVisibleTimeRange(data, pagesMoved.current)),
    [data, setVisibleTimeRange],
  );
  // With a width of 300, an offset of 450 makes 1.5 pages. The list is inverted, so the offset
  // grows towards older periods. The lower bound of 0 covers the bounce past the newest page,
  // where the offset turns negative.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    pagesMoved.current = Math.max(0, nativeEvent.contentOffset.x) / width;
    setVisibleTimeRange(getVisibleTimeRange(data, pagesMoved.current));
  };

  /** A second tap on the same point lets go of it. */
  const press = useCallback(
    (point: TrendChartDataPoint) =>
      setSelected((known) => (known?.timestamp === point.timestamp ? undefined : point)),
    [],
  );
  // The summary below gets the trend even while it is switched off, but the pages get this value.
  // Only index 0, the newest page, is handed it; the others get null.
  const shownTrend = isTrendDisplayed ? trend : null;
  // Every page is exactly as wide as the list, so the third one at a width of 300 starts at 600.
  // Knowing this, the list need not measure its items. A change of width makes a new function.
  const layoutOf = useMemo(
    () => (_: unknown, index: number) => ({ length: width, offset: width * index, index }),
    [width],
  );

  // The end threshold of 1 asks for older data while about one list's width is still left to
  // scroll. The footer, whether indicator or failure, is a full page wide so that paging stops on
  // it properly. Its retry calls the same onEndReached as scrolling does. A long press sets the
  // selection outright, while a tap goes through press and can also clear it.
  return (
    <>
      <View style={styles.row}>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.pages}>
          <TrendDetailsChartVisibleDataPointsStats
            chartData={data}
            metric={metric}
            selectedDataPoint={selected}
            unit={unit}
          />
          {width > 0 && (
            <FlatList
              data={data}
              getItemLayout={layoutOf}
              horizontal
              initialNumToRender={1}
              inverted
              keyExtractor={keyOf}
              ListFooterComponent={
                fetchingMore ? (
                  <LoadingIndicator style={{ width }} />
                ) : hasFetchingMoreFailed ? (
                  <View style={[styles.failure, { width }]}>
                    <LoadFailure failure="Older data could not be loaded" isSmall refetch={onEndReached} />
                  </View>
                ) : null
              }
              onEndReached={onEndReached}
              onEndReachedThreshold={1}
              onScroll={onScroll}
              pagingEnabled
              renderItem={({ item, index }) => (
                <TrendDetailsChartTimePeriod
                  allTimePeriods={data}
                  allTrendLines={trendLines}
                  metric={metric}
                  metricUnit={unit}
                  onSelectedDataPointChange={setSelected}
                  onSelectedDataPointPress={press}
                  selectedDataPoint={
                    selected &&
                    item.startTimestamp <= selected.timestamp &&
                    selected.timestamp <= item.endTimestamp
                      ? selected
                      : undefined
                  }
                  timePeriod={item}
                  trend={index === 0 ? shownTrend : null}
                  valuesScale={valuesScale}
                  width={width}
                />
              )}
              scrollEventThrottle={SCROLL_EVENT_MS}
              showsHorizontalScrollIndicator={false}
              windowSize={3}
            />
          )}
        </View>
        <YAxis metric={metric} y={valuesScale} />
      </View>
      <TrendDetailSummary
        duration={duration}
        isTrendDisplayed={isTrendDisplayed}
        metric={metric}
        onPress={toggleTrendDisplayed}
        trend={trend}
        unit={unit}
      />
    </>
  );
});

/**
 * The failure page is as tall as the top space and the plot together, and its padding moves the
 * centred message down.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { flexDirection: 'row', marginBottom: spacing.m },
  // Below the average of the points in view.
  failure: {
    height: CHART_TOP_SPACE + TREND_DETAILS_CHART_CONTENT_HEIGHT,
    justifyContent: 'center',
    paddingTop: CHART_TOP_SPACE,
  },
  pages: { flex: 1, minHeight: 275, overflow: 'hidden' },
}));
