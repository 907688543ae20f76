import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { EntryForZoneCard } from '@/components/entries/EntryForZoneCard';
import { getExcludedFromZoneOpacity } from '@/components/entries/excludedFromZone';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { useConfirmLogDeletion } from '@/components/entries/useConfirmLogDeletion';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState } from '@/data/gql/enums';
import { buildFoodLogWithFoodItems, type FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { UiZone } from '@/data/zones/UiZone';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';
import { alert } from '@/platform/alert';

interface EntriesListItemProps {
  entry: UiEntry;
  zone: UiZone;
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
  entryCardStyle?: StyleProp<ViewStyle>;
  isWithinZoneCard?: boolean;
  onPressEntry?: () => void;
}

function useEditFromZone({ entry, foodLogWithFoodItems }: EntriesListItemProps) {
  const navigateToLogging = useNavigateToLogging();
  return () => {
    if (entry.machineState === HealthLogMachineState.Analyzing) {
      posthogCapture('Zone Entries List - Edit Pressed While Analyzing');
      alert('Analyzing', 'Please wait until the log has finished analyzing before editing this log.');
      return;
    }
    const logWithMacros = foodLogWithFoodItems ?? buildFoodLogWithFoodItems({ log: entry, items: [] });
    navigateToLogging({
      id: entry.id,
      type: entry.type,
      source: 'zone_entries_list_swipe',
      event: { name: 'Zone Entries List - Edit Pressed' },
      existingData: { logWithMacros, focusedFoodItemId: null },
    });
  };
}

/** One log of a zone. An iPhone edits and deletes it by a swipe, Android by its menu. */
export function EntriesListItem(props: EntriesListItemProps) {
  const row = [props.entryCardStyle, styles.row];
  if (DevicePlatform.isIOS) return <SwipeableEntry {...props} entryCardStyle={row} />;
  return (
    <View style={row}>
      <EntryContent {...props} />
    </View>
  );
}

function SwipeableEntry(props: EntriesListItemProps) {
  const { entry, entryCardStyle, foodLogWithFoodItems } = props;
  const edit = useEditFromZone(props);
  const confirmDeletion = useConfirmLogDeletion({ entry, foodLogWithFoodItems, place: 'Zone Entries List' });
  return (
    <SwipeableEditDeleteRow
      containerStyle={entryCardStyle}
      onDeletePress={(row) => confirmDeletion(row.close)}
      onEditPress={(row) => {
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

const styles = StyleSheet.create({
  // Meals and other logs stand in one column.
  row: { marginBottom: 8, marginHorizontal: 8 },
  card: { marginHorizontal: 0 },
});
