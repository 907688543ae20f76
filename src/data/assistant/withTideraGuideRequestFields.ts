import type { AssistantScreenContext } from './AssistantScreenContext';

interface TideraGuideRequestFields {
  screenContext?: AssistantScreenContext | null;
  persistMessages?: boolean;
  conversationId?: string | null;
  model?: string | null;
  /** With which the assistant began a conversation that the backend does not know yet. */
  openingAssistantMessage?: unknown;
}

type Body = Record<string, unknown>;

/** Adds what the app tells the assistant's service to what the chat client sends, whose own fields win. */
export function withTideraGuideRequestFields(body: Body, fields: TideraGuideRequestFields): Body {
  const { screenContext, persistMessages, conversationId, model, openingAssistantMessage } = fields;
  const isNew = !conversationId && !body.conversationId;
  return {
    ...(screenContext && { screenContext }),
    ...(model && { model }),
    ...(openingAssistantMessage && isNew ? { openingAssistantMessage } : undefined),
    ...body,
    ...(persistMessages && { persistMessages, ...(conversationId && { conversationId }) }),
  };
}
