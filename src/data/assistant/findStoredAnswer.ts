import { type Conversation, isFromMember, isWithAssistant } from '@/data/messaging/Conversation';
import { getConversationQuery, listConversationsQuery } from '@/data/messaging/conversationQueries';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';

import { type ChatMessage, getTextOfMessage } from './chatMessage';

/** So long the service can go on with an answer whose line was cut. */
const WRITING_MS = 10 * SECOND_MS;
const PAUSE_MS = 2 * SECOND_MS;
/** So much the clocks of the phone and of the backend may differ. */
const TOLERANCE_MS = MINUTE_MS;

interface Asked {
  /** The chat, with the question that has no whole answer as the member's last message. */
  messages: ChatMessage[];
  askedAt: number;
  /** Unknown when the line was cut before the service had said where it stores a new chat. */
  conversationId: string | null;
}

/** Tells the place of the question in a stored conversation; -1 when it never arrived. */
function placeOf({ messages, askedAt }: Asked) {
  const question = messages.findLast(({ role }) => role === 'user');
  const text = question && getTextOfMessage(question);
  const others = new Set(messages.flatMap(({ id }) => (id === question?.id ? [] : [id])));
  return (stored: Pick<Conversation, 'messages'>): number =>
    stored.messages.findLastIndex(
      (message) =>
        isFromMember(message) &&
        (message.id === question?.id ||
          (message.body === text && message.timestamp > askedAt - TOLERANCE_MS && !others.has(message.id))),
    );
}

/**
 * The stored conversation with the answer of which the chat has lost the end. It gives nothing when the question has
 * to be asked again, and rejects when nobody can tell: the service may have logged what the member ate.
 */
export async function findStoredAnswer(asked: Asked): Promise<Conversation | undefined> {
  const getPlace = placeOf(asked);
  let id = asked.conversationId;
  for (;;) {
    id ??=
      (await listConversationsQuery()).find((one) => isWithAssistant(one) && getPlace(one) >= 0)?.id ?? null;
    const stored = id ? await getConversationQuery(id) : null;
    const place = stored ? getPlace(stored) : -1;
    if (!stored || place < 0) return undefined;
    if (place < stored.messages.length - 1) return stored;
    if (Date.now() > asked.askedAt + WRITING_MS) return undefined;
    await delay(PAUSE_MS);
  }
}
