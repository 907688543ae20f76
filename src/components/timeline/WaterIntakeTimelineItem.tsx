import type { UiEntry } from '@/data/entries/UiEntry';
import { timeInterval } from '@/data/entries/entryTexts';
import { getGroupDisplayableValue } from '@/data/timeline/getGroupDisplayableValue';

import { EntryTimelineItem } from './EntryTimelineItem';
import { useNavigateToWaterDetails } from './useNavigateToWaterDetails';

interface WaterIntakeTimelineItemProps {
  /** "yyyy-MM-dd" */
  date: string;
  entry: UiEntry;
}

export const WaterIntakeTimelineItem = ({ date, entry }: WaterIntakeTimelineItemProps) => (
  <EntryTimelineItem
    entry={entry}
    items={[{ label: 'Volume', value: getGroupDisplayableValue('WATER_INTAKE', [entry]) }]}
    onPress={useNavigateToWaterDetails(date, 'horizontal_timeline')}
    title={`Water at ${timeInterval(entry.timestamp)}`}
  />
);
