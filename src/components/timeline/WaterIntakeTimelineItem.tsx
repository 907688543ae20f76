/*
 * Shows one water log in the horizontal timeline, its volume worked out as that of a group of one,
 * and leaves the press to useNavigateToWaterDetails, which opens the day of the log.
 */
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getGroupDisplayableValue } from '@/data/timeline/getGroupDisplayableValue';

import { EntryTimelineItem } from './EntryTimelineItem';
import { useNavigateToWaterDetails } from './useNavigateToWaterDetails';

export const WaterIntakeTimelineItem = ({ entry }: { entry: UiEntry }) => (
  <EntryTimelineItem
    entry={entry}
    items={[{ label: 'Volume', value: getGroupDisplayableValue('WATER_INTAKE', [entry]) }]}
    onPress={useNavigateToWaterDetails(entry, 'horizontal_timeline')}
    title={`Water at ${timeInterval(entry.timestamp)}`}
  />
);
