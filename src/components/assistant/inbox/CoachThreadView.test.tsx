import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { isWithAssistant } from '@/data/messaging/Conversation';
import { getConversationQuery, listConversationsQuery } from '@/data/messaging/conversationQueries';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { CoachThreadView } from './CoachThreadView';

// Its Markdown comes as a module that only the app's bundler reads.
jest.mock('./CoachMessage', () => ({ CoachMessage: () => null }));

const standIn = withStandIn();

test('a message stays with its conversation until it has arrived, wherever the member goes', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { id } = (await listConversationsQuery()).find((conversation) => !isWithAssistant(conversation))!;
  // Serves the first mount and the later one; both use the same queryClient, so what it holds
  // outlives the unmount.
  const open = async () => {
    render(
      <QueryClientProvider client={queryClient}>
        <CoachThreadView conversationId={id} />
      </QueryClientProvider>,
    );
    await waitFor(() => expect(screen.queryByText(/^No messages yet/)).toBeNull()); // else none counts as new
  };
  // Looks the field up at every call, since props kept from an earlier render would be out of
  // date.
  const field = () => screen.getByLabelText('Message').props;
  const isFree = () => waitFor(() => expect(field().editable).toBe(true), { timeout: 3000 });
  const send = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Message'), text);
    fireEvent.press(screen.getByLabelText('Send'));
  };
  const countOf = async (text: string) =>
    (await getConversationQuery(id))?.messages.filter(({ body }) => body === text).length;
  await open();

  // With afterWork the message is stored although the answer is a 502, so the field must end empty
  // and the message must be there once.
  standIn().fail({ on: 'SendMessage', status: 502, afterWork: true, delayMs: 200 });
  send('Is fruit fine at night?');
  // The lock is awaited first, because isFree could otherwise pass before the sending has begun.
  await waitFor(() => expect(field().editable).toBe(false));
  await isFree();
  expect(field().value).toBe('');
  expect(await countOf('Is fruit fine at night?')).toBe(1);

  // The delay leaves time to close and reopen the thread while the message is still on its way.
  // The new mount must find the field locked and then get the text back.
  standIn().fail({ on: 'SendMessage', code: 'FORBIDDEN', delayMs: 300 });
  send('And before a run?');
  await waitFor(() => expect(field().editable).toBe(false));
  screen.unmount();
  await open();
  expect(field().editable).toBe(false);
  await isFree();
  expect(field().value).toBe('And before a run?');

  // The message arrives, and the line is cut before anybody could tell.
  standIn().fail({ on: 'SendMessage', offline: true, afterWork: true, delayMs: 200 });
  standIn().fail({ on: 'GetConversation', offline: true, times: 9 });
  send('And before a swim?');
  await waitFor(() => expect(field().editable).toBe(false));
  await isFree();
  expect(field().value).toBe('And before a swim?');
  standIn().heal();
  // Sends a text that is already stored; the count of 1 below demands that no second copy comes of
  // it.
  fireEvent.press(screen.getByLabelText('Send'));
  await waitFor(() => expect(field().value).toBe(''));
  await isFree();
  expect(field().value).toBe('');
  expect(await countOf('And before a swim?')).toBe(1);
});
