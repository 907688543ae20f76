/*
 * Turns stored messages into chat messages made of parts. A member's message becomes one text part
 * from its body. An assistant's message uses the stored parts that pass isPart, or its body if
 * none do, and carries a trace part whenever it has a trace id.
 */
import { type ConversationMessage, isFromMember } from '@/data/messaging/Conversation';
import { isRecord } from '@/lib/isRecord';

import { type ChatMessage, type ChatMessagePart } from './chatMessage';

const isPart = (value: unknown): value is ChatMessagePart =>
  isRecord(value) &&
  typeof value.type === 'string' &&
  (value.type !== 'text' || typeof value.text === 'string');

function toParts(message: ConversationMessage): ChatMessagePart[] {
  const { body, langfuseTraceId, messageParts } = message;
  const text: ChatMessagePart[] = [{ type: 'text', text: body }];
  if (isFromMember(message)) return text;
  const parts = messageParts?.filter(isPart) ?? [];
  const said = parts.length ? parts : text;
  if (!langfuseTraceId) return said;
  const trace: ChatMessagePart = { type: 'data-traceId', data: { traceId: langfuseTraceId } };
  if (!said.some(({ type }) => type === trace.type)) return [...said, trace];
  // A trace part with its own id is kept; one without is replaced where it stands.
  return said.map((part) => (part.type === trace.type && !part.data?.traceId ? trace : part));
}

/** A stored conversation in the form of the chat. */
export const toChatMessages = (stored: ConversationMessage[]): ChatMessage[] =>
  stored.map((message) => ({
    id: message.id,
    role: isFromMember(message) ? 'user' : 'assistant',
    parts: toParts(message),
  }));
