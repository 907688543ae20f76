/*
 * Shows a night of sleep in one of two forms, chosen by a feature flag. The outer component makes
 * the choice and supplies the action that leads to the sleep sources, so both forms share its
 * tracking and its target. The newer form gathers its data in hooks and leaves the drawing to a
 * view, while the older one puts together a header, a chart, cards and a button itself.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { getEntryDetailBodyConfig } from '@/data/entries/getEntryDetailBodyConfig';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useEntryDetailSleepConfig } from '@/data/sleep/useEntryDetailSleepConfig';
import { useSleepGlucoseStats } from '@/data/sleep/useSleepGlucoseStats';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { EntryDetailHeader } from '../_components/EntryDetailHeader';
import { ExerciseDataCards } from '../_components/ExerciseDataCards';
import { EntryDetailSleepReportView } from './EntryDetailSleepReportView';
import { NightGlucoseChart } from './NightGlucoseChart';

/** A night: its report, or for members who do not have that yet its figures. */
export function EntryDetailSleep({ entry }: { entry: UiEntry }) {
  // Only a plain true counts, so a flag that is undefined or holds some other value gives the
  // older form.
  const hasReport = useFeatureFlag('mobile_sleep_report_stages_release_20260603') === true;
  const navigation = useNavigation();
  const editSleepSources = () => {
    posthogCapture('Entry Detail - Edit Sleep Sources Button Pressed');
    navigation.navigate('SleepSources');
  };
  // Each form calls its own hooks, so the choice has to fall between components and not between
  // hooks within one. If the flag changes while the screen is open, React mounts the other form
  // afresh.
  const Report = hasReport ? EntryDetailSleepReport : LegacyEntryDetailSleep;
  return <Report entry={entry} onEditSleepSources={editSleepSources} />;
}

interface ReportProps {
  entry: UiEntry;
  onEditSleepSources: () => void;
}

function EntryDetailSleepReport({ entry, onEditSleepSources }: ReportProps) {
  // The config is spread first into the view, so the props written after it win over any of the
  // same name.
  const config = useEntryDetailSleepConfig(entry);
  const { data: habits } = useHabits();
  // While the habits are undefined there is no match either, so the habit counts as inactive and
  // has no target. A habit that is found counts as active whatever its target, even 0.
  const habit = habits?.find(({ metricType }) => metricType === 'sleep_duration');
  return (
    <EntryDetailSleepReportView
      {...config}
      onEditSleepSources={onEditSleepSources}
      sleepHabitIsActive={!!habit}
      sleepHabitTarget={habit?.targetValue}
    />
  );
}

function LegacyEntryDetailSleep({ entry, onEditSleepSources }: ReportProps) {
  const styles = createStyles(useTheme());
  const { endTimestamp, id, payload, timestamp, type } = entry;
  const sleepGlucoseStats = useSleepGlucoseStats(id);
  // The sleep data lies in the payload, which may be missing, and is then passed on as undefined.
  // The result may be missing as well, in which case the cards get an empty list and the button
  // below them stays.
  const report = getEntryDetailBodyConfig({
    type,
    timestamp,
    endTimestamp,
    sleepMetadata: payload?.sleepMetadata,
    sleepGlucoseStats,
  });
  return (
    <>
      <EntryDetailHeader title="Sleep" type="SLEEP" />
      <NightGlucoseChart entry={entry} />
      <View style={styles.body}>
        <ExerciseDataCards data={report?.data ?? []} />
        <TideraButton
          buttonId="entryDetailHeader.editSleepSources"
          onPress={onEditSleepSources}
          size="small"
          title="Edit Sleep Sources"
          type="tinted"
        />
      </View>
    </>
  );
}

/**
 * The header and the chart stand outside this padding, so only the cards and the button are inset
 * from the edges of the page.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  body: { ...pagePadding, gap: spacing.m },
}));
