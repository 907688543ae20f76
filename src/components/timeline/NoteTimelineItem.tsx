/*
 * Gathers the time and heart rate figures of a note and passes them to EntryTimelineItem, with a
 * press that opens the note's detail.
 */
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';

import { getCardTitle } from './cardTitles';
import { EntryTimelineItem } from './EntryTimelineItem';
import { getAverageHeartRateItem, getMaxHeartRateItems } from './infoItems';

export function NoteTimelineItem({ entry }: { entry: UiEntry }) {
  const heartRate = useGetHeartRateStatsForEntry(entry);
  // The time is the first figure, so the title comes from getCardTitle and not from the variant
  // with the time that the exercise and lifestyle cards use.
  return (
    <EntryTimelineItem
      entry={entry}
      items={[
        { label: 'Time', value: timeInterval(entry.timestamp) },
        getAverageHeartRateItem(heartRate),
        ...getMaxHeartRateItems(heartRate),
      ]}
      onPress={useEntryDetailPress(entry.id, entry.type)}
      title={getCardTitle(entry)}
    />
  );
}
