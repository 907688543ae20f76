/*
 * Stacks the layers of the plot, later ones over earlier ones: background, gridlines, line, peaks
 * and icons, callout, selection. Gridlines and callout stand in canvases that get no view, while
 * the line, the moving layer and the selection receive it and can follow scroll and zoom. Until
 * the app is drawn, zones, peaks and icons are held back.
 */
import { View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { glucoseDisplayValue } from '@/data/glucose/glucoseDisplayValue';
import { useTheme } from '@/design-system/theme/useTheme';

import type { ChartView } from './chartView';
import { type GlucoseChartProps, NO_ZONES, UNBOUNDED } from './GlucoseChartDisplay';
import { GlucoseChartDrawing } from './GlucoseChartDrawing';
import { GlucoseChartIcons } from './GlucoseChartIcons';
import { GlucoseChartPeaks } from './GlucoseChartPeaks';
import { GlucoseChartSelection } from './GlucoseChartSelection';
import { MovingLayer } from './MovingLayer';
import type { GlucoseChartScales } from './useGlucoseChartScales';
import type { SelectedGlucose } from './useGlucoseChartSelection';

interface GlucoseChartPlotProps extends GlucoseChartProps {
  /**
   * Carries three time scales that are not interchangeable here: lineX goes to the drawing, plotX
   * to the callout, and x to the peaks and icons, which multiply its result by the zoom
   * themselves.
   */
  scales: GlucoseChartScales;
  /**
   * The selection is drawn only when it has both a shown time and a point. A time without a point
   * still makes the peaks give way.
   */
  selection: SelectedGlucose;
  view: ChartView;
  /**
   * Also the key of the drawing: a new value mounts a fresh drawing instead of updating the old
   * one. The icons use it to work out which of them crowd.
   */
  drawnZoom: number;
  /** The app's first frame does with the line alone. */
  isAppDrawn: boolean;
}

/** Between a gridline and its label. */
const BEFORE_LEVELS = 6;
/**
 * Opacity of peaks and icons during a drag, so that the selected value stands out. An event's
 * chart keeps them at 1.
 */
const DIMMED = 0.3;

/** All that stands above the time axis: the line on its grid, what happened, and the value of the selected moment. */
export function GlucoseChartPlot({
  data: { entries, metrics, spikes, zones = NO_ZONES },
  display,
  isEventGlucoseChart = false,
  scales: { height, lineX, plotX, width, x, y },
  selection,
  view,
  drawnZoom,
  isAppDrawn,
}: GlucoseChartPlotProps) {
  // An empty list hides the levels but not the grid: the gridlines then take their own default
  // values and leave no room for labels on the right.
  const { largerElements = false, yAxisValuesToShow: levels = Chart.GLUCOSE_AXIS_VALUES_TO_SHOW } = display;
  // The bounds shape only the text of the selected value. The dot is placed by the unchanged
  // point.value.
  const { lowerBound, upperBound } = display.hardBoundaries ?? UNBOUNDED;
  const { dark } = useTheme();
  // Place is handed to the peaks only while a time is shown. Otherwise they get undefined and no
  // figure hides.
  const { isDragging, place, point, shownTime } = selection;
  return (
    <View style={{ height }}>
      {dark && <Chart.BackgroundGradient />}
      {!display.hideGridlines && (
        <ChartCanvas>
          <Chart.Gridlines
            contentWidth={width}
            edgePadding={BEFORE_LEVELS}
            valuesToShow={levels.length ? levels : Chart.GLUCOSE_GRIDLINE_VALUES_TO_SHOW}
            y={y}
            yAxisPosition={levels.length ? 'right' : 'none'}
          />
        </ChartCanvas>
      )}
      <GlucoseChartDrawing
        drawnZoom={drawnZoom}
        height={height}
        highlightExerciseSegments={display.highlightExerciseSegments ?? false}
        key={drawnZoom}
        metrics={metrics}
        spikes={spikes}
        view={view}
        width={width}
        x={lineX}
        y={y}
        zones={isAppDrawn ? zones : NO_ZONES}
      />
      {isAppDrawn && (
        <MovingLayer style={{ opacity: isDragging && !isEventGlucoseChart ? DIMMED : 1 }} view={view}>
          {spikes && (
            <GlucoseChartPeaks
              selectedPlace={shownTime ? place : undefined}
              spikes={spikes}
              view={view}
              x={x}
              y={y}
            />
          )}
          <GlucoseChartIcons
            activeEntryId={display.activeEntryId}
            drawnZoom={drawnZoom}
            entries={entries}
            largerSize={largerElements}
            view={view}
            x={x}
            y={y}
          />
        </MovingLayer>
      )}
      {display.calloutInfo && (
        <ChartCanvas>
          <Chart.Callout
            calloutInfo={display.calloutInfo}
            contentWidth={width}
            data={metrics}
            show={!isDragging}
            x={plotX}
            y={y}
          />
        </ChartCanvas>
      )}
      {shownTime && point && (
        <GlucoseChartSelection
          displayValue={glucoseDisplayValue(point, lowerBound, upperBound)}
          hasButton={display.addLogFromTooltip ?? false}
          isDragging={isDragging}
          largerSize={largerElements}
          place={place}
          showTime={!display.showActiveTimeInAxis}
          time={shownTime}
          value={point.value}
          view={view}
          y={y}
        />
      )}
    </View>
  );
}
