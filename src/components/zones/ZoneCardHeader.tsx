/*
 * Lays out the head of a zone's card: a row with the score badge, a title and a chevron, and below
 * it the macros if the caller says there are some. The title is worked out from the number of
 * entries and the zone's range.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { getFormattedTimeIntervalParts } from '@/data/entries/entryTexts';
import type { UiZone } from '@/data/zones/UiZone';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import type { Macros } from '@/lib/macros/Macros';
import { countOf } from '@/lib/plural';

import { ZoneOrEntryScore } from './ZoneOrEntryScore';

interface ZoneCardHeaderProps {
  zone: UiZone;
  /**
   * Decides whether the summary is there at all. When true with zoneMacros still missing, the
   * summary is drawn already and gets undefined.
   */
  hasMacros: boolean;
  /** Missing while they load. */
  zoneMacros?: Macros;
}

/**
 * An empty end drops the last part: with a start of 8:30 AM the title ends in "from 8:30 AM", and
 * with an end of 10:30 AM in "from 8:30 AM to 10:30 AM".
 */
function titleOf({ entries, range }: UiZone): string {
  const { end, start } = getFormattedTimeIntervalParts(...range);
  const events = countOf(entries.length, 'Event');
  return `${events} from ${start}${end ? ` to ${end}` : ''}`;
}

/** The zone's score, how much happened in it and when, and what was eaten in all. */
export const ZoneCardHeader = memo(function ZoneCardHeader({
  zone,
  hasMacros,
  zoneMacros,
}: ZoneCardHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <>
      <View style={styles.row}>
        <ZoneOrEntryScore zone={zone} />
        <Headline maxFontSizeMultiplier={1.2} style={styles.title}>
          {titleOf(zone)}
        </Headline>
        <ChevronIcon color="tertiary" />
      </View>
      {hasMacros && <MacrosSummary macros={zoneMacros} type="minimal-extended" />}
    </>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  title: { flex: 1 },
}));
