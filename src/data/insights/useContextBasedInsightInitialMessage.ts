import { useEffect, useRef } from 'react';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { InsightInteractionType } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';

import { CaptureInsightInteraction } from './graphql/CaptureInsightInteraction';
import { InsightType } from './InsightType';
import { syncRecentInsights } from './syncRecentInsights';
import type { UiInsight } from './UiInsight';
import { useGetInsightsByContext } from './useGetInsightsByContext';

const toMessage = ({ id, description }: UiInsight): ChatMessage => ({
  id: `context-insight-${id}`,
  role: 'assistant',
  parts: [{ type: 'text', text: description }],
});

/** Tells the backend that the member has read it, which ends its badge everywhere. */
async function reportOpened(id: string): Promise<void> {
  try {
    const variables = { id, interactionType: InsightInteractionType.OpenInsight };
    await graphqlRequestClient.request(CaptureInsightInteraction, variables);
    await syncRecentInsights();
  } catch (error) {
    logger.warn('[useContextBasedInsightInitialMessage] could not report an opened insight', { error });
  }
}

/** Begins a chat about a meal with what the backend has written about it. Once the member has asked, `active` is off. */
export function useContextBasedInsightInitialMessage(
  active: boolean,
  contextId: string | null,
  setMessages: (messages: ChatMessage[]) => void,
): void {
  const { value } = useGetInsightsByContext(InsightType.MealReview, contextId);
  const insight = value?.[0];
  const shownId = useRef<string>(undefined);
  useEffect(() => {
    if (!active || !insight || insight.id === shownId.current) return;
    shownId.current = insight.id;
    setMessages([toMessage(insight)]);
    void reportOpened(insight.id);
  }, [active, insight, setMessages]);
}
