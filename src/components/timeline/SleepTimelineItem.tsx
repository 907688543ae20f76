/*
 * Turns one night into the card for going to bed or the card for waking. The bed card averages
 * glucose readings over the night, while the wake card takes its figure from the day's statistics.
 * Both hand it to one shared card, which picks the title, icon and figures according to whether
 * the sleep report is switched on.
 */
import { startOfDay } from 'date-fns/startOfDay';

import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { useDayStatsInRange } from '@/data/dayStats/useDayStatsInRange';
import { formatEntryDuration, timeInterval } from '@/data/entries/entryTexts';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { useSleepReportPreview } from '@/data/sleep/useSleepReportPreview';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { LogPicture } from './EntryTimelineItem';
import { InfoSummary } from './InfoSummary';
import { SleepScoreBadge } from './SleepScoreBadge';
import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

interface SleepTimelineItemProps {
  sleep: SleepDataParams;
  /** A night has two cards: one for bedtime and one for waking. */
  isWakeEntry: boolean;
}

const glucoseText = (value?: number | null) =>
  typeof value === 'number' ? `${Math.round(value)} mg/dL` : '-';

function getTitle({ wentToBedAt, wokeUpAt, outOfBedAt }: SleepDataParams, isWakeEntry: boolean): string {
  if (!isWakeEntry) return `Went to bed at ${timeInterval(wentToBedAt)}`;
  return `Woke up at ${timeInterval(wokeUpAt ?? outOfBedAt)}`;
}

/**
 * The score is compared with null, so a score of 0 still gets its badge and a missing one gets the
 * sun.
 */
function Icon({ isWakeEntry, score }: { isWakeEntry: boolean; score: number | null }) {
  if (!isWakeEntry) return <LogPicture type="SLEEP" />;
  if (score !== null) return <SleepScoreBadge score={score} size={ICON_SIZE} />;
  return <SvgIcon.Sun height={ICON_SIZE} opacity={0.9} width={ICON_SIZE} />;
}

function SleepItemCard({
  sleep,
  isWakeEntry,
  glucose,
}: SleepTimelineItemProps & { glucose?: number | null }) {
  const hasReport = useFeatureFlag('mobile_sleep_report_stages_release_20260603') === true;
  const { period, score } = useSleepReportPreview(sleep, hasReport).report;
  // False without the report. That, like 0 minutes, makes the duration below fall back on the
  // night's own total.
  const minutesAsleep = hasReport && period.timeAsleepMinutes;
  // Without report minutes the night's own mark decides, and where that is unset, the time of
  // falling asleep. If all three are missing this is !(true), and the label reads "In bed".
  const isAsleep = !!minutesAsleep || !(sleep.isSleepUnmeasured ?? !sleep.fellAsleepAt);
  const hasScore = hasReport && score.value !== null;
  // With the report on, a bed card without a reading drops the glucose figure; otherwise the
  // figure stays and shows a dash.
  const hasGlucose = isWakeEntry || !hasReport || typeof glucose === 'number';
  const glucoseLabel = isWakeEntry ? 'Waking glucose' : 'Avg. glucose';
  return (
    <TimelineItemCard
      icon={<Icon isWakeEntry={isWakeEntry} score={hasReport ? score.value : null} />}
      itemType="sleep"
      onPress={useEntryDetailPress(sleep.id, 'SLEEP')}
      title={hasReport && isWakeEntry ? 'Sleep' : getTitle(sleep, isWakeEntry)}>
      <InfoSummary
        items={[
          {
            label: isAsleep ? 'Asleep' : 'In bed',
            value: formatEntryDuration(minutesAsleep || sleep.totalMinutesAsleep),
          },
          ...(hasScore ? [{ label: 'Score', value: score.label }] : []),
          ...(hasGlucose ? [{ label: glucoseLabel, value: glucoseText(glucose) }] : []),
        ]}
      />
    </TimelineItemCard>
  );
}

/** With the mean of the readings while the member slept. The last ones can come after the night itself. */
function BedCard({ sleep }: Pick<SleepTimelineItemProps, 'sleep'>) {
  const { wentToBedAt, fellAsleepAt, wokeUpAt, outOfBedAt } = sleep;
  const { data } = useGlucoseInRange(fellAsleepAt ?? wentToBedAt, wokeUpAt ?? outOfBedAt);
  // Readings of 140 and 90 give 115. No readings give null, since 0 / 0 would be NaN, which passes
  // for a number in the checks above.
  const mean = data.length ? data.reduce((total, { value }) => total + value, 0) / data.length : null;
  return <SleepItemCard glucose={mean} isWakeEntry={false} sleep={sleep} />;
}

function WakeCard({ sleep }: Pick<SleepTimelineItemProps, 'sleep'>) {
  // A night counts for the day it ends on: up at 07:00 on Tuesday reads Tuesday, even if bedtime
  // was on Monday.
  const day = startOfDay(sleep.outOfBedAt);
  const { value: days } = useDayStatsInRange(day, day);
  return <SleepItemCard glucose={days?.[0]?.wakingGlucoseAvg} isWakeEntry sleep={sleep} />;
}

/**
 * Two components, so that a card runs just the glucose query it needs; hooks could not be called
 * under a condition within one.
 */
export const SleepTimelineItem = ({ isWakeEntry, sleep }: SleepTimelineItemProps) =>
  isWakeEntry ? <WakeCard sleep={sleep} /> : <BedCard sleep={sleep} />;
