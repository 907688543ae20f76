import { startOfDay } from 'date-fns/startOfDay';

import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { useDayStatsInRange } from '@/data/dayStats/useDayStatsInRange';
import { formatEntryDuration, timeInterval } from '@/data/entries/entryTexts';
import { getGlucoseInRange } from '@/data/glucose/glucoseQueries';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { useSleepReportPreview } from '@/data/sleep/useSleepReportPreview';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useAnswer } from '@/lib/hooks/useAnswer';

import { LogPicture } from './EntryTimelineItem';
import { type InfoItem, InfoSummary } from './InfoSummary';
import { SleepScoreBadge } from './SleepScoreBadge';
import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

interface SleepTimelineItemProps {
  sleep: SleepDataParams;
  /** A night has two cards: one for bedtime and one for waking. */
  isWakeEntry: boolean;
}

/** The mean of the readings while the member slept. */
function useSleepingGlucose({ wentToBedAt, fellAsleepAt, wokeUpAt, outOfBedAt }: SleepDataParams) {
  const [start, end] = [fellAsleepAt ?? wentToBedAt, wokeUpAt ?? outOfBedAt];
  const values = useAnswer(getGlucoseInRange, start, end)?.flatMap(({ value }) => value ?? []);
  return values?.length ? values.reduce((total, value) => total + value, 0) / values.length : null;
}

const glucoseText = (value?: number | null) =>
  typeof value === 'number' ? `${Math.round(value)} mg/dL` : '-';

function useGlucoseItems(sleep: SleepDataParams, isWakeEntry: boolean, hasReport: boolean): InfoItem[] {
  const sleepingGlucose = useSleepingGlucose(sleep);
  const day = startOfDay(sleep.outOfBedAt);
  const { value: days } = useDayStatsInRange(day, day);
  if (isWakeEntry) return [{ label: 'Waking glucose', value: glucoseText(days?.[0]?.wakingGlucoseAvg) }];
  if (sleepingGlucose === null && hasReport) return [];
  return [{ label: 'Avg. glucose', value: glucoseText(sleepingGlucose) }];
}

function getTitle({ wentToBedAt, wokeUpAt, outOfBedAt }: SleepDataParams, isWakeEntry: boolean): string {
  if (!isWakeEntry) return `Went to bed at ${timeInterval(wentToBedAt)}`;
  return `Woke up at ${timeInterval(wokeUpAt ?? outOfBedAt)}`;
}

function Icon({ isWakeEntry, score }: { isWakeEntry: boolean; score: number | null }) {
  if (!isWakeEntry) return <LogPicture type="SLEEP" />;
  if (score !== null) return <SleepScoreBadge score={score} size={ICON_SIZE} />;
  return <SvgIcon.Sun height={ICON_SIZE} opacity={0.9} width={ICON_SIZE} />;
}

export function SleepTimelineItem({ sleep, isWakeEntry }: SleepTimelineItemProps) {
  const hasReport = useFeatureFlag('mobile_sleep_report_stages_release_20260603') === true;
  const { period, score } = useSleepReportPreview(sleep, hasReport).report;
  const minutesAsleep = hasReport && period.timeAsleepMinutes;
  const isAsleep = !!minutesAsleep || !(sleep.isSleepUnmeasured ?? !sleep.fellAsleepAt);
  const hasScore = hasReport && score.value !== null;
  const glucoseItems = useGlucoseItems(sleep, isWakeEntry, hasReport);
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
          ...glucoseItems,
        ]}
      />
    </TimelineItemCard>
  );
}
