/*
 * Draws the glucose chart of a date inline and mounts its fullscreen counterpart beside it. Today
 * gets a chart that takes no date, while another day passes its date on. The parent owns the
 * fullscreen state, which travels untouched through the rest props to the modal.
 */
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { useGlucoseChartHeight } from '@/components/glucose/glucoseChartSettings';
import { Layout } from '@/constants/Layout';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { FullDayGlucoseChart, NowLatestGlucoseChart } from './dayGlucoseCharts';
import { FullscreenGlucoseChartModal } from './FullscreenGlucoseChartModal';

interface GlucoseChartProps {
  /** "yyyy-MM-dd" */
  date: string;
  isFullscreen: boolean;
  closeFullscreen: () => void;
}

/** The glucose of a day, in the page and across the whole screen. */
export const GlucoseChart = memo(function GlucoseChart({ date, ...fullscreen }: GlucoseChartProps) {
  const isToday = date === useTodaysDateStr();
  const chartHeight = useGlucoseChartHeight();
  // Keeps its identity until the height changes, so opening or closing fullscreen does not hand
  // the inline chart a new object.
  const displayProps = useMemo(
    () => ({
      chartHeight,
      chartWidth: Layout.screen.width,
      addLogFromTooltip: true,
      largerElements: false,
      tappableIconsEnabled: true,
    }),
    [chartHeight],
  );
  return (
    <>
      {isToday ? (
        <NowLatestGlucoseChart chartStyle={styles.chart} displayProps={displayProps} />
      ) : (
        <FullDayGlucoseChart chartStyle={styles.chart} clientDate={date} displayProps={displayProps} />
      )}
      <FullscreenGlucoseChartModal date={date} {...fullscreen} />
    </>
  );
});

const styles = StyleSheet.create({ chart: { marginBottom: 16, marginTop: 8 } });
