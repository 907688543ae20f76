/*
 * Shows one water log as a card of the vertical timeline, inside a pressable that carries the
 * context menu of the log. The volume is that of a group holding this entry alone, and the source
 * given to the navigation hook tells presses here from those on the horizontal timeline.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getGroupDisplayableValue } from '@/data/timeline/getGroupDisplayableValue';

import { useNavigateToWaterDetails } from './useNavigateToWaterDetails';

export const WaterIntakeVerticalTimelineItem = ({ entry }: { entry: UiEntry }) => (
  <LogContextMenuPressable disableAndroid entry={entry}>
    <GenericCard
      icon={<EntryIcon type={entry.type} />}
      onPress={useNavigateToWaterDetails(entry, 'vertical_timeline')}
      pressableId={`entryCard.water.${entry.id}`}
      primaryText={`Water - ${getGroupDisplayableValue('WATER_INTAKE', [entry])}`}
      secondaryText={timeInterval(entry.timestamp)}
    />
  </LogContextMenuPressable>
);
