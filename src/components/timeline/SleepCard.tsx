/*
 * Draws a night as a list card in one of two forms, chosen by a feature flag. With the flag on,
 * score and duration come from the report preview; with it off, the texts come straight from the
 * sleep record.
 */
import { StyleSheet, View } from 'react-native';

import { GenericCard } from '@/components/entries/GenericCard';
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { formatEntryDuration, timeInterval } from '@/data/entries/entryTexts';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { useSleepReportPreview } from '@/data/sleep/useSleepReportPreview';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { SleepScoreBadge } from './SleepScoreBadge';

/** One night. */
export function SleepCard({ sleep }: { sleep: SleepDataParams }) {
  // The strict comparison counts a flag without a value as off, so the card keeps its plain form
  // until a real true arrives.
  const hasReport = useFeatureFlag('mobile_sleep_report_stages_release_20260603') === true;
  // Called with the flag off as well, since a hook may not be conditional; the flag goes in as an
  // argument instead.
  const { durationText, report } = useSleepReportPreview(sleep, hasReport);
  const { label, value: score } = report.score;
  // The score is tested against null, so a score of 0 still gets its label and badge. A label
  // "Good" with a duration "7 h" reads "Good · 7 h", and without a score just "7 h".
  const texts = hasReport
    ? {
        primaryText: 'Sleep',
        secondaryText: score === null ? durationText : `${label} · ${durationText}`,
      }
    : {
        primaryText: `Sleep – ${formatEntryDuration(sleep.totalMinutesAsleep)}`,
        secondaryText: timeInterval(sleep.wentToBedAt),
      };
  return (
    <GenericCard
      icon={
        hasReport && score !== null ? (
          <View style={styles.badge}>
            <SleepScoreBadge score={score} />
          </View>
        ) : (
          <EntryIcon type="SLEEP" />
        )
      }
      onPress={useEntryDetailPress(sleep.id, 'SLEEP')}
      pressableId={`entryCard.insights.${sleep.id}`}
      {...texts}
    />
  );
}

// It is wider than an icon, but the texts of all cards begin at one line.
const styles = StyleSheet.create({ badge: { margin: -4 } });
