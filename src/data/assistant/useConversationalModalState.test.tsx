import { act, renderHook, waitFor } from '@testing-library/react-native';

import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { getTextOfMessage } from './chatMessage';
import { findStoredAnswer } from './findStoredAnswer';
import { parseToolDataFromMessage } from './parseToolDataFromMessage';
import { useAssistantStore } from './useAssistantStore';
import { useConversationalModalState } from './useConversationalModalState';

const NOW = Date.parse('2026-05-20T20:00:00-04:00');
const standIn = withStandIn({ now: () => NOW });
/**
 * Leaves out the lookups of conversations, which are recorded in the same list, so that its length
 * tells how often the assistant was asked.
 */
const sent = () =>
  standIn().requests.flatMap(({ name, variables }) => (name === 'assistant' ? [Object(variables)] : []));

const ANN = '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1a01';

beforeEach(() => atTime(NOW));
beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));

const open = () => renderHook(() => useConversationalModalState()).result;
/** The screen follows a reply with a short delay. */
const REFRESH_MS = 200;
/**
 * Waits 200 ms after the work, longer than the 150 ms by which the hook throttles its messages.
 * Without the wait a test could read the text before the last part of it is drawn.
 */
const run = (work: () => Promise<unknown>) =>
  act(async () => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, REFRESH_MS));
  });
const textOf = ({ current }: ReturnType<typeof open>) => {
  const last = current.throttledMessages.at(-1);
  return last ? getTextOfMessage(last) : '';
};

test('a question counts as unanswered from its first moment until its answer is whole', async () => {
  const chat = open();
  const before = Date.now();
  standIn().fail({ on: 'assistant', delayMs: 500 });
  let answered = Promise.resolve();
  // The callback starts the question without waiting for it, so run returns after about 200 ms,
  // while the answer is held back for 500 ms.
  await run(async () => void (answered = chat.current.sendMessage({ text: 'How was my glucose today?' })));
  expect(chat.current.unanswered).toMatchObject({ text: 'How was my glucose today?' });
  expect(chat.current.unanswered?.askedAt).toBeGreaterThanOrEqual(before);
  // The id comes with the head of the response, before the reply is read, so the open question can
  // already name its conversation.
  await waitFor(() => expect(chat.current.getConversationId()).not.toBeNull());
  expect(chat.current.unanswered).toMatchObject({ conversationId: chat.current.getConversationId() });
  await run(() => answered);
  expect(chat.current.unanswered).toBeUndefined();
});

test('a broken answer keeps the question and what could be read, until a whole one takes its place', async () => {
  const chat = open();
  standIn().fail({ on: 'assistant', cutAfter: 8 });
  await run(() => chat.current.sendMessage({ text: 'How was my glucose today?' }));
  expect(chat.current.hasFailed).toBe(true);
  expect(chat.current.throttledMessages.map(({ role }) => role)).toEqual(['user', 'assistant']);
  const part = textOf(chat);
  expect(part).toContain('Let me');

  // A retry first looks for a stored answer. When that lookup fails nobody knows whether there is
  // one, so the question is not asked again and the part that was read stays.
  standIn().fail({ on: 'GetConversation', status: 503 });
  await run(() => chat.current.retry());
  expect(textOf(chat)).toBe(part);
  expect(chat.current.hasFailed).toBe(true);

  await run(() => chat.current.retry());
  expect(chat.current.hasFailed).toBe(false);
  expect(textOf(chat)).toContain('mg/dL');
  // The whole reply stands in place of the broken one, not after it.
  expect(chat.current.throttledMessages).toHaveLength(2);
});

test.each([
  ['refused after the work', { status: 502, afterWork: true }],
  ['cut before the tool, and goes on alone', { cutAfter: 1 }],
  ['cut within the text, and goes on alone', { cutAfter: 6 }],
  ['cut before the tool has run, and ends there', { cutAfter: 2, breaksDown: true }],
  ['cut within the text, and ends there', { cutAfter: 6, breaksDown: true }],
])('a meal is logged once by an answer that is %s', async (_, fault) => {
  // The count is compared with the one before the question, so it does not matter what the diary
  // already holds.
  const countLogs = () => Object.keys(standIn().world.diary(ANN).logs).length;
  const before = countLogs();
  const chat = open();
  standIn().fail({ on: 'assistant', ...fault });
  await run(() => chat.current.sendMessage({ text: 'I ate two eggs' }));
  expect(chat.current.hasFailed).toBe(true);
  // Kept before the spy takes its place, since a mock that called Date.now itself would never
  // return.
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + MINUTE_MS);
  await run(() => chat.current.retry());
  jest.restoreAllMocks();
  expect(chat.current.hasFailed).toBe(false);
  expect(countLogs()).toBe(before + 1);
  // Gathers the cards of all messages. The match below also compares the length of the list, so a
  // second card left by the broken reply would fail it.
  const cards = chat.current.throttledMessages.flatMap(
    (message) => parseToolDataFromMessage(message).healthLogCards,
  );
  expect(cards).toMatchObject([{ action: 'created' }]);
  expect(textOf(chat)).toContain('I have logged');
});

test('the first question creates a conversation, and the next one goes on with it from the screen on view', async () => {
  const chat = open();
  standIn().requests.length = 0;
  // The chat was opened without a context of its own, so each question takes what the store holds
  // when it is sent.
  useAssistantStore.setState({ screenContext: { screen: 'today' } });
  await run(() => chat.current.sendMessage({ text: 'How did I sleep?' }));
  useAssistantStore.setState({ screenContext: { screen: 'my-data' } });
  await run(() => chat.current.sendMessage({ text: 'And this week?' }));
  const [first, second] = sent();
  expect(first).toMatchObject({ persistMessages: true, screenContext: { screen: 'today' } });
  // No conversation is stored yet, so the request names none. The second one names the id that
  // came with the first response.
  expect(first.conversationId).toBeUndefined();
  expect(second).toMatchObject({
    conversationId: chat.current.getConversationId(),
    screenContext: { screen: 'my-data' },
  });
});

/** A backend that gives messages ids of its own. */
const giveOwnIds = () =>
  standIn().world.change(({ conversations }) => {
    // Ids in the store then differ from those in the chat, as "a" becomes "own-a", so a question
    // cannot be found again by its id alone.
    for (const { messages } of conversations[ANN] ?? [])
      for (const message of messages) message.id = `own-${message.id}`;
  });

/**
 * An answer has to be found in an archived conversation too.
 */
const archiveAll = () =>
  standIn().world.change(({ conversations }) => {
    for (const conversation of conversations[ANN] ?? []) conversation.isArchived = true;
  });

test('an earlier question with the same words is not taken for the one without an answer', async () => {
  const first = open();
  const text = 'How was my glucose today?';
  await run(() => first.current.sendMessage({ text }));
  giveOwnIds();
  // The first chat already holds the same words with an answer, the second starts empty. Both must
  // ask anew, as the question that failed offline was not stored.
  const chats = [first, open()];
  for (const chat of chats) {
    standIn().fail({ on: 'assistant', offline: true });
    await run(() => chat.current.sendMessage({ text }));
    standIn().requests.length = 0;
    await run(() => chat.current.retry());
    expect(chat.current.hasFailed).toBe(false);
    // Taking the earlier answer for this one would leave the list empty.
    expect(sent()).toHaveLength(1);
  }
});

test.each([
  ['had arrived opens its conversation, and is not asked again', { status: 502, afterWork: true }, 0],
  ['had not arrived is asked once', { offline: true }, 1],
])('a question that is found later and %s', async (_, fault, times) => {
  const text = `I ate ${times + 2} eggs`;
  const left = open();
  standIn().fail({ on: 'assistant', ...fault });
  await run(() => left.current.sendMessage({ text }));
  giveOwnIds();
  archiveAll();
  const question = left.current.unanswered!;
  expect(question.text).toBe(text);
  standIn().requests.length = 0;

  const chat = open();
  // The new chat has no conversation to look in, so the search goes through the list, and its
  // failure must leave the question as it was.
  standIn().fail({ on: 'ListConversations', status: 503 });
  await run(() => chat.current.resume(question));
  expect(chat.current).toMatchObject({ hasFailed: true, unanswered: question });
  // The failed search has not cleared what the other chat left, so the retry looks for the same
  // question again.
  await run(() => chat.current.retry());
  expect(chat.current).toMatchObject({ hasFailed: false, unanswered: undefined });
  expect(chat.current.throttledMessages).toHaveLength(2);
  expect(textOf(chat)).toContain('I have logged');
  expect(sent()).toHaveLength(times);
  expect(chat.current.getConversationId()).not.toBeNull();
});

describe('a question that was left in a chat with others', () => {
  // Asks one question that is answered, which creates the conversation, and then one that fails in
  // it. The returned question therefore carries a conversation id.
  const leave = async (text: string, fault: object) => {
    const chat = open();
    await run(() => chat.current.sendMessage({ text: 'How did I sleep?' }));
    standIn().fail({ on: 'assistant', ...fault });
    await run(() => chat.current.sendMessage({ text }));
    expect(chat.current.unanswered?.conversationId).toBe(chat.current.getConversationId());
    standIn().requests.length = 0;
    return chat.current.unanswered!;
  };

  test('is looked for there until it could be, and not asked again', async () => {
    const question = await leave('I ate seven eggs', { status: 502, afterWork: true });
    const chat = open();
    // The question names its conversation, so here the lookup reads that one.
    standIn().fail({ on: 'GetConversation', status: 503 });
    await run(() => chat.current.resume(question));
    expect(chat.current).toMatchObject({ hasFailed: true, unanswered: question });
    await run(() => chat.current.retry());
    expect(chat.current.hasFailed).toBe(false);
    expect(sent()).toHaveLength(0);
  });

  test('is found where the next chat has asked it, also when the app closes before the answer begins', async () => {
    const question = await leave('I ate eight eggs', { offline: true });
    const chat = open();
    // The work is done, but the answer comes late and as an error, so this chat does not learn the
    // id of its conversation.
    standIn().fail({ on: 'assistant', delayMs: 1000, status: 502, afterWork: true });
    let answered = Promise.resolve();
    await run(async () => void (answered = chat.current.resume(question)));
    await waitFor(() => expect(sent()).toHaveLength(1));
    // Taken while the answer is pending, this is what would be left if the app closed now. It must
    // no longer point to the old conversation, where the question did not arrive.
    const kept = chat.current.unanswered!;
    await run(() => answered);
    expect(chat.current.getConversationId()).toBeNull();
    expect((await findStoredAnswer(kept))?.messages).toHaveLength(2);
  });
});
