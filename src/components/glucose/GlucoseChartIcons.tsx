import { memo, useMemo } from 'react';
import { Svg } from 'react-native-svg';

import { ChartEntryIcon } from '@/components/charts/ChartEntryIcon';
import { chartIconType } from '@/components/charts/chartIconType';
import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { useGlyphsAreLoaded } from '@/design-system/icons/useGlyphsAreLoaded';

import type { ChartView } from './chartView';
import { findCrowdedEntries } from './findCrowdedEntries';
import { AtMoment } from './MovingLayer';

interface GlucoseChartIconsProps {
  entries: readonly ChartEntry[];
  activeEntryId?: string;
  largerSize: boolean;
  /** How close the chart is while nobody pinches it. */
  drawnZoom: number;
  view: ChartView;
  x: ChartTimeScale;
  y: ChartValueScale;
}

/** Half of an icon with its halo. */
const REACH = 26;

/** The logs and events of a chart, the active one on top. Where they crowd, some are dots until the chart is closer. */
export const GlucoseChartIcons = memo(function GlucoseChartIcons({
  entries,
  activeEntryId,
  largerSize,
  drawnZoom,
  view,
  x,
  y,
}: GlucoseChartIconsProps) {
  const crowded = useMemo(
    () => findCrowdedEntries(entries, (entry) => ({ x: x(entry.x) * drawnZoom, y: y(entry.y) })),
    [drawnZoom, entries, x, y],
  );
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
            isDot={!isActive && crowded.has(entry.id)}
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
