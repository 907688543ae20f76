import { memo } from 'react';
import { Svg } from 'react-native-svg';

import { ChartEntryIcon } from '@/components/charts/ChartEntryIcon';
import { chartIconType } from '@/components/charts/chartIconType';
import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { useGlyphsAreLoaded } from '@/design-system/icons/useGlyphsAreLoaded';

import type { ChartView } from './chartView';
import { AtMoment } from './MovingLayer';

interface GlucoseChartIconsProps {
  entries: readonly ChartEntry[];
  activeEntryId?: string;
  largerSize: boolean;
  view: ChartView;
  x: ChartTimeScale;
  y: ChartValueScale;
}

/** Half of an icon with its halo. */
const REACH = 26;

/** The logs and events of a chart, the active one on top. */
export const GlucoseChartIcons = memo(function GlucoseChartIcons({
  entries,
  activeEntryId,
  largerSize,
  view,
  x,
  y,
}: GlucoseChartIconsProps) {
  if (!useGlyphsAreLoaded()) return null;
  return entries.map((entry) => {
    const isActive = entry.id === activeEntryId;
    return (
      <AtMoment
        key={entry.id}
        style={{ marginLeft: -REACH, top: y(entry.y) - REACH, zIndex: isActive ? 1 : 0 }}
        view={view}
        x={x(entry.x)}>
        <Svg height={2 * REACH} width={2 * REACH}>
          <ChartEntryIcon
            glyphName={entry.payload?.icon}
            isActive={isActive}
            isHighlighted={false}
            largerSize={largerSize}
            type={chartIconType(entry)}
            x={REACH}
            y={REACH}
          />
        </Svg>
      </AtMoment>
    );
  });
});
