import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { useGlucoseChartHeight } from '@/components/glucose/glucoseChartSettings';
import { Layout } from '@/constants/Layout';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { FullDayGlucoseChart, NowLatestGlucoseChart } from './dayGlucoseCharts';

/** The glucose of the selected "yyyy-MM-dd" day. */
export const GlucoseChart = memo(function GlucoseChart({ date }: { date: string }) {
  const isToday = date === useTodaysDateStr();
  const chartHeight = useGlucoseChartHeight();
  const displayProps = useMemo(
    () => ({
      chartHeight,
      chartWidth: Layout.screen.width,
      addLogFromTooltip: true,
      largerElements: false,
      tappableZonesEnabled: false,
    }),
    [chartHeight],
  );
  return isToday ? (
    <NowLatestGlucoseChart chartStyle={styles.chart} displayProps={displayProps} />
  ) : (
    <FullDayGlucoseChart chartStyle={styles.chart} clientDate={date} displayProps={displayProps} />
  );
});

const styles = StyleSheet.create({ chart: { marginBottom: 16, marginTop: 8 } });
