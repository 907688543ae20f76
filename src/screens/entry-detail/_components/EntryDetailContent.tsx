/*
 * Lays out the detail screen of one log, with the entry's type deciding nearly everything: the
 * title, the header buttons, whether the shared picture header is drawn, and which body follows.
 * Title and buttons go to the navigator through useNewScreenHeaderStyle, while the content scrolls
 * in TideraScrollView under a transparent header. The Edit button sits in the navigator's header
 * and the sleep modal beside the scroll view, so the two meet in state held by EntryDetailContent.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { getTimeItems } from '@/data/entries/getEntryDetailBodyConfig';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { displayableFullDateRange, getYearAwareWeekdayMonthDayFormat } from '@/lib/dateHelper/dateTexts';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { EntryDetailReproductive } from '../_cycle/EntryDetailReproductive';
import { EntryDetailSleep } from '../_sleep/EntryDetailSleep';
import { EditSleepModal } from './EditSleepModal';
import { EntryDetailExercise } from './EntryDetailExercise';
import { EntryDetailHeader } from './EntryDetailHeader';
import { EntryDetailNote } from './EntryDetailNote';
import { DataCard } from './ExerciseDataCards';

/**
 * Types that get the context menu in the header. SLEEP is left out and has the Edit button in that
 * place instead, if the night can be edited.
 */
const WITH_MENU = new Set(['EXERCISE', 'FEELING', 'LIFESTYLE', 'NOTE', 'WATER_INTAKE']);
/**
 * The bodies of these types bring a header of their own, as EntryDetailReproductive does with
 * ReproductiveHeader. The shared one would otherwise stand above it as a second header.
 */
const WITH_OWN_HEADER = new Set(['REPRODUCTIVE', 'SLEEP']);

/**
 * A night can run over two dates, so its title is a range. Without an end, sleep falls back to the
 * date of its start, like the other types.
 */
const getScreenTitle = ({ endTimestamp, timestamp, type }: UiEntry) =>
  type === 'SLEEP' && endTimestamp
    ? displayableFullDateRange(timestamp, endTimestamp)
    : formatDate(timestamp, getYearAwareWeekdayMonthDayFormat(timestamp));

/** A log that is no meal: what it was, when, and what is known of it. */
export function EntryDetailContent({ entry, zone }: { entry: UiEntry; zone: UiZone | null }) {
  const { ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  const [isEditingSleep, setIsEditingSleep] = useState(false);
  // A night that the phone's health store knows in detail is corrected there.
  const canEditSleep = entry.type === 'SLEEP' && !entry.payload?.sleepMetadata;
  // Memoized so that opening or closing the modal does not hand new options to the navigator. The
  // state setter keeps its identity between renders, which is why it need not be a dependency.
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      headerRight: () => (
        <HeaderActions>
          {canEditSleep && (
            <InlineTextButton
              allowFontScaling={false}
              buttonId="entryDetailHeader.editButton"
              label="Edit"
              onPress={() => setIsEditingSleep(true)}
            />
          )}
          {WITH_MENU.has(entry.type) && <LogContextMenuPressable entry={entry} isOnEntryDetailsScreen />}
        </HeaderActions>
      ),
    }),
    [canEditSleep, entry],
  );
  useNewScreenHeaderStyle(getScreenTitle(entry), header);
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView {...scrollViewProps}>
        {!WITH_OWN_HEADER.has(entry.type) && (
          <EntryDetailHeader imageKey={entry.imageKey} title={entry.title} type={entry.type} />
        )}
        <EntryDetailBody entry={entry} zone={zone} />
      </TideraScrollView>
      {canEditSleep && (
        <EditSleepModal entry={entry} isVisible={isEditingSleep} onHide={() => setIsEditingSleep(false)} />
      )}
    </>
  );
}

/**
 * Exercise, sleep and reproductive logs return early with a body of their own. The other types
 * share the card of times, and a NOTE puts its text above that card.
 */
function EntryDetailBody({ entry, zone }: { entry: UiEntry; zone: UiZone | null }) {
  const { endTimestamp, note, timestamp, type } = entry;
  // Only this body uses the zone. A null zone becomes an undefined id here, and
  // EntryDetailExercise then leaves out its glucose button.
  if (type === 'EXERCISE') return <EntryDetailExercise entry={entry} zoneId={zone?.id} />;
  if (type === 'SLEEP') return <EntryDetailSleep entry={entry} />;
  if (type === 'REPRODUCTIVE') return <EntryDetailReproductive entry={entry} />;
  return (
    <>
      {type === 'NOTE' && <EntryDetailNote note={note} />}
      <View style={styles.times}>
        <DataCard items={getTimeItems(timestamp, endTimestamp)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  times: pagePadding,
});
