import { randomUUID } from 'node:crypto';

import { conversationsOf, saveConversation } from '../assistant/conversations';
import { gatherFacts } from '../assistant/facts';
import type { StoredConversation, StoredMessage } from '../assistant/StoredConversation';
import { TOPICS } from '../assistant/topics';
import { toParts, writeReply } from '../assistant/writeReply';
import type { Asker } from '../backend';
import type { Call, CreateService } from '../service';

interface Sent {
  messages: { id: string; role: string; parts: { type: string; text?: string }[] }[];
  screenContext?: { screen?: string; contextData?: { logId?: string } };
  persistMessages?: boolean;
  conversationId?: string;
  openingAssistantMessage?: string;
}

const textOf = (parts: { type: string; text?: string }[]) => parts.map(({ text }) => text ?? '').join('');

const STARTERS: Record<string, string[]> = {
  today: ['How was my glucose today?', 'What did I eat today?', 'How did I sleep?'],
  other: ['How was my week?', 'Which of my meals were best?', 'How much did I move this week?'],
};

function findConversation(asker: Asker, { conversationId, openingAssistantMessage }: Sent, question: string) {
  const known = conversationsOf(asker).find(({ id }) => id === conversationId);
  if (known) return known;
  const now = asker.now();
  const opening: StoredMessage[] = openingAssistantMessage
    ? [{ id: randomUUID(), from: 'assistant', body: openingAssistantMessage, timestamp: now }]
    : [];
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
  const index = stored.messages.findIndex(({ id }) => id === message.id);
  const before = index < 0 ? stored.messages : stored.messages.slice(0, index);
  return { ...stored, messages: [...before, message] };
}

/** The assistant. It answers from the member's sample days, word by word. */
export const assistant: CreateService = ({ world, now, whoHas, historyAt }) => {
  function askerOf({ headers }: Call): Asker | undefined {
    const member = whoHas(headers.authorization?.replace('Bearer ', '') ?? '');
    const address = `http://${headers.host}`;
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
    if (call.headers['content-type'] !== 'application/json')
      return { name: 'assistant', answer: () => ({ status: 415, body: 'Only JSON is taken here' }) };
    const sent: Sent = JSON.parse(body.toString());
    return {
      name: 'assistant',
      variables: sent,
      answer(fault) {
        const asker = askerOf(call);
        if (!asker) return { status: 401, body: 'Not signed in' };
        const asked = sent.messages.findLast(({ role }) => role === 'user');
        const text = textOf(asked?.parts ?? []);
        const question = {
          text,
          facts: gatherFacts(asker),
          asker,
          logId: sent.screenContext?.contextData?.logId,
        };
        const topic = TOPICS.find(({ asks }) => asks.test(text));
        const traceId = randomUUID();
        const reply = { pieces: topic?.answer(question) ?? [], next: topic?.next ?? [], traceId };
        const parts = toParts(reply);
        const messageId = randomUUID();

        const stored = withQuestion(findConversation(asker, sent, text), {
          id: asked?.id ?? randomUUID(),
          from: 'member',
          body: text,
          timestamp: now(),
        });
        if (sent.persistMessages) saveConversation(asker, stored);
        const keepReply = () => {
          if (!sent.persistMessages) return;
          const said = reply.pieces.filter((piece) => typeof piece === 'string').join('');
          const answer = {
            id: messageId,
            from: 'assistant' as const,
            body: said,
            timestamp: now(),
            traceId,
            parts,
          };
          const latest = conversationsOf(asker).find(({ id }) => id === stored.id) ?? stored;
          saveConversation(asker, { ...latest, messages: [...latest.messages, answer] });
        };
        return {
          type: 'text/event-stream',
          headers: sent.persistMessages ? { 'X-Conversation-Id': stored.id } : undefined,
          body: writeReply(messageId, parts, { cutAfter: fault?.cutAfter, onEnd: keepReply }),
        };
      },
    };
  };
};
