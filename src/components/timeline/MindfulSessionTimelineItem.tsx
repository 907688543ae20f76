/*
 * Draws a group of mindful sessions as one timeline card with its duration and up to a few other
 * figures. The card is built first; a group of one is then wrapped in the menu of its session,
 * while a larger group is returned bare, as the menu takes a single entry.
 */
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';
import type { MindfulGroupItem } from '@/data/timeline/TimelineItem';
import { Toast } from '@/design-system/toast/Toast';

import { LogPicture } from './EntryTimelineItem';
import { getAverageHeartRateItem, getMaxHeartRateItems } from './infoItems';
import { InfoSummary } from './InfoSummary';
import { TimelineItemCard } from './TimelineItemCard';

interface MindfulSessionTimelineItemProps {
  group: MindfulGroupItem;
  /** The first of the group; its heart rate stands for all. */
  session: UiEntry;
}

/** Times of rest that follow one another. */
export function MindfulSessionTimelineItem({ group, session }: MindfulSessionTimelineItemProps) {
  const { displayableValue, entries, groupName, groupType } = group;
  // Needed for larger groups too, since their maximum heart rate also comes from this session.
  const heartRate = useGetHeartRateStatsForEntry(session);
  // Keeps the order of entries, whereas MindfulSessionCard reverses its times. Title and toast
  // share the text.
  const times = entries.map(({ timestamp }) => timeInterval(timestamp)).join(', ');
  // Decides both the second figure and the menu. A lone session shows its average heart rate; a
  // group of three shows "Events" with 3 in that place.
  const isAlone = entries.length === 1;
  const card = (
    <TimelineItemCard
      icon={<LogPicture type={groupType} />}
      itemType="entry"
      onPress={() => Toast.show({ text1: `${groupName} - ${displayableValue} at ${times}` })}
      title={`${groupName} at ${times}`}>
      <InfoSummary
        items={[
          { label: 'Duration', value: displayableValue },
          isAlone ? getAverageHeartRateItem(heartRate) : { label: 'Events', value: String(entries.length) },
          ...getMaxHeartRateItems(heartRate),
        ]}
      />
    </TimelineItemCard>
  );
  if (!isAlone) return card;
  return (
    <LogContextMenuPressable disableAndroid entry={session} style={{ flex: 1 }}>
      {card}
    </LogContextMenuPressable>
  );
}
