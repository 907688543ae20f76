/*
 * Gathers the figures of an exercise from the entry and its heart rate, and hands them to
 * EntryTimelineItem, which supplies the card and the log's menu.
 */
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { ExerciseIcon } from '@/components/log-icons/ExerciseIcon';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';

import { getCardTitleWithTime } from './cardTitles';
import { EntryTimelineItem } from './EntryTimelineItem';
import { getAverageHeartRateItem, getDurationItem, getMaxHeartRateItems } from './infoItems';
import { ICON_SIZE } from './TimelineItemCard';

/** More figures do not fit. */
const MOST_FIGURES = 3;

export function ExerciseTimelineItem({ entry }: { entry: UiEntry }) {
  const heartRate = useGetHeartRateStatsForEntry(entry);
  const isStrenuous = entry.payload?.isStrenuous;
  // The order is a ranking, because the slice below keeps the first three. One maximum heart rate
  // item fills the third place and pushes "Strenuous" out; with none, "Strenuous" moves up into
  // it. The typeof test leaves the item out when the flag is missing, while false still shows
  // "No".
  const items = [
    getDurationItem(entry),
    getAverageHeartRateItem(heartRate),
    ...getMaxHeartRateItems(heartRate),
    ...(typeof isStrenuous === 'boolean' ? [{ label: 'Strenuous', value: isStrenuous ? 'Yes' : 'No' }] : []),
  ];
  return (
    <EntryTimelineItem
      entry={entry}
      icon={<ExerciseIcon name={entry.payload?.icon} size={ICON_SIZE} />}
      items={items.slice(0, MOST_FIGURES)}
      onPress={useEntryDetailPress(entry.id, entry.type)}
      title={getCardTitleWithTime(entry)}
    />
  );
}
