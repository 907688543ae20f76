/*
 * Draws what belongs to the chart's right edge without receiving a ChartView, so no scroll or
 * pinch can move it. The display settings choose the parts, and the value scale places the levels.
 */
import { StyleSheet, View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import type { ChartValueScale } from '@/components/charts/chartScales';

import type { GlucoseChartDisplay } from './GlucoseChartDisplay';
import {
  GlucoseChartDexcomAttribution,
  GlucoseChartSteloAttribution,
  GlucoseChartYAxisUnit,
} from './GlucoseChartOverlays';

interface GlucoseChartLevelsProps {
  display: GlucoseChartDisplay;
  y: ChartValueScale;
}

/** What stands still at the right edge: the levels with their unit, and whose sensor measured them. */
export function GlucoseChartLevels({ display, y }: GlucoseChartLevelsProps) {
  // The two attributions are independent. With both, Stelo moves to row 1, above Dexcom in row 0;
  // alone, it takes row 0.
  const { showDexcomAttribution, showSteloAttribution } = display;
  // The default stands in for undefined alone: an empty list stays empty and removes the numbers
  // together with their unit.
  const { yAxisValuesToShow: levels = Chart.GLUCOSE_AXIS_VALUES_TO_SHOW } = display;
  return (
    <>
      {levels.length > 0 && (
        <>
          <View aria-hidden style={styles.levels}>
            <Chart.YAxis valuesToShow={levels} y={y} />
          </View>
          <GlucoseChartYAxisUnit />
        </>
      )}
      {showDexcomAttribution && <GlucoseChartDexcomAttribution />}
      {showSteloAttribution && <GlucoseChartSteloAttribution row={showDexcomAttribution ? 1 : 0} />}
    </>
  );
}

const styles = StyleSheet.create({
  levels: {
    bottom: Chart.X_AXIS_HEIGHT,
    pointerEvents: 'none',
    position: 'absolute',
    right: Chart.Y_AXIS_RIGHT_PADDING,
    top: 0,
    width: Chart.GLUCOSE_Y_AXIS_WIDTH,
  },
});
