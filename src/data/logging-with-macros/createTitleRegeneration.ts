import { suggestFoodLogTitleMutation } from '@/data/logs/graphql/SuggestFoodLogTitle';
import { logger } from '@/lib/instrumentation/logger';

import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

/** Members add several foods in a row, and replace one by taking it out first. */
const WAIT_MS = 1500;

export interface TitleRegeneration {
  /** The meal now holds other items by loading, not by the member's hand. */
  reset: (itemCount: number) => void;
  /** To be told of every change of the state. */
  follow: () => void;
}

/** A title that the AI gave to a meal follows the meal's foods. One that the member wrote stays. */
export function createTitleRegeneration(set: SetLoggingState, get: GetLoggingState): TitleRegeneration {
  let knownCount = 0;
  let request = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function cancel(): void {
    request += 1;
    clearTimeout(timer);
    if (get().isAutoRegeneratingTitle) set({ isAutoRegeneratingTitle: false });
  }

  const isDue = () => {
    const { logFoodItems, logTitle, logTitleProvenance } = get();
    return logTitleProvenance === 'ai' && !!logTitle && logFoodItems.some(({ name }) => name);
  };

  async function regenerate(): Promise<void> {
    if (!isDue()) return;
    const current = request;
    const isCurrent = () => request === current;
    const names = get().logFoodItems.flatMap(({ name }) => name || []);
    set({ isAutoRegeneratingTitle: true });
    try {
      const title = await suggestFoodLogTitleMutation(names);
      if (isCurrent() && title && isDue()) set({ logTitle: title });
    } catch (error) {
      logger.warn('[useLoggingWithMacrosState.regenerateTitle] Error suggesting a title', { error });
    } finally {
      if (isCurrent()) set({ isAutoRegeneratingTitle: false });
    }
  }

  return {
    reset(itemCount) {
      cancel();
      knownCount = itemCount;
    },
    follow() {
      const { length } = get().logFoodItems;
      if (length === knownCount) return;
      knownCount = length;
      cancel();
      if (isDue()) timer = setTimeout(() => void regenerate(), WAIT_MS);
    },
  };
}
