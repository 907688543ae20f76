/*
 * Draws a card for one day, with the date written out above a ring graphic and the habits text of
 * that day. The card formats the date and decides whether to appear at all. The ring and the text
 * each get the same date string, so whatever they show of the day they look up by themselves.
 */
import { isValid } from 'date-fns/isValid';
import { memo } from 'react';
import { View } from 'react-native';

import { HabitsTextDisplayCore } from '@/components/habits/HabitsTextDisplay';
import { RingHero } from '@/components/habits/rings/RingHero';
import { useHasHabitsConfiguredForDay } from '@/data/habit-targets/habitHistoryHooks';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

const RINGS_SIZE = 115;

function nameDay(day: string): string {
  // A day that does not parse is shown as it was given, so formatDate gets valid dates only.
  const date = parseDate(day);
  return isValid(date) ? formatDate(date, 'EEEE, MMMM d, yyyy') : day;
}

/** A day of the member's program, with its habits as far as the phone knows them. */
export const ProgramRingsCard = memo(function ProgramRingsCard({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  // The hooks above run on each render, whichever way this goes, so their order stays the same.
  if (!useHasHabitsConfiguredForDay(date)) return null;
  return (
    <Card style={styles.card}>
      <Subhead color="secondary">{nameDay(date)}</Subhead>
      <View style={styles.row}>
        <RingHero date={date} size={RINGS_SIZE} />
        <View style={styles.habits}>
          <HabitsTextDisplayCore date={date} />
        </View>
      </View>
    </Card>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.sm, marginVertical: 0, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  habits: { flex: 1 },
}));
