/*
 * Wraps the card of one log in what can be done with it. On iOS the card sits in a row that swipes
 * to edit or delete, elsewhere in a plain view; both get the same outer style and the same
 * content. That content dims a log excluded from its zone and puts the context menu around the
 * card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getExcludedFromZoneOpacity } from '@/components/entries/excludedFromZone';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { useConfirmLogDeletion } from '@/components/entries/useConfirmLogDeletion';
import { useEditOrCopyLog } from '@/components/entries/useEditOrCopyLog';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { UiZone } from '@/data/zones/UiZone';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';

import { EntryForZoneCard } from './EntryForZoneCard';

interface EntriesListItemProps {
  entry: UiEntry;
  zone: UiZone;
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
  entryCardStyle?: StyleProp<ViewStyle>;
  isWithinZoneCard?: boolean;
  /**
   * Gets no entry, so one handler serves all rows. When missing, the card opens the entry itself.
   */
  onPressEntry?: () => void;
}

/** One log of a zone. An iPhone edits and deletes it by a swipe, Android by its menu. */
export function EntriesListItem(props: EntriesListItemProps) {
  // The row's own margins come last and win over those in entryCardStyle.
  const row = [props.entryCardStyle, styles.row];
  if (DevicePlatform.isIOS) return <SwipeableEntry {...props} entryCardStyle={row} />;
  return (
    <View style={row}>
      <EntryContent {...props} />
    </View>
  );
}

/**
 * A component of its own, so that the edit and delete hooks run just for rows that can be swiped.
 * The entryCardStyle it gets already includes the row's margins. An empty title falls through to
 * the note, and an empty note to 'log'.
 */
function SwipeableEntry(props: EntriesListItemProps) {
  const { entry, entryCardStyle, foodLogWithFoodItems } = props;
  const log = { entry, foodLogWithFoodItems, place: 'Zone Entries List' } as const;
  const { edit } = useEditOrCopyLog(log);
  const confirmDeletion = useConfirmLogDeletion(log);
  return (
    <SwipeableEditDeleteRow
      containerStyle={entryCardStyle}
      itemName={entry.title || entry.note || 'log'}
      onDeletePress={(row) => confirmDeletion(row.close)}
      onEditPress={(row) => {
        // Editing starts at once and the row closes behind it. A deletion has to be confirmed
        // first, so there the closing is handed to the confirmation.
        edit();
        row.close();
      }}>
      <EntryContent {...props} />
    </SwipeableEditDeleteRow>
  );
}

function EntryContent({
  entry,
  foodLogWithFoodItems,
  isWithinZoneCard = true,
  onPressEntry,
  zone,
}: EntriesListItemProps) {
  // The opacity is set here, around menu and card together, because a meal within a zone card does
  // not dim itself.
  return (
    <View style={{ opacity: getExcludedFromZoneOpacity(entry.isExcludedFromZone) }}>
      <LogContextMenuPressable
        disableAndroid={entry.machineState === HealthLogMachineState.Unreviewed}
        entry={entry}
        foodLogWithFoodItems={foodLogWithFoodItems}>
        <EntryForZoneCard
          entry={entry}
          foodLogWithFoodItems={foodLogWithFoodItems}
          isWithinZoneCard={isWithinZoneCard}
          onPress={onPressEntry}
          style={styles.card}
          zone={zone}
        />
      </LogContextMenuPressable>
    </View>
  );
}

/**
 * The row carries the side margins, so the card inside sets its own to 0; otherwise the two would
 * add up.
 */
const styles = StyleSheet.create({
  // Meals and other logs stand in one column.
  row: { marginBottom: 8, marginHorizontal: 8 },
  card: { marginHorizontal: 0 },
});
