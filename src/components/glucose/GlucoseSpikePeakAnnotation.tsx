import { Path } from 'react-native-svg';

import type { ChartSpike } from '@/data/glucose/getChartSpikeStates';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

interface GlucoseSpikePeakAnnotationProps {
  peak: NonNullable<ChartSpike['peak']>;
  /** Where the peak lies on the chart. */
  x: number;
  y: number;
}

/** How far a spike rose, written over its peak. */
export function GlucoseSpikePeakAnnotation({ peak, x, y }: GlucoseSpikePeakAnnotationProps) {
  const color = useTheme().colors.text.negative;
  return (
    <>
      <TideraSvgText fill={color} fontSize={12} fontWeight="500" textAnchor="middle" x={x - 3} y={y - 14}>
        {`+${peak.delta}`}
      </TideraSvgText>
      <PointerChevron color={color} x={x} y={y} yAdjustment={-6} />
    </>
  );
}

interface PointerChevronProps {
  color: string;
  x: number;
  y: number;
  yAdjustment: number;
}

/** A small triangle that points down. */
const PointerChevron = ({ color, x, y, yAdjustment }: PointerChevronProps) => (
  <Path d={`M${x},${y + yAdjustment}l-2.5,-4h5z`} fill={color} />
);
