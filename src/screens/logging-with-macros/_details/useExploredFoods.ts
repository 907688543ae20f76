/*
 * Holds the state of a sheet that shows one of three food lists. Showing a list makes it the
 * active one, opens the sheet and fetches the list unless a filled one is kept from before.
 * Results are stored by mode, so an answer that arrives after a switch still lands in its own
 * list. Closing hides the sheet but keeps what was found.
 */
import { useState } from 'react';

import {
  fetchAlternativeFoodItemsForFoodName,
  fetchKnownIngredientFoodItemsForRefCode,
  fetchPossibleIngredientFoodItemsForFoodName,
  isWithoutResults,
} from '@/data/foodItems/exploreFood';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { logger } from '@/lib/instrumentation/logger';
import { alert } from '@/platform/alert';

/**
 * The keys serve as state, as result keys and as the mode in analytics, so renaming one changes
 * the reported events too.
 */
const LISTS = {
  'ai-alternatives': {
    fetch: fetchAlternativeFoodItemsForFoodName,
    sayThatThereIsNone: () =>
      alert('No alternatives found', "This item doesn't have any visual alternatives."),
  },
  'known-sub-items': {
    fetch: fetchKnownIngredientFoodItemsForRefCode,
    sayThatThereIsNone: () => alert('No ingredients found', "This item doesn't have any known ingredients."),
  },
  'ai-possible-sub-items': {
    fetch: fetchPossibleIngredientFoodItemsForFoodName,
    sayThatThereIsNone: () =>
      alert('No ingredients found', "This item doesn't have any possible ingredients to choose from."),
  },
};

type ListMode = keyof typeof LISTS;

/** What can take a food's place, or what is in it: a sheet with one list at a time. Each list is asked for once. */
export function useExploredFoods(foodName: string) {
  const [activeListMode, setActiveListMode] = useState<ListMode>('ai-alternatives');
  const [isVisible, setIsVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [results, setResults] = useState<{ [Mode in ListMode]?: FoodItemResult[] }>({});

  // Empty alternatives are stored and replace an older list without an alert. Empty ingredients
  // bring the alert instead and leave any earlier list in place. An error that means "no results"
  // is told to the member like an empty list.
  async function load(mode: ListMode): Promise<void> {
    const { fetch, sayThatThereIsNone } = LISTS[mode];
    setIsLoading(true);
    try {
      const found = await fetch(foodName);
      if (found.length || mode === 'ai-alternatives') setResults((last) => ({ ...last, [mode]: found }));
      else sayThatThereIsNone();
    } catch (error) {
      if (isWithoutResults(error)) sayThatThereIsNone();
      else if (mode !== 'ai-alternatives')
        logger.error('[LoggingFoodItemListItemMenuPressable] Error fetching ingredients', {
          message: String(error),
        });
    } finally {
      setIsLoading(false);
    }
  }

  function show(mode: ListMode, isReload = false): void {
    // An empty list doesn't count as kept, so it is fetched again the next time it is shown.
    const isKept = !isReload && !!results[mode]?.length;
    setActiveListMode(mode);
    setIsVisible(true);
    // Reopening kept known ingredients is the one case that sends no event; a reload does send
    // one.
    if (!isKept || mode !== 'known-sub-items')
      posthogCaptureMacroTrackingEvent('Item Menu Modal Opened', { activeListMode: mode });
    if (!isKept) void load(mode);
  }

  return {
    activeListMode,
    isLoading,
    isVisible,
    foodItemResults: results[activeListMode] ?? [],
    show,
    reload: () => show(activeListMode, true),
    close() {
      setIsVisible(false);
      posthogCaptureMacroTrackingEvent('Item Menu Modal Closed', { activeListMode });
    },
  };
}
