import { ConversationFilter } from '@/data/gql/enums';
import { type Conversation, isFromMember, isWithAssistant } from '@/data/messaging/Conversation';
import { getConversationQuery, listConversationsQuery } from '@/data/messaging/conversationQueries';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';
import { rememberedJson } from '@/lib/storage/rememberedValues';

import type { AskedQuestion } from './AskedQuestion';

/** So long the service can go on with an answer whose line was cut. */
const WRITING_MS = 10 * SECOND_MS;
const PAUSE_MS = 2 * SECOND_MS;
/** So much the clocks of the phone and of the backend may differ. */
const TOLERANCE_MS = MINUTE_MS;

/** Since when a chat of this phone has shown a conversation. One from before the question is not what it has begun. */
const [readShown, writeShown] = rememberedJson<Record<string, number>>('shownConversations');
const getShownSince = () => readShown() ?? {};
const MOST_SHOWN = 50;
export function noteShownConversation(id: string): void {
  const shown = getShownSince();
  if (shown[id]) return;
  const latest = Object.entries(shown).slice(1 - MOST_SHOWN);
  writeShown(Object.fromEntries([...latest, [id, Date.now()]]));
}

/** Tells the place of the question in a stored conversation; -1 when it never arrived. */
const placeOf =
  ({ answeredBefore, askedAt, conversationId, id, text }: AskedQuestion) =>
  ({ messages }: Pick<Conversation, 'messages'>): number => {
    const equal = messages.flatMap((message, index) =>
      isFromMember(message) && (message.id === id || message.body === text) ? [{ ...message, index }] : [],
    );
    const own = equal.find((message) => message.id === id);
    if (own) return own.index;
    // The service may give it an id of its own. An earlier question with the same words is not it.
    const next = equal[answeredBefore];
    return next && (conversationId || next.timestamp > askedAt - TOLERANCE_MS) ? next.index : -1;
  };

/** The conversation that the question has begun. The member may have archived it since. */
async function findBegun({ askedAt }: AskedQuestion, getPlace: ReturnType<typeof placeOf>) {
  for (const filter of [ConversationFilter.All, ConversationFilter.Archived]) {
    const begun = (await listConversationsQuery(filter)).find(
      (one) => isWithAssistant(one) && !(Number(getShownSince()[one.id]) <= askedAt) && getPlace(one) >= 0,
    );
    if (begun) return begun.id;
  }
  return null;
}

/**
 * The stored conversation with the answer of which the chat has lost the end. It gives nothing when the question has
 * to be asked again, and rejects when nobody can tell: the service may have logged what the member ate.
 */
export async function findStoredAnswer(asked: AskedQuestion): Promise<Conversation | undefined> {
  const getPlace = placeOf(asked);
  let id = asked.conversationId;
  for (;;) {
    id ??= await findBegun(asked, getPlace);
    const stored = id ? await getConversationQuery(id) : null;
    const place = stored ? getPlace(stored) : -1;
    if (!stored || place < 0) return undefined;
    if (place < stored.messages.length - 1) return stored;
    if (Date.now() > asked.askedAt + WRITING_MS) return undefined;
    await delay(PAUSE_MS);
  }
}
