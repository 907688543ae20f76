import { memo } from 'react';

import type { ChartValueScale } from '@/components/charts/chartScales';
import { formatBiomarkerValue } from '@/data/health-score/scoreTexts';
import { Caption2 } from '@/design-system/typography/Caption2';

interface BiomarkerChartRangeLabelsProps {
  left: number;
  valueScale: ChartValueScale;
  hasLabBounds: boolean;
  optimalRangeMin: number;
  optimalRangeMax: number;
  chartMin: number;
  chartMax: number;
}

/** Labels closer than that would cover one another. */
const ROOM = 18;

/** The lab's range at the right edge, and the ends of the chart where there is room for them. */
export const BiomarkerChartRangeLabels = memo(function BiomarkerChartRangeLabels({
  left,
  valueScale,
  hasLabBounds,
  optimalRangeMin,
  optimalRangeMax,
  chartMin,
  chartMax,
}: BiomarkerChartRangeLabelsProps) {
  const labLabels = hasLabBounds ? [...new Set([optimalRangeMax, optimalRangeMin])] : [];
  const ends = [chartMin, chartMax].filter((end) =>
    labLabels.every((label) => Math.abs(valueScale(label) - valueScale(end)) >= ROOM),
  );
  return [...labLabels, ...ends].map((value) => (
    <Caption2
      allowFontScaling={false}
      color="tertiary"
      fontWeight="500"
      key={value}
      pointerEvents="none"
      style={{ left, position: 'absolute', top: valueScale(value) - 8 }}>
      {formatBiomarkerValue(value)}
    </Caption2>
  ));
});
