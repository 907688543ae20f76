import { useMemo } from 'react';

import type { AssistantContextType } from '@/data/assistant/AssistantScreenContext';
import { useAssistantContext } from '@/data/assistant/useAssistantStore';

const ID_FIELDS: Record<AssistantContextType, string> = {
  meal_review: 'logId',
  zone_review: 'zoneId',
  day_review: 'date',
};

/** What the screen on view offers an insight about. Only meals have insights of their own. */
export function useContextExtraction() {
  const { contextType, contextData } = useAssistantContext() ?? {};
  return useMemo(() => {
    const id = contextType && contextData?.[ID_FIELDS[contextType]];
    const contextId = typeof id === 'string' && id ? id : null;
    return { contextType, contextId, isAboutMeal: contextType === 'meal_review' && Boolean(contextId) };
  }, [contextData, contextType]);
}
