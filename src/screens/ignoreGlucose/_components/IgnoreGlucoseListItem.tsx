/*
 * Shows one ignored stretch of glucose as a card with its start and end, and offers a menu whose
 * content depends on whether the range belongs to a log. Pressing the card only reports its index
 * upwards; the parent owns the selection and hands it back as a prop. Menu choices arrive as an
 * event carrying a title, which is matched to decide between deleting the range and opening the
 * log.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { UiEntry } from '@/data/entries/UiEntry';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import { useDeleteIgnoredGlucose } from '@/data/ignoredGlucose/useDeleteIgnoredGlucose';
import { HIT_SLOP } from '@/design-system/buttons/HIT_SLOP';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction, MenuEvent } from '@/design-system/menus/MenuAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

interface IgnoreGlucoseListItemProps {
  item: IgnoredGlucoseRange;
  isSelected: boolean;
  index: number;
  /**
   * Called with this item's own index, so one stable function can serve a whole list and memo can
   * still skip unchanged rows.
   */
  selectItem: (index: number) => void;
  /** The log that the range belongs to. */
  relatedEntry?: UiEntry;
}

/**
 * The title is what a choice is recognised by, so the two must stay different from each other.
 */
const GO_TO_LOG: MenuAction = { systemIcon: 'arrow.up.right.circle', title: 'Go to log' };
const DELETE: MenuAction = { destructive: true, systemIcon: 'trash', title: 'Delete' };

/**
 * Only null counts as missing; a time of 0 would still be formatted.
 */
const timeOf = (time: number | null) => (time === null ? 'Not set' : formatDate(time, DEVICE_TIME_FORMAT));

/** A range that belongs to a log is changed there; any other can be deleted. */
function getActions({ childOfHealthLogId }: IgnoredGlucoseRange, entry?: UiEntry): MenuAction[] {
  if (!childOfHealthLogId) return [DELETE];
  // A range whose log was not passed in gets no actions, and then the menu button is left out
  // altogether.
  return entry ? [GO_TO_LOG] : [];
}

export const IgnoreGlucoseListItem = memo(function IgnoreGlucoseListItem({
  item,
  isSelected,
  index,
  selectItem,
  relatedEntry,
}: IgnoreGlucoseListItemProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const deleteRange = useDeleteIgnoredGlucose('IgnoreGlucoseListItem');
  const navigateToLogging = useNavigateToLogging();
  const actions = getActions(item, relatedEntry);

  const select = () => {
    selectItem(index);
    posthogCapture('Ignore glucose - item selected');
  };
  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    // The opening of the menu comes through the same callback, without a name; only an event with
    // a name is a choice.
    if (name === undefined) {
      posthogCapture('Ignore glucose - menu opened');
      return;
    }
    posthogCapture('Ignore glucose - option selected', { option: name });
    // Tested before the entry, so that a range without a parent log is still deleted when an entry
    // was passed along with it.
    if (name === DELETE.title) {
      // Not awaited; the row keeps no state of its own for a deletion in progress.
      void deleteRange(item);
    } else if (relatedEntry) {
      const { id, title, type } = relatedEntry;
      navigateToLogging({
        id,
        title,
        type,
        source: 'ignore_glucose',
        event: { name: 'Zone Entries List - Edit Pressed' },
      });
      posthogCapture('Ignore glucose - navigate to log');
    }
  };
  // The menu is a sibling laid over the card's corner, not a child of the card, so that opening it
  // does not select the item as well.
  return (
    <View>
      <PressableCard
        accessibilityState={{ selected: isSelected }}
        cardId="ignoreGlucose.item"
        onPress={select}
        style={[styles.card, isSelected && { backgroundColor: colors.background.accent }]}>
        <Callout color="secondary">{displayableRelativeDate(item.startTime)}</Callout>
        {relatedEntry && <Headline numberOfLines={1}>{relatedEntry.title || relatedEntry.note}</Headline>}
        <View style={styles.times}>
          <Headline>{timeOf(item.startTime)}</Headline>
          <TideraIcon color="secondary" name="arrow-circle-right" size={20} />
          <Headline>{timeOf(item.endTime)}</Headline>
        </View>
      </PressableCard>
      {actions.length > 0 && (
        <ContextMenu
          accessibilityLabel="More options"
          actions={actions}
          dropdownMenuMode
          hitSlop={HIT_SLOP}
          onCancel={() => posthogCapture('Ignore glucose - menu closed')}
          onPress={choose}
          style={styles.menu}>
          <ThreeDotMenuIcon color="secondary" showBackground={false} size={26} />
        </ContextMenu>
      )}
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { justifyContent: 'space-between', minHeight: 120, padding: spacing.m },
  menu: { position: 'absolute', right: spacing.sm, top: spacing.sm },
  times: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
