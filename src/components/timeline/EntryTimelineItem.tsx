import type { ReactNode } from 'react';
import { Image } from 'react-native';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { getImageIconSource } from '@/components/log-icons/getImageIconSource';
import type { UiEntry } from '@/data/entries/UiEntry';

import { type InfoItem, InfoSummary } from './InfoSummary';
import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

/** The picture of a kind of log, in the size of these cards. */
export const LogPicture = ({ type }: { type: string }) => (
  <Image source={getImageIconSource(type)} style={{ height: ICON_SIZE, width: ICON_SIZE }} />
);

interface EntryTimelineItemProps {
  entry: UiEntry;
  icon?: ReactNode;
  title: string;
  items: readonly InfoItem[];
  onPress?: () => void;
}

/** The card of one log with a few figures, and with its menu. */
export const EntryTimelineItem = ({ entry, icon, title, items, onPress }: EntryTimelineItemProps) => (
  <LogContextMenuPressable disableAndroid entry={entry} style={{ flex: 1 }}>
    <TimelineItemCard
      icon={icon ?? <LogPicture type={entry.type} />}
      itemType="entry"
      onPress={onPress}
      title={title}>
      <InfoSummary items={items} />
    </TimelineItemCard>
  </LogContextMenuPressable>
);
