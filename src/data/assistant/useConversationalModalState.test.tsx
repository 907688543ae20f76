import { act, renderHook } from '@testing-library/react-native';

import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useAssistantStore } from './useAssistantStore';
import { useConversationalModalState } from './useConversationalModalState';

const standIn = withStandIn({ now: () => Date.parse('2026-05-20T20:00:00-04:00') });
const sent = () =>
  standIn().requests.flatMap(({ name, variables }) => (name === 'assistant' ? [Object(variables)] : []));

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));

const open = () => renderHook(() => useConversationalModalState({ persistMessages: true })).result;
/** The screen follows a reply with a short delay. */
const REFRESH_MS = 200;
const run = (work: () => Promise<unknown>) =>
  act(async () => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, REFRESH_MS));
  });
const textOf = ({ current }: ReturnType<typeof open>) =>
  (current.throttledMessages.at(-1)?.parts ?? [])
    .flatMap((part) => (part.type === 'text' ? [part.text] : []))
    .join('');

test('a broken answer keeps the question and what could be read, until a whole one takes its place', async () => {
  const chat = open();
  standIn().fail({ on: 'assistant', cutAfter: 8 });
  await run(() => chat.current.sendMessage({ text: 'How was my glucose today?' }));
  expect(chat.current.hasFailed).toBe(true);
  expect(chat.current.throttledMessages.map(({ role }) => role)).toEqual(['user', 'assistant']);
  const part = textOf(chat);
  expect(part).toContain('Let me');

  standIn().fail({ on: 'assistant', status: 503 });
  await run(() => chat.current.retry());
  expect(textOf(chat)).toBe(part);
  expect(chat.current.hasFailed).toBe(true);

  await run(() => chat.current.retry());
  expect(chat.current.hasFailed).toBe(false);
  expect(textOf(chat)).toContain('mg/dL');
  expect(chat.current.throttledMessages).toHaveLength(2);
});

test('the first question creates a conversation, and the next one goes on with it from the screen on view', async () => {
  const chat = open();
  standIn().requests.length = 0;
  useAssistantStore.setState({ screenContext: { screen: 'today' } });
  await run(() => chat.current.sendMessage({ text: 'How did I sleep?' }));
  useAssistantStore.setState({ screenContext: { screen: 'my-data' } });
  await run(() => chat.current.sendMessage({ text: 'And this week?' }));
  const [first, second] = sent();
  expect(first).toMatchObject({ persistMessages: true, screenContext: { screen: 'today' } });
  expect(first.conversationId).toBeUndefined();
  expect(second).toMatchObject({
    conversationId: chat.current.getConversationId(),
    screenContext: { screen: 'my-data' },
  });
});
