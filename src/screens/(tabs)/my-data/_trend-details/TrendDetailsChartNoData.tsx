/*
 * Fills the chart's area with one of three things: a loading message, a failure with a retry, or a
 * note that there is no data. Loading is tested first, so a retry handler given at the same time
 * stays out of sight until loading ends.
 */
import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { Body } from '@/design-system/typography/Body';

import { CHART_TOP_SPACE, TREND_DETAILS_CHART_CONTENT_HEIGHT } from './chartPoints';

interface TrendDetailsChartNoDataProps {
  loading: boolean;
  /** The data could not be loaded. */
  onTryAgain?: () => unknown;
}

/** Keeps the chart's place while there is nothing to draw. */
export const TrendDetailsChartNoData = ({ loading, onTryAgain }: TrendDetailsChartNoDataProps) => (
  <View style={styles.chart}>
    {loading ? (
      <LoadingMessageWithIndicator message="Loading data..." />
    ) : onTryAgain ? (
      <LoadFailure failure="The data could not be loaded" isSmall refetch={onTryAgain} />
    ) : (
      <Body color="secondary">No data for this metric</Body>
    )}
  </View>
);

/**
 * The height is the sum of the chart's top space and its plot.
 */
const styles = StyleSheet.create({
  chart: {
    alignItems: 'center',
    height: CHART_TOP_SPACE + TREND_DETAILS_CHART_CONTENT_HEIGHT,
    justifyContent: 'center',
  },
});
