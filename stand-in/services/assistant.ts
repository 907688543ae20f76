/*
 * Answers chat questions with a reply made from the member's facts and the first topic that fits,
 * and suggests questions to start with. A chat call finds or begins a conversation, puts the
 * question into it, and returns the reply as an event stream. With persistMessages the question is
 * saved before the reply is made, and the answer through the keep callback. Tool results that the
 * app still holds from a broken answer are carried over and not given twice.
 */
import { randomUUID } from 'node:crypto';

import { conversationsOf, saveConversation } from '../assistant/conversations';
import { helpWithLow } from '../assistant/describeGlucose';
import { gatherFacts } from '../assistant/facts';
import type { Piece } from '../assistant/Question';
import type { StoredConversation, StoredMessage } from '../assistant/StoredConversation';
import { TOPICS } from '../assistant/topics';
import { createReply } from '../assistant/writeReply';
import type { Asker } from '../backend';
import type { Call, CreateService } from '../service';

interface Part {
  type: string;
  text?: string;
  state?: string;
}

interface Sent {
  messages: { id: string; role: string; parts: Part[] }[];
  screenContext?: { screen?: string; contextData?: { logId?: string } };
  persistMessages?: boolean;
  conversationId?: string;
  openingAssistantMessage?: string;
}

const textOf = (parts: Part[]) => parts.map(({ text }) => text ?? '').join('');

/**
 * A tool part without its output does not count, so that piece is given again.
 */
const isDone = ({ type, state }: Part) => type.startsWith('tool-') && state === 'output-available';

const STARTERS: Record<string, string[]> = {
  today: ['How was my glucose today?', 'What did I eat today?', 'How did I sleep?'],
  other: ['How was my week?', 'Which of my meals were best?', 'How much did I move this week?'],
};

/**
 * An absent or unknown id leads to a new conversation, which is not saved here; the caller does
 * that if it is wanted.
 */
function findConversation(asker: Asker, { conversationId, openingAssistantMessage }: Sent, question: string) {
  const known = conversationsOf(asker).find(({ id }) => id === conversationId);
  if (known) return known;
  const now = asker.now();
  const opening: StoredMessage[] = openingAssistantMessage
    ? [{ id: randomUUID(), from: 'assistant', body: openingAssistantMessage, timestamp: now }]
    : [];
  // A title has at most 40 characters: a question of 41 is cut to its first 39 and an ellipsis.
  const title = question.length > 40 ? `${question.slice(0, 39)}…` : question;
  const fresh: StoredConversation = {
    id: randomUUID(),
    kind: 'ai_coach',
    title,
    createdAt: now,
    readAt: now,
    isArchived: false,
    messages: opening,
  };
  return fresh;
}

/** A question that was asked again after a broken answer is kept once. */
function withQuestion(stored: StoredConversation, message: StoredMessage): StoredConversation {
  // With q1, a1, q2, a2 stored and q2 asked again, only q1 and a1 are kept before it, so the old
  // answer goes too.
  const index = stored.messages.findIndex(({ id }) => id === message.id);
  const before = index < 0 ? stored.messages : stored.messages.slice(0, index);
  return { ...stored, messages: [...before, message] };
}

/** The assistant. It answers from the member's sample days, word by word. */
export const assistant: CreateService = ({ world, now, whoHas, historyAt }) => {
  function askerOf({ headers }: Call): Asker | undefined {
    const member = whoHas(headers.authorization?.replace('Bearer ', '') ?? '');
    const address = `http://${headers.host}`;
    // The history is fetched when it is called for, by the clock of that moment. Without a member
    // the result is undefined, which the caller turns into a 401.
    return member && { member, world, now, address, history: () => historyAt(member, now()) };
  }

  return (call) => {
    const { method, path, body } = call;
    if (method !== 'POST') return undefined;
    if (path === '/api/ai/tidera-guide/starter-suggestions')
      return {
        name: 'starter suggestions',
        answer() {
          const { screenContext }: Sent = JSON.parse(body.toString());
          return { body: { suggestions: STARTERS[screenContext?.screen ?? ''] ?? STARTERS.other } };
        },
      };
    if (!/^\/api\/tidera-guide(\/chat)?$/.test(path)) return undefined;
    // Stands before the parsing below, which would throw on a body that is not JSON.
    if (call.headers['content-type'] !== 'application/json')
      return { name: 'assistant', answer: () => ({ status: 415, body: 'Only JSON is taken here' }) };
    // Parsed before answer runs, because variables shows what was sent.
    const sent: Sent = JSON.parse(body.toString());
    return {
      name: 'assistant',
      variables: sent,
      answer(fault) {
        const asker = askerOf(call);
        if (!asker) return { status: 401, body: 'Not signed in' };
        // Without a message of the user the index is -1: asked is undefined, the text is empty,
        // and the slice from index + 1 takes in all messages.
        const index = sent.messages.findLastIndex(({ role }) => role === 'user');
        const asked = sent.messages[index];
        const text = textOf(asked?.parts ?? []);
        const question = {
          text,
          facts: gatherFacts(asker),
          asker,
          logId: sent.screenContext?.contextData?.logId,
        };
        // Several topics may fit, so their order in TOPICS matters. If none does, the reply has at
        // most the help with a low.
        const topic = TOPICS.find(({ asks }) => asks.test(text));
        // What a broken answer has brought comes along with the question.
        const known = sent.messages.slice(index + 1).flatMap(({ parts }) => parts.filter(isDone));
        // Text is never held to be known; only a tool piece whose result has already come is left
        // out.
        const isKnown = (piece: Piece) =>
          typeof piece !== 'string' && known.some(({ type }) => type === `tool-${piece.tool}`);

        const stored = withQuestion(findConversation(asker, sent, text), {
          id: asked?.id ?? randomUUID(),
          from: 'member',
          body: text,
          timestamp: now(),
        });
        // Saved first, so that the question remains even if the answer breaks off, and so that
        // keep finds the conversation.
        if (sent.persistMessages) saveConversation(asker, stored);
        const messageId = randomUUID();
        const traceId = randomUUID();
        const reply = createReply({
          messageId,
          pieces: [...helpWithLow(question.facts), ...(topic?.answer(question) ?? [])].filter(
            (piece) => !isKnown(piece),
          ),
          next: topic?.next ?? [],
          traceId,
          keep(written) {
            if (!sent.persistMessages) return;
            // The carried parts go before the new ones, so the stored answer is whole although
            // this reply left them out.
            const parts = [...known, ...written];
            const answer = { id: messageId, from: 'assistant' as const, body: textOf(parts), traceId, parts };
            // Read anew, since the conversation may have changed after the question was stored;
            // adding to the older copy would drop those changes.
            const latest = conversationsOf(asker).find(({ id }) => id === stored.id) ?? stored;
            saveConversation(asker, {
              ...latest,
              messages: [...latest.messages, { ...answer, timestamp: now() }],
            });
          },
        });
        if (fault?.afterWork) reply.finish();
        return {
          type: 'text/event-stream',
          headers: sent.persistMessages ? { 'X-Conversation-Id': stored.id } : undefined,
          body: reply.write(fault),
        };
      },
    };
  };
};
