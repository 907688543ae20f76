import { useAssistantStore } from '@/data/assistant/useAssistantStore';

import type { InsightStory } from './UserFeed';

const GLP1_JOURNEY_IDENTIFIER_PREFIX = 'glp1_journey_';

/** Whether an insight belongs to the member's GLP-1 journey. The assistant goes into those with her. */
export const isGLP1JourneyInsight = (identifier: string): boolean =>
  identifier.startsWith(GLP1_JOURNEY_IDENTIFIER_PREFIX);

const textsOf = ({ content }: InsightStory) => ({
  title: content?.nowCardTitle ?? content?.title ?? '',
  description: content?.nowCardDescription ?? content?.description ?? '',
});

export function buildGLP1JourneyQuorviMessage(insight: InsightStory): string {
  const { title, description } = textsOf(insight);
  return `I'd like to explore this GLP-1 journey insight: "${title}". ${description} Please use my GLP-1 journey context to personalize guidance and help me dig into this topic.`;
}

/** Begins a chat about the insight. */
export function openGLP1JourneyCardInQuorvi(insight: InsightStory): void {
  const { title, description } = textsOf(insight);
  const { requestQuorviChat, screenContext, setScreenContext } = useAssistantStore.getState();
  const data = { identifier: insight.identifier, programType: 'GLP1_PROGRAM', title, description };
  setScreenContext({ screen: 'glp1_journey_card', title, data });
  requestQuorviChat(buildGLP1JourneyQuorviMessage(insight));
  // The next chat is about the screen again.
  setScreenContext(screenContext);
}
