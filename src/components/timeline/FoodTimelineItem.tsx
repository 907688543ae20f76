/*
 * Draws a meal as a timeline card with its photo and time, and a body that depends on the state of
 * the log. Once the entry is Complete the body is the sum of the items' macros; until then the
 * handler for incomplete logs takes its place. A press on the card opens the entry's detail.
 */
import { Image } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { IncompleteAsyncFoodLogHandler } from '@/components/food/IncompleteAsyncFoodLogHandler';
import { MacrosSummary } from '@/components/food/MacrosSummary';
import { getImageIconSource } from '@/components/log-icons/getImageIconSource';
import { HealthLogMachineState } from '@/data/gql/enums';
import { useGetSourceForLogImage } from '@/data/images/useGetSourceForLogImage';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import { getCardTitleWithTime } from './cardTitles';
import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

function SimpleFoodImage({ imageKey }: { imageKey: string | null }) {
  // Whenever the hook yields no source, the general food picture fills the same square, so the
  // card keeps its layout.
  const photo = useGetSourceForLogImage(imageKey);
  return (
    <Image
      contentFit="cover"
      source={photo ?? getImageIconSource('FOOD')}
      style={{ borderRadius: 5, height: ICON_SIZE, width: ICON_SIZE }}
    />
  );
}

export function FoodTimelineItem({
  foodLogWithFoodItems: meal,
}: {
  foodLogWithFoodItems: FoodLogWithFoodItems;
}) {
  const { areItemsMissing, entry, isLegacyType, items } = meal;
  // Undefined stands for "not known", which differs from a total over an empty list. The sum is
  // kept for as long as items is the same array, so other renders do not repeat it.
  const macros = useMemo(
    () => (areItemsMissing ? undefined : getTotalMacros(items.map((item) => item.macros))),
    [areItemsMissing, items],
  );
  // pointerEvents "none" lets a touch on the macros fall through to the card and its onPress. The
  // analysis strip is left touchable.
  return (
    <TimelineItemCard
      holdsControls
      icon={<SimpleFoodImage imageKey={entry.imageKey} />}
      itemType="entry"
      onPress={useEntryDetailPress(entry.id, entry.type)}
      title={getCardTitleWithTime(entry)}>
      {entry.machineState === HealthLogMachineState.Complete ? (
        // A meal of the older form has none, and would seem to load them for ever.
        !isLegacyType && (
          <View pointerEvents="none">
            <MacrosSummary macros={macros} type="minimal-core-only" />
          </View>
        )
      ) : (
        <View style={styles.analysis}>
          <IncompleteAsyncFoodLogHandler
            foodLogWithFoodItems={meal}
            isWidthConstrained
            showInfoIcon={false}
            style={styles.strip}
          />
        </View>
      )}
    </TimelineItemCard>
  );
}

/**
 * The radius sits on a wrapper with hidden overflow, which clips the corners of the strip inside
 * it.
 */
const styles = StyleSheet.create({
  analysis: { borderRadius: 16, overflow: 'hidden' },
  strip: { paddingHorizontal: 8 },
});
