/*
 * Shows a group of mindful sessions as a list card. A group of one becomes a plain card with the
 * log's menu; a larger one becomes a header with the total, which unfolds the same plain cards
 * beneath it. Whether it is open is local state, so a card that is mounted anew starts closed.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { GenericCard } from '@/components/entries/GenericCard';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getGroupDisplayableValue } from '@/data/timeline/getGroupDisplayableValue';
import type { MindfulGroupItem } from '@/data/timeline/TimelineItem';
import { AnimateHeight } from '@/design-system/layout/AnimateHeight';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';

interface SingleEntryProps {
  entry: UiEntry;
  /**
   * The name of the group. It begins the title, and fills the toast when the entry has no title of
   * its own.
   */
  displayName: string;
  /**
   * Set for the cards inside an opened group, and passed on to GenericCard as isWithinZoneCard.
   */
  isWithinGroup?: boolean;
}

/**
 * The helper for the value works on a list, so the entry is wrapped in one. Its kind is fixed to
 * 'MINDFUL_TIME', whatever type the entry has.
 */
const SingleEntryTimelineCard = ({ entry, displayName, isWithinGroup = false }: SingleEntryProps) => (
  <LogContextMenuPressable entry={entry}>
    <GenericCard
      icon={<EntryIcon type={entry.type} />}
      isWithinZoneCard={isWithinGroup}
      onPress={() => Toast.show({ text1: entry.title || displayName })}
      pressableId={`entryCard.insights.${entry.id}`}
      primaryText={`${displayName} - ${getGroupDisplayableValue('MINDFUL_TIME', [entry])}`}
      secondaryText={timeInterval(entry.timestamp)}
    />
  </LogContextMenuPressable>
);

interface MindfulSessionCardProps {
  /** Of the row. */
  id: string;
  group: MindfulGroupItem;
}

/** Times of rest that follow one another, on one card that opens. */
export function MindfulSessionCard({ id, group }: MindfulSessionCardProps) {
  const styles = createStyles(useTheme());
  const [isOpen, setIsOpen] = useState(false);
  const { displayableValue, entries, groupName, groupType } = group;
  // One entry leaves others empty; two entries put the second into others.
  const [only, ...others] = entries;
  // The test of only matters for an empty group, which has no first entry and goes on to the group
  // card with "(0 events)". The return stands after the hooks, so their order holds when a group
  // grows from one entry to two.
  if (only && !others.length) return <SingleEntryTimelineCard displayName={groupName} entry={only} />;
  // map returns a new array, so reverse does not disturb entries, which the list below still needs
  // in its own order. For entries A, B, C the header reads the times of C, B, A, while the opened
  // cards run A, B, C.
  return (
    <View style={styles.group}>
      <GenericCard
        accessibilityState={{ expanded: isOpen }}
        icon={<EntryIcon type={groupType} />}
        onPress={() => setIsOpen(!isOpen)}
        pressableId={`entryCard.insights.${id}`}
        primaryText={`${groupName} - ${displayableValue} (${entries.length} events)`}
        rightChevronStyle={isOpen && styles.turnedDown}
        secondaryText={entries
          .map(({ timestamp }) => timeInterval(timestamp))
          .reverse()
          .join(', ')}
      />
      <AnimateHeight hide={!isOpen}>
        <View style={styles.members}>
          {entries.map((entry, index) => (
            <Fragment key={entry.id}>
              {index > 0 && <View style={styles.connector} />}
              <SingleEntryTimelineCard displayName={groupName} entry={entry} isWithinGroup />
            </Fragment>
          ))}
        </View>
      </AnimateHeight>
    </View>
  );
}

/**
 * The hidden overflow clips the unfolded cards to the group's rounded corners. The connector's
 * opacity is joined to the end of the colour string, so colors.text.accent has to be a hex colour
 * without an alpha part.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  group: { borderRadius: borderRadii.lg, overflow: 'hidden' },
  turnedDown: { transform: [{ rotate: '90deg' }] },
  members: { padding: spacing.s },
  connector: {
    backgroundColor: colors.text.accent + HexOpacity.percent50,
    height: 8,
    marginLeft: 25,
    width: 6,
  },
}));
