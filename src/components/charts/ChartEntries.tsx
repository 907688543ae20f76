/*
 * Places an icon for each entry of a chart by running its x and y through the scales, once the
 * glyphs are loaded. SVG paints later siblings over earlier ones, so the order of the list decides
 * what lies on top.
 */
import { memo } from 'react';
import { G } from 'react-native-svg';

import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { useGlyphsAreLoaded } from '@/design-system/icons/useGlyphsAreLoaded';
import { testProperties } from '@/lib/testProperties';

import { ChartEntryIcon } from './ChartEntryIcon';
import { chartIconType } from './chartIconType';
import type { ChartTimeScale, ChartValueScale } from './chartScales';

interface ChartEntriesProps {
  x: ChartTimeScale;
  y: ChartValueScale;
  entries: readonly ChartEntry[];
  /** Drawn with a halo, over the others. */
  activeEntryId?: string | null;
  /** Drawn with a ring. */
  selectedEntryId?: string | null;
  /**
   * Fades the whole group, the active entry included.
   */
  shouldDimEntries?: boolean;
  largerSize?: boolean;
}

/** The logs and events of a chart as icons on its line. */
export const ChartEntries = memo(function ChartEntries({
  x,
  y,
  entries,
  activeEntryId,
  selectedEntryId,
  shouldDimEntries = false,
  largerSize = false,
}: ChartEntriesProps) {
  if (!useGlyphsAreLoaded()) return null;
  const isActive = ({ id }: ChartEntry) => id === activeEntryId;
  // Both filters keep the given order and leave the input array untouched: a, b, c with b active
  // becomes a, c, b.
  const activeLast = [...entries.filter((entry) => !isActive(entry)), ...entries.filter(isActive)];
  return (
    <G {...testProperties('entry-icons')} opacity={shouldDimEntries ? 0.3 : 1}>
      {activeLast.map((entry) => (
        <ChartEntryIcon
          glyphName={entry.payload?.icon}
          isActive={isActive(entry)}
          isHighlighted={entry.id === selectedEntryId}
          key={entry.id}
          largerSize={largerSize}
          type={chartIconType(entry)}
          x={x(entry.x)}
          y={y(entry.y)}
        />
      ))}
    </G>
  );
});
