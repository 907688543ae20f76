import { memo } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA } from '@/components/charts/chartLayout';
import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartSpike } from '@/data/glucose/getChartSpikeStates';

import { type ChartView, rangeWidth } from './chartView';
import { GlucoseSpikePeakAnnotation } from './GlucoseSpikePeakAnnotation';
import { AtMoment } from './MovingLayer';

interface PeakProps {
  view: ChartView;
  x: ChartTimeScale;
  y: ChartValueScale;
  /** The selected place, as a share of the range; absent while none is shown. */
  selectedPlace: SharedValue<number> | undefined;
}

const WIDTH = 60;
const HEIGHT = 32;
/** From the top of the figure down to the peak. */
const FIGURE_HEIGHT = 26;
/** Half of the tooltip's pill together with half of the figure. */
const REACH = 48;

/** A figure that reaches up to the tooltip makes way for it. */
function Peak({ peak, selectedPlace, view, x, y }: PeakProps & { peak: NonNullable<ChartSpike['peak']> }) {
  const { excess, width, zoom } = view;
  const [dataTop = 0] = y.range();
  const top = y(peak.value);
  const reachesTooltip = top - FIGURE_HEIGHT < dataTop - TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA;
  const peakX = x(peak.time);
  const shown = useAnimatedStyle(() => {
    if (!selectedPlace || !reachesTooltip) return { opacity: 1 };
    const selectedX = selectedPlace.get() * rangeWidth({ excess, width }, zoom.get());
    return { opacity: Math.abs(selectedX - peakX * zoom.get()) < REACH ? 0 : 1 };
  });
  return (
    <AtMoment style={{ marginLeft: -WIDTH / 2, top: top - HEIGHT }} view={view} x={peakX}>
      <Animated.View style={shown}>
        <Svg height={HEIGHT} width={WIDTH}>
          <GlucoseSpikePeakAnnotation peak={peak} x={WIDTH / 2} y={HEIGHT} />
        </Svg>
      </Animated.View>
    </AtMoment>
  );
}

/** How far each spike rose, over its peak. */
export const GlucoseChartPeaks = memo(function GlucoseChartPeaks({
  spikes,
  ...place
}: PeakProps & { spikes: readonly ChartSpike[] }) {
  const [start = 0, end = 0] = place.x.domain().map(Number);
  return spikes.map(({ key, peak }) =>
    peak && start <= peak.time && peak.time <= end ? <Peak {...place} key={key} peak={peak} /> : null,
  );
});
