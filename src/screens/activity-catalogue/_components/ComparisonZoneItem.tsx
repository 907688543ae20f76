/*
 * Renders one row of the catalogue: a day heading where a new day begins, the zone's card and, in
 * picking mode, a checkbox. It holds no selection state. Whether the zone is picked and whether
 * the selection is full come in as props, and a press goes back out through `onToggle`.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { memo } from 'react';
import { View } from 'react-native';

import { ZoneCard } from '@/components/zones/ZoneCard';
import { Layout } from '@/constants/Layout';
import type { UiZone } from '@/data/zones/UiZone';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { CheckBox } from '@/design-system/inputs/CheckBox';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { displayableRelativeDate, getYearAwareWeekdayMonthDayFormat } from '@/lib/dateHelper/dateTexts';

interface ComparisonZoneItemProps {
  zone: UiZone;
  /** Stands before it in the list. */
  previous?: UiZone;
  isPicking: boolean;
  isPicked: boolean;
  /**
   * Dims the boxes that are not picked but does not disable them. The press still reaches
   * `onToggle`, which can then tell the member that the limit is reached. Picked boxes stay
   * bright, as they can still be unticked.
   */
  isFull: boolean;
  onToggle: (zone: UiZone) => void;
}

/** A zone under the name of its day. While zones are picked it has a box to tick. */
export const ComparisonZoneItem = memo(function ComparisonZoneItem({
  zone,
  previous,
  isPicking,
  isPicked,
  isFull,
  onToggle,
}: ComparisonZoneItemProps) {
  const styles = createStyles(useTheme());
  // The start alone decides the day, so a zone that runs past midnight stands under the day it
  // began.
  const [start] = zone.range;
  // The heading appears on the first row and wherever the day differs from the row before. Starts
  // on Tuesday 19:00, Tuesday 08:00 and Monday 20:00 give headings on the first and third rows.
  // Sorted by score, the same day can head several rows, because only neighbours are compared.
  return (
    <View style={styles.item}>
      {(!previous || !isSameDay(previous.range[0], start)) && (
        <Eyebrow accessibilityRole="header" color="secondary">
          {displayableRelativeDate(start, getYearAwareWeekdayMonthDayFormat(start)).toUpperCase()}
        </Eyebrow>
      )}
      <View style={styles.row}>
        {isPicking && (
          <OpacityButton
            accessibilityLabel="Compare this zone"
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isPicked }}
            buttonId="zoneCompare.checkbox"
            onPress={() => onToggle(zone)}
            style={!isPicked && isFull && styles.dimmed}>
            <CheckBox checked={isPicked} />
          </OpacityButton>
        )}
        <View style={styles.card}>
          <ZoneCard id={zone.id} />
        </View>
      </View>
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  item: { gap: spacing.s, paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  card: { flex: 1 },
  dimmed: { opacity: 0.4 },
}));
