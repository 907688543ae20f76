/*
 * Shows the symptom entries of a fixed 90-day window grouped under day labels, and lets the member
 * add or edit one in a sheet. The symptom context and the check-in responses are loaded separately
 * and built into one list of groups, which the body draws unless loading, failure or emptiness
 * comes first. The header button, the empty notice and the edit buttons all open the same sheet. A
 * target held in state tells it whether an entry is being edited or a new one logged.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { type GLP1SymptomEditTarget, GLP1SymptomLogSheet } from '@/components/glp1/GLP1SymptomLogSheet';
import { useGetCheckInResponsesQuery } from '@/data/check-ins/useCheckInResponses';
import { buildGLP1SymptomTimeline } from '@/data/glp1/glp1SymptomTimeline';
import { useGLP1SymptomContext } from '@/data/glp1/useGLP1SymptomContext';
import { CheckInType } from '@/data/gql/enums';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { TEXT_SCALE } from '@/design-system/typography/textScale';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useOpening } from '@/lib/hooks/useOpening';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import { HistoryNotice } from './_components/HistoryNotice';
import { TimelineEntry } from './_components/TimelineEntry';
import { TimelineSkeleton } from './_components/TimelineSkeleton';

/**
 * Both ends count: the last day and the 89 before it, hence the shift by 1 - 90 = -89.
 */
const DAYS = 90;
const SUPPLEMENTS = [CheckInType.Supplement];

/** What the member felt on the days up to the one on which the screen was opened. */
function useTimeline() {
  // The initializer runs once, so the window keeps its days and its identity while the screen is
  // open, even past midnight.
  const [window] = useState(() => {
    const lastDay = getTodaysDateFormatted();
    return [shiftClientDate(lastDay, 1 - DAYS), lastDay];
  });
  const symptoms = useGLP1SymptomContext({ enabled: true });
  const answers = useGetCheckInResponsesQuery(window, SUPPLEMENTS);
  const { context } = symptoms;
  const { data: responses } = answers;
  // Unlike the window, this may move on to the next day; the groups are then rebuilt with a new
  // now.
  const today = useTodaysDateStr();
  // The section list expects the rows of a section under data, so the entries are given that name
  // as well; the label stays for the section header.
  const groups = useMemo(
    () =>
      buildGLP1SymptomTimeline({ responses, context, now: parseDate(today).getTime() }).map((group) => ({
        ...group,
        data: group.entries,
      })),
    [context, responses, today],
  );
  // A context that is already there keeps the skeleton away while it loads again. Having no
  // context with no fetch under way counts as a failure, as the timeline is then missing one of
  // its two sources.
  return {
    groups,
    isLoading: (symptoms.isLoading && !context) || answers.isLoading,
    hasFailed: symptoms.isError || answers.isError || (!context && !symptoms.isFetching),
    isRefreshing: answers.isRefetching,
    // Asks for both sources again, whichever of them failed; void drops the promise, since the
    // callers do not wait for it.
    refresh: () => void Promise.all([symptoms.refetch(), answers.refetch()]),
  };
}

/** The title, with a button beside it. */
function useHeader(logSymptom: () => void) {
  // The options are memoized on logSymptom, so the header gets a new object only when that
  // callback changes. This is why logSymptom and open below are wrapped in useCallback.
  useNewScreenHeaderStyle(
    'Symptom history',
    useMemo(
      () => ({
        headerRight: () => (
          <InlineTextButton
            accessibilityLabel="Log a symptom"
            buttonId="glp1SymptomHistory.logSymptom"
            label="Log symptom"
            maxFontSizeMultiplier={1} // as the title beside it
            onPress={logSymptom}
            textStyle={TEXT_SCALE.footnote} // two long texts share a narrow header
          />
        ),
      }),
      [logSymptom],
    ),
  );
}

/** How the member has felt on her medication, day by day. */
export function GLP1SymptomHistoryScreen() {
  const styles = createStyles(useTheme());
  const { groups, ...timeline } = useTimeline();
  const { isOpen, open: openSheet, close } = useOpening();
  // Null means a new entry. Closing the sheet does not reset this; the next opening replaces it.
  const [editTarget, setEditTarget] = useState<GLP1SymptomEditTarget | null>(null);
  const open = useCallback(
    (target: GLP1SymptomEditTarget | null) => {
      // Set together with the opening, so the sheet does not appear with the target of an earlier
      // edit.
      setEditTarget(target);
      openSheet();
    },
    [openSheet],
  );
  const logSymptom = useCallback(() => {
    posthogCapture('GLP-1 - Symptom History - Log Symptom Pressed');
    // The null is needed: without it, logging after an edit would open the sheet on the entry
    // edited last.
    open(null);
  }, [open]);
  // Needs no useCallback, as it is used only inside the rows and not in the memoized header.
  const edit = (target: GLP1SymptomEditTarget) => {
    posthogCapture('GLP-1 - Symptom History - Edit Entry Pressed');
    open(target);
  };
  useHeader(logSymptom);

  // The order of the checks decides what is seen. Loading hides a failure, so a first load does
  // not flash an error, and a failure hides groups that may already have been built.
  function renderBody() {
    if (timeline.isLoading) return <TimelineSkeleton />;
    if (timeline.hasFailed)
      return (
        <HistoryNotice
          button={{
            buttonId: 'glp1SymptomHistory.retry',
            onPress: timeline.refresh,
            title: 'Try again',
            type: 'tinted',
          }}
          icon="alert-circle-outline"
          isFailure
          message="Nothing was lost — your entries are saved. Check your connection and try again."
          testID="glp1-symptom-history-error"
          title="We couldn’t load your history"
        />
      );
    // Reached only after loading and failure are ruled out, so an empty list here means that there
    // are no entries to show.
    if (!groups.length)
      return (
        <HistoryNotice
          button={{
            buttonId: 'glp1SymptomHistory.logFirst',
            onPress: logSymptom,
            title: 'Log your first symptom',
          }}
          icon="pulse"
          message="Tracking how you feel can help you notice changes over time."
          testID="glp1-symptom-history-empty"
          title="No symptoms logged yet"
        />
      );
    // The label of the section goes to each row for its spoken texts and to the sheet as the date
    // of the edited entry. The row at data.length - 1 ends the line of its day.
    return (
      <TideraSectionList
        contentContainerStyle={pagePadding}
        keyExtractor={({ id }) => id}
        ListFooterComponent={
          <Caption1 color="tertiary" style={styles.footer}>
            Only you and your Tidera care team can see this.
          </Caption1>
        }
        refreshControl={<RefreshControl onRefresh={timeline.refresh} refreshing={timeline.isRefreshing} />}
        renderItem={({ item, index, section }) => (
          <TimelineEntry
            entry={item}
            groupLabel={section.label}
            isLastInGroup={index === section.data.length - 1}
            onEdit={() => edit({ response: item.response, dateLabel: section.label })}
          />
        )}
        renderSectionHeader={({ section }) => (
          <Eyebrow accessibilityRole="header" color="tertiary" style={styles.day}>
            {section.label}
          </Eyebrow>
        )}
        sections={groups}
        testID="glp1-symptom-history-timeline"
      />
    );
  }
  // The sheet stands beside the body rather than in it, so it stays mounted when the body changes,
  // for instance from the empty notice to the timeline after a first entry.
  return (
    <View style={styles.screen}>
      {renderBody()}
      <GLP1SymptomLogSheet editTarget={editTarget} isVisible={isOpen} onDismiss={close} />
    </View>
  );
}

/**
 * The day label has the page's background, so rows would not show through it where section headers
 * stick to the top.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { flex: 1 },
  day: { backgroundColor: colors.background.primary, paddingVertical: spacing.s },
  footer: { marginTop: spacing.m, textAlign: 'center' },
}));
