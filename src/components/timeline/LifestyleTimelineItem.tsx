/*
 * Gathers the figures of a lifestyle log and passes them to EntryTimelineItem, with a press that
 * leads to editing the log.
 */
import { useEditLogPress } from '@/components/entries/useEditLogPress';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';

import { getCardTitleWithTime } from './cardTitles';
import { EntryTimelineItem } from './EntryTimelineItem';
import { getAverageHeartRateItem, getDurationItem } from './infoItems';

export function LifestyleTimelineItem({ entry }: { entry: UiEntry }) {
  const heartRate = useGetHeartRateStatsForEntry(entry);
  // There are two or three figures: an average heart rate that is missing or 0 is left out, not
  // shown as a blank. A missing exclusion flag reads "No".
  return (
    <EntryTimelineItem
      entry={entry}
      items={[
        getDurationItem(entry),
        { label: 'Ignored', value: entry.isExcludedFromGlucoseStats ? 'Yes' : 'No' },
        ...(heartRate.avg ? [getAverageHeartRateItem(heartRate)] : []),
      ]}
      onPress={useEditLogPress(entry, 'zone_entries_list_swipe')}
      title={getCardTitleWithTime(entry)}
    />
  );
}
