/*
 * Chooses the card for one log. A food log whose zone and items are both at hand becomes a meal
 * card; everything else becomes a generic card with an image, a title and a time. Both cards share
 * one press handler, which is the caller's or else opens the entry.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { appendExcludedFromZoneLabel } from '@/components/entries/excludedFromZone';
import { GenericCard } from '@/components/entries/GenericCard';
import { LogImage } from '@/components/entries/LogImage';
import { useOnPressEntry } from '@/components/entries/useOnPressEntry';
import { getEntryTitleLine, timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';

import { MealCard } from './MealCard';

interface EntryForZoneCardProps {
  zone?: UiZone | null;
  entry: UiEntry;
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  /** Of a log that is no meal. */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the generic card only; a meal card made here is told that it is within a zone card
   * whatever this says.
   */
  isWithinZoneCard?: boolean;
  onPress?: () => void;
}

/** One log in the card of its zone. */
export const EntryForZoneCard = memo(function EntryForZoneCard({
  zone,
  entry,
  foodLogWithFoodItems,
  style,
  isWithinZoneCard,
  onPress,
}: EntryForZoneCardProps) {
  const { id, isExcludedFromZone, machineState, payload, timestamp, type } = entry;
  const isAnalyzing = machineState === HealthLogMachineState.Analyzing;
  const openEntry = useOnPressEntry({ entryId: id, type, isAnalyzing });
  // The hook above runs even when the caller's handler replaces its result, since hooks may not
  // depend on a condition.
  const press = onPress ?? openEntry;
  // A food log still waiting for its items falls through to the generic card and changes over once
  // they arrive.
  if (isAnyFoodLogType(type) && zone && foodLogWithFoodItems)
    return (
      <MealCard
        entry={entry}
        foodLogWithFoodItems={foodLogWithFoodItems}
        isWithinZoneCard
        onPress={press}
        zone={zone}
      />
    );
  // The payload may be missing, and then the time stands without the strenuous mark.
  return (
    <GenericCard
      icon={<LogImage entry={entry} size="small" />}
      isWithinZoneCard={isWithinZoneCard}
      onPress={press}
      pressableId={`entryCard.${type}.${id}`}
      primaryText={getEntryTitleLine(entry)}
      secondaryText={timeInterval(timestamp) + (payload?.isStrenuous ? ' (Strenuous)' : '')}
      style={[styles.card, style]}
      tertiaryText={appendExcludedFromZoneLabel(undefined, isExcludedFromZone)}
    />
  );
});

// As a meal's, so that all logs of a zone stand in one column.
const styles = StyleSheet.create({ card: { paddingHorizontal: 16 } });
