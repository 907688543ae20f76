/*
 * Lists the daily values of the metric named by the route, one row for each day. The history hook
 * supplies the rows, a unit and the paging state, which growAtEnd turns into props for the list.
 * Errors are both reported and, when there are no rows, shown with a retry.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { getMetricIcon } from '@/components/trends/metricCatalogue';
import { writeMetricValue } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { getDisplayableMetricName } from '@/data/trends/metricNames';
import { useGetDailyMetricHistory } from '@/data/trends/useGetDailyMetricHistory';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { growAtEnd } from '@/design-system/lists/growAtEnd';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { useRefreshOnReturn } from './_data/useRefreshOnReturn';

interface DayRowProps {
  metric: TrendMetric;
  unit?: string;
  value: number;
  /**
   * A day as text. It is parsed only for display, and the list uses it unchanged as the key, so a
   * day may occur only once among the rows.
   */
  clientDate: string;
}

/**
 * Marking the row as accessible makes a screen reader treat it as one element, so value and date
 * are read together.
 */
function DayRow({ clientDate, metric, unit, value }: DayRowProps) {
  const styles = createStyles(useTheme());
  return (
    <View accessible style={styles.row}>
      <TideraIcon name={getMetricIcon(metric)} />
      <Headline style={styles.value}>{writeMetricValue({ metric, value, unit })}</Headline>
      <Footnote color="tertiary">{formatDate(parseDate(clientDate), ABBREV_MONTH_DAY_YEAR_FORMAT)}</Footnote>
    </View>
  );
}

/** Every day's value of one metric. */
export function TrendsAllData() {
  // The unit from the route takes precedence, and the one from the history fills in when the route
  // brings none.
  const { metric, unit: knownUnit } = useRoute<RouteOf<'TrendsAllData'>>().params;
  useNewScreenHeaderStyle(`${getDisplayableMetricName(metric)} Data`);
  // Everything but the rows and the unit stays together in pages, because growAtEnd takes it as a
  // whole.
  const { rows, unit, ...pages } = useGetDailyMetricHistory(metric);
  const { error, isFetching, refetch } = pages;
  useRefreshOnReturn(refetch);
  // Runs when the error changes and not on every render, so the same error is not reported again
  // and again.
  useEffect(() => {
    if (error) sendErrorReport(error, 'useGetDailyMetricHistory');
  }, [error]);

  // While fetching, an empty list shows nothing, which also hides the failure during a retry. Rows
  // that are already loaded stay visible if an error follows, since the failure is part of the
  // empty state.
  return (
    <TideraFlatList
      {...growAtEnd(pages)}
      data={rows}
      ItemSeparatorComponent={ListItemSeparator}
      keyExtractor={({ clientDate }) => clientDate}
      ListEmptyComponent={
        isFetching ? null : error ? (
          <LoadFailure failure="Your data could not be loaded" refetch={refetch} />
        ) : (
          <ScreenNotice
            message="It shows here, day by day, once there is any."
            title="No data for this metric"
          />
        )
      }
      renderItem={({ item }) => <DayRow {...item} metric={metric} unit={knownUnit ?? unit} />}
      testID="TrendsAllData-screen"
    />
  );
}

/**
 * The value takes the free width and pushes the date to the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.m,
  },
  value: { flex: 1 },
}));
