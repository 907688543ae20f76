/*
 * Lays out the day's food as a pager of cards: a summary, then meals, unexplained spikes and
 * reminders by time. The list is built from the loaded data, and each card finds its component by
 * the fields that its item has. A day without meals has no cards at all, and the section then
 * shows the state of the load or a prompt to log something.
 */
import { useMemo } from 'react';

import { NutritionOverview } from '@/components/food/NutritionOverview';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { Loaded } from '@/design-system/layout/Loaded';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import { CardPager } from '../_components/CardPager';
import { CardSkeleton } from '../_components/CardSkeleton';
import { DayReviewSection } from '../_components/DayReviewSection';
import { PromptCard } from '../_components/PromptCard';
import { useCarouselSelection } from '../_components/useCarouselSelection';
import { getMissingLogTime } from '../_data/getMissingLogTime';
import type { DayReviewNutritionData, MealReminder } from '../_data/useGetDayReviewNutritionData';
import { AddLogsReminder } from './AddLogsReminder';
import { CARD_HEIGHT } from './CARD_HEIGHT';
import { FoodLog } from './FoodLog';
import { GlucoseAnomalyOverview } from './GlucoseAnomalyOverview';

const NOT_LOADED = 'Your meals could not be loaded';

/**
 * The members share no tag, so the guards below tell them apart by a field that only one of them
 * has. A new kind of card needs a field of its own and a guard.
 */
type Item = DayReviewNutritionData | UiAnomaly | FoodLogWithFoodItems | MealReminder;

const isMeal = (item: Item): item is FoodLogWithFoodItems => 'items' in item;
const isAnomaly = (item: Item): item is UiAnomaly => 'startTime' in item;
const isReminder = (item: Item): item is MealReminder => 'isReminder' in item;

/** The day as a whole, then what happened in the order of time. A spike stands before the meal of the same moment. */
function listCards(data: DayReviewNutritionData): Item[] {
  // Spikes and reminders alone make no pager: without a meal the list stays empty, and the prompt
  // to log one takes its place.
  if (!data.foodLogsWithFoodItems.length) return [];
  // Spikes go in first. Sorting is stable, so at equal times they keep that place before the meal.
  // Each item is wrapped with its time because the kinds name it differently, and the wrapper is
  // dropped after sorting.
  const moments = [
    ...(data.glucoseAnomalies ?? []).map((item) => ({ time: item.startTime, item })),
    ...[...data.foodLogsWithFoodItems, ...(data.reminders ?? [])].map((item) => ({
      time: item.timestamp,
      item,
    })),
  ];
  return [data, ...moments.toSorted((one, other) => one.time - other.time).map(({ item }) => item)];
}

/** What was eaten on the day. */
export function Nutrition({ data, date }: { data: DayReviewNutritionData; date: string }) {
  const navigation = useInstrumentedNavigation();
  // Kept until the data changes, so the pager does not get a new list on every render.
  const cards = useMemo(() => listCards(data), [data]);
  // The key is passed to the pager, which React mounts afresh whenever it changes.
  const { selectedItemIndex, setSelectedItemIndex, carouselKey } = useCarouselSelection(cards.length);
  const addMeal = () => {
    navigation.navigate('LoggingWithMacros', {
      timestamp: getMissingLogTime(date),
      source: 'day_review',
    });
    posthogCapture('Day Review - Nutrition - Add Log');
  };
  return (
    <DayReviewSection title="Nutrition">
      {cards.length > 0 && (
        <CardPager
          height={CARD_HEIGHT}
          items={cards}
          key={carouselKey}
          onSelect={setSelectedItemIndex}
          renderCard={(item) => {
            // The key is the log's, so the flipped state of a card stays with its meal and does
            // not pass to another one.
            if (isMeal(item)) return <FoodLog foodLogWithFoodItems={item} key={item.logId} />;
            if (isAnomaly(item)) return <GlucoseAnomalyOverview glucoseAnomaly={item} />;
            if (isReminder(item)) return <AddLogsReminder time={item.timestamp} />;
            // What no guard has claimed is the data of the whole day, which is why this case has
            // to stay last.
            return <DayOverview data={item} />;
          }}
          selectedIndex={selectedItemIndex}
        />
      )}
      {!cards.length && (
        <Loaded
          failure={NOT_LOADED}
          isSmall
          of={{ ...data.load, data: cards }}
          wait={<CardSkeleton height={CARD_HEIGHT} />}>
          {() => (
            <PromptCard
              buttonId="dayReview.nutrition.noData.addLog"
              eyebrow="No meals logged"
              icon="local-dining"
              label="Log now"
              onPress={addMeal}
              title="You haven't logged any meals. Ready to add one?"
            />
          )}
        </Loaded>
      )}
    </DayReviewSection>
  );
}

/**
 * The meals can be there before their total is, so this card waits for the macros by itself while
 * the others can already be used. Spikes that are null are passed on as an empty list.
 */
const DayOverview = ({
  data: { foodLogsWithFoodItems, glucoseAnomalies, load, macros },
}: {
  data: DayReviewNutritionData;
}) => (
  <Loaded
    failure={NOT_LOADED}
    isSmall
    of={{ ...load, data: macros }}
    wait={<CardSkeleton height={CARD_HEIGHT} />}>
    {(total) => (
      <NutritionOverview
        mode="large-with-stats"
        overview={{ foodLogsWithFoodItems, glucoseAnomalies: glucoseAnomalies ?? [], macros: total }}
      />
    )}
  </Loaded>
);
