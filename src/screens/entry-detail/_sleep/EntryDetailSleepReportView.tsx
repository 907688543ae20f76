/*
 * Lays out the report of one night: the score in the header, then period, stages, contributors,
 * metabolic context, late food, habit progress and a button for the sources. The report arrives
 * complete as a prop, and overnight signals are the one thing fetched here, by SleepSignalContext
 * from the report's period. A null score shows a skeleton while the stages are still loading and
 * the hero without a number afterwards, and it hides the contributors. The sections further down
 * decide for themselves whether they have something to show.
 */
import { StyleSheet, View } from 'react-native';

import { timeInterval } from '@/data/entries/entryTexts';
import type { SleepReport } from '@/data/sleep/SleepReport';
import { sleepReportFormatters } from '@/data/sleep/sleepReportFormatters';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import type { Loading } from '@/design-system/layout/Loaded';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { EntryDetailHeader } from '../_components/EntryDetailHeader';
import { DataCard } from '../_components/ExerciseDataCards';
import { EntryDetailSleepChart } from './EntryDetailSleepChart';
import { Figures } from './Figures';
import { ReportCard, ReportSection } from './ReportSection';
import { SleepContributors } from './SleepContributors';
import { SleepLateFoodContext } from './SleepLateFoodContext';
import { SleepScoreHero } from './SleepScoreHero';
import { SleepStages } from './SleepStages';
import { useSleepSignals } from './useSleepSignals';

const { formatMinutes, formatPercent } = sleepReportFormatters;
/**
 * Equal to the ring's size in SleepScoreHero, so the header changes little in height when the
 * score takes the skeleton's place.
 */
const SCORE_HEIGHT = 92;

interface EntryDetailSleepReportViewProps {
  report: SleepReport;
  /**
   * The loaded value is not used here, hence unknown; the pending state matters for the header,
   * and the whole object goes on to SleepStages.
   */
  stagesLoad: Loading<unknown>;
  /**
   * This alone decides whether the habit section appears; a target without it shows nothing.
   */
  sleepHabitIsActive?: boolean;
  /** In milliseconds. */
  sleepHabitTarget?: number;
  /**
   * Leaving it out removes the button.
   */
  onEditSleepSources?: () => void;
}

/** One night, from its score to the meals before it. */
export const EntryDetailSleepReportView = ({
  report,
  stagesLoad,
  sleepHabitIsActive = false,
  sleepHabitTarget,
  onEditSleepSources,
}: EntryDetailSleepReportViewProps) => (
  <>
    <EntryDetailHeader type="SLEEP">
      {report.score.value === null && stagesLoad.isPending ? (
        <View style={pagePadding}>
          <Skeleton height={SCORE_HEIGHT} radius={12} />
        </View>
      ) : (
        <SleepScoreHero score={report.score} />
      )}
    </EntryDetailHeader>
    <View style={styles.sections}>
      <SleepPeriodSummary period={report.period} />
      <SleepStages load={stagesLoad} report={report} />
      {report.score.value !== null && <SleepContributors contributors={report.contributors} />}
      <SleepSignalContext report={report} />
      <SleepLateFoodContext lateFood={report.lateFood} />
      {sleepHabitIsActive && (
        <SleepHabitContext minutesAsleep={report.period.timeAsleepMinutes} target={sleepHabitTarget} />
      )}
      {onEditSleepSources && (
        <TideraButton
          buttonId="entryDetailHeader.editSleepSources"
          onPress={onEditSleepSources}
          size="small"
          title="Edit Sleep Sources"
          type="tinted"
        />
      )}
    </View>
  </>
);

const SleepPeriodSummary = ({ period }: Pick<SleepReport, 'period'>) => (
  <ReportSection title="Sleep Period">
    <ReportCard>
      <View>
        <Footnote color="secondary">Period</Footnote>
        <Headline>{timeInterval(period.wentToBedAt, period.outOfBedAt)}</Headline>
      </View>
      <Figures
        figures={[
          { label: 'Time in bed', value: formatMinutes(period.timeInBedMinutes) },
          { label: 'Time asleep', value: formatMinutes(period.timeAsleepMinutes) },
          { label: 'Efficiency', value: formatPercent(period.efficiencyPercent) },
          { label: 'Latency', value: formatMinutes(period.latencyMinutes) },
        ]}
      />
    </ReportCard>
  </ReportSection>
);

/** What glucose and heart did during the night. Without any of it the section is not there. */
function SleepSignalContext({ report }: { report: SleepReport }) {
  // Must stay above the early return, since hooks have to run in the same order on each render.
  const signals = useSleepSignals(report.period);
  const hasChart = signals.glucose.length > 0 || signals.heartRate.length > 0;
  const { average, waking } = report.glucose;
  // A null value drops its item, while a zero would stay. An average of 96.4 becomes "96 mg/dL".
  const items = [
    { title: 'Avg. sleeping glucose', value: average },
    { title: 'Waking glucose', value: waking },
  ].flatMap(({ title, value }) => (value === null ? [] : [{ title, value: `${Math.round(value)} mg/dL` }]));
  // The spinner stands in just while there is nothing at all to show. As soon as one signal or one
  // glucose figure exists the section appears, even if the rest is still loading.
  if (!hasChart && !items.length) return signals.isLoading ? <LoadingIndicator size="large" /> : null;
  return (
    <ReportSection title="Metabolic Context">
      {hasChart && <EntryDetailSleepChart report={report} signals={signals} />}
      {items.length > 0 && <DataCard items={items} />}
    </ReportSection>
  );
}

function SleepHabitContext({ minutesAsleep, target }: { minutesAsleep: number | null; target?: number }) {
  // Milliseconds become whole minutes: 27,000,000 gives 450. A missing or zero target gives null,
  // and one below a minute truncates to 0, which the truthiness checks below also take as no
  // target, so nothing is divided by zero.
  const targetMinutes = target ? Math.trunc(target / MINUTE_MS) : null;
  // 400 minutes asleep of a 450 minute target give 89, and 500 would give 111 but stop at 100.
  // Unknown sleep gives null and hides the percentage, whereas zero minutes asleep shows 0%.
  const percent =
    targetMinutes && minutesAsleep !== null
      ? Math.min(100, Math.round((100 * minutesAsleep) / targetMinutes))
      : null;
  // The target sentence depends on the target alone, so it still appears when the minutes asleep
  // are unknown.
  return (
    <ReportSection title="Habit Loop">
      <ReportCard>
        <View style={styles.habit}>
          <Body>Sleep duration</Body>
          {percent !== null && <Headline>{`${percent}%`}</Headline>}
        </View>
        <Footnote color="secondary">
          {targetMinutes
            ? `Your sleep habit target is ${formatMinutes(targetMinutes)}.`
            : 'Sleep is active in your habit loops.'}
        </Footnote>
      </ReportCard>
    </ReportSection>
  );
}

const styles = StyleSheet.create({
  sections: { ...pagePadding, gap: 28 },
  habit: { flexDirection: 'row', justifyContent: 'space-between' },
});
