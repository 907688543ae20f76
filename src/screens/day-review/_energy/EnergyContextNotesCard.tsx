/*
 * Lists the notes of a day's check-ins, each under the face and time of its rating, or shows a
 * hint when there are none. The check-ins are filtered once, and the filtered list decides on the
 * count below the title, the rows and the hint. Rows keep the order in which the check-ins came.
 */
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import { SmileyCheckInResponseIcon } from '@/components/check-ins/SmileyCheckInResponseIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { formatDate, SHORT_TIME_FORMAT } from '@/lib/dateHelper/formatDate';
import { countOf } from '@/lib/plural';

import { EnergyCardContainer } from './EnergyCardContainer';
import { EnergyCardTitle } from './EnergyCardTitle';
import type { DayReviewEnergyData } from './useGetDayReviewEnergyData';

/** What the member noted beside her ratings. */
export function EnergyContextNotesCard({ data: { checkIns } }: { data: DayReviewEnergyData }) {
  // Kept apart from the styles because the scroll indicator depends on it too.
  const theme = useTheme();
  const styles = createStyles(theme);
  // Null, empty and blank notes drop out. The trim serves only this test: the text is shown as it
  // was written.
  const notes = checkIns.filter(({ context }) => context?.trim());
  // nestedScrollEnabled lets the list scroll on Android while it lies within another scrolling
  // view. The divider belongs to the top of a row, so the first goes without.
  return (
    <EnergyCardContainer>
      <View>
        <EnergyCardTitle title="Your Energy Notes" />
        {notes.length > 0 && (
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
            {countOf(notes.length, 'note')}
          </Footnote>
        )}
      </View>
      {notes.length ? (
        <ScrollView indicatorStyle={theme.dark ? 'white' : 'black'} nestedScrollEnabled style={styles.list}>
          {notes.map(({ answer, context, id, timestamp }, index) => (
            <View key={id} style={[styles.note, index > 0 && styles.divided]}>
              <View style={styles.time}>
                <SmileyCheckInResponseIcon rating={answer} size={28} />
                <Footnote color="secondary" maxFontSizeMultiplier={1.1}>
                  {formatDate(timestamp, SHORT_TIME_FORMAT)}
                </Footnote>
              </View>
              <Callout maxFontSizeMultiplier={1.1}>&quot;{context}&quot;</Callout>
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Callout color="secondary" maxFontSizeMultiplier={1.1} style={styles.centred}>
            Add notes to your energy check-ins to track what affects your energy levels
          </Callout>
        </View>
      )}
    </EnergyCardContainer>
  );
}

/**
 * The list and the hint both fill what the title leaves, so the card has no spare height to spread
 * between them.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  list: { flex: 1 },
  note: { gap: spacing.xs, paddingVertical: spacing.s },
  divided: { borderTopColor: colors.divider, borderTopWidth: 1 },
  time: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  empty: { flex: 1, justifyContent: 'center' },
  centred: { textAlign: 'center' },
}));
