/*
 * Draws an ignored stretch of glucose as a row that can be swiped open to a delete action.
 * Pressing the card opens the row through a ref, and the action asks for confirmation first. Yes
 * deletes the stretch, while Cancel uses the same ref to close the row.
 */
import { useRef } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { useSidewaysFlings } from '@/components/calendar/useSidewaysFlings';
import { GenericCard } from '@/components/entries/GenericCard';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { getEntryTitleLine, timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import { useDeleteIgnoredGlucose } from '@/data/ignoredGlucose/useDeleteIgnoredGlucose';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';
import { alert } from '@/platform/alert';

interface IgnoredGlucoseCardProps {
  item: IgnoredGlucoseRange;
  /** The log that the stretch belongs to. */
  relatedEntry?: Pick<UiEntry, 'note' | 'title'>;
}

/** A stretch of glucose that does not count. A press, or a swipe to the left, uncovers the way to let it count again. */
export function IgnoredGlucoseCard({ item, relatedEntry }: IgnoredGlucoseCardProps) {
  // Null until the row is mounted, hence the optional calls on it.
  const row = useRef<SwipeableMethods>(null);
  const deleteIgnoredGlucose = useDeleteIgnoredGlucose('IgnoredGlucoseCard');
  const dayFlings = useSidewaysFlings();
  // Nothing is deleted before "Yes". The void marks that the alert does not wait for the deletion
  // to finish.
  const confirmDeletion = () =>
    alert(
      'Delete this ignored glucose range',
      'Are you sure you want to delete this ignored glucose range?',
      [
        { text: 'Yes', onPress: () => void deleteIgnoredGlucose(item) },
        { text: 'Cancel', style: 'cancel', onPress: () => row.current?.close() },
      ],
    );
  // The || lets an empty title fall through to the note, and an empty note to the fixed text; ??
  // would keep the empty string. The result also names the row for its actions.
  const title = relatedEntry?.title || relatedEntry?.note || 'Ignored Glucose';
  // The flings given to blocksExternalGesture have to wait until the row's own gesture has failed,
  // so a swipe meant to open the row is not taken by them first.
  return (
    <SwipeableEditDeleteRow
      blocksExternalGesture={[...dayFlings]}
      itemName={title}
      onDeletePress={confirmDeletion}
      ref={row}>
      <GenericCard
        icon={<EntryIcon type="IGNORED_GLUCOSE" />}
        onPress={() => row.current?.openRight()}
        pressableId={`ignoredGlucoseCard.${item.id}`}
        primaryText={getEntryTitleLine({ title, timestamp: item.startTime, endTimestamp: item.endTime })}
        secondaryText={timeInterval(item.startTime)}
      />
    </SwipeableEditDeleteRow>
  );
}
