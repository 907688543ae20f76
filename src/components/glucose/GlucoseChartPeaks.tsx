import { memo } from 'react';
import { Svg } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartSpike } from '@/data/glucose/getChartSpikeStates';

import type { ChartView } from './chartView';
import { GlucoseSpikePeakAnnotation } from './GlucoseSpikePeakAnnotation';
import { AtMoment } from './MovingLayer';

interface GlucoseChartPeaksProps {
  spikes: readonly ChartSpike[];
  view: ChartView;
  x: ChartTimeScale;
  y: ChartValueScale;
}

const WIDTH = 60;
const HEIGHT = 32;

/** How far each spike rose, over its peak. */
export const GlucoseChartPeaks = memo(function GlucoseChartPeaks({
  spikes,
  view,
  x,
  y,
}: GlucoseChartPeaksProps) {
  const [start, end] = x.domain().map(Number);
  return spikes.map(({ key, peak }) =>
    peak && start !== undefined && end !== undefined && start <= peak.time && peak.time <= end ? (
      <AtMoment
        key={key}
        style={{ marginLeft: -WIDTH / 2, top: y(peak.value) - HEIGHT }}
        view={view}
        x={x(peak.time)}>
        <Svg height={HEIGHT} width={WIDTH}>
          <GlucoseSpikePeakAnnotation peak={peak} x={WIDTH / 2} y={HEIGHT} />
        </Svg>
      </AtMoment>
    ) : null,
  );
});
