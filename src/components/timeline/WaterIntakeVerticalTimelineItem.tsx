import { EntryIcon } from '@/components/entries/EntryIcon';
import { GenericCard } from '@/components/entries/GenericCard';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getGroupDisplayableValue } from '@/data/timeline/getGroupDisplayableValue';

import { useNavigateToWaterDetails } from './useNavigateToWaterDetails';

interface WaterIntakeVerticalTimelineItemProps {
  /** "yyyy-MM-dd" */
  date: string;
  entry: UiEntry;
}

export const WaterIntakeVerticalTimelineItem = ({ date, entry }: WaterIntakeVerticalTimelineItemProps) => (
  <LogContextMenuPressable disableAndroid entry={entry}>
    <GenericCard
      icon={<EntryIcon type={entry.type} />}
      onPress={useNavigateToWaterDetails(date, 'vertical_timeline')}
      pressableId={`entryCard.water.${entry.id}`}
      primaryText={`Water - ${getGroupDisplayableValue('WATER_INTAKE', [entry])}`}
      secondaryText={timeInterval(entry.timestamp)}
    />
  </LogContextMenuPressable>
);
