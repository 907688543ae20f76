import { StyleSheet, View } from 'react-native';

import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { Body } from '@/design-system/typography/Body';

import { CHART_TOP_SPACE, TREND_DETAILS_CHART_CONTENT_HEIGHT } from './chartPoints';

interface TrendDetailsChartNoDataProps {
  loading: boolean;
  hasFailed: boolean;
}

/** Keeps the chart's place while there is nothing to draw. */
export const TrendDetailsChartNoData = ({ hasFailed, loading }: TrendDetailsChartNoDataProps) => (
  <View style={styles.chart}>
    {loading ? (
      <LoadingMessageWithIndicator message="Loading data..." />
    ) : (
      <Body color="secondary">{hasFailed ? 'The data could not be loaded' : 'No data for this metric'}</Body>
    )}
  </View>
);

const styles = StyleSheet.create({
  chart: {
    alignItems: 'center',
    height: CHART_TOP_SPACE + TREND_DETAILS_CHART_CONTENT_HEIGHT,
    justifyContent: 'center',
  },
});
