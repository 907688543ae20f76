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

test('a message comes back into the field only when it has not arrived', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { id } = (await listConversationsQuery()).find((conversation) => !isWithAssistant(conversation))!;
  render(
    <QueryClientProvider client={queryClient}>
      <CoachThreadView conversationId={id} />
    </QueryClientProvider>,
  );
  await waitFor(() => expect(screen.queryByText(/^No messages yet/)).toBeNull()); // else none counts as new
  const field = () => screen.getByLabelText('Message');
  const send = (text: string) => {
    fireEvent.changeText(field(), text);
    fireEvent.press(screen.getByLabelText('Send'));
  };

  standIn().fail({ on: 'SendMessage', status: 502, afterWork: true });
  send('Is fruit fine at night?');
  await waitFor(() => expect(field().props.editable).toBe(false));
  await waitFor(() => expect(field().props).toMatchObject({ editable: true, value: '' }));

  standIn().fail({ on: 'SendMessage', code: 'FORBIDDEN' });
  send('And before a run?');
  await waitFor(() => expect(field().props).toMatchObject({ editable: true, value: 'And before a run?' }));
  const bodies = (await getConversationQuery(id))?.messages.map(({ body }) => body);
  expect(bodies?.filter((body) => body === 'Is fruit fine at night?')).toHaveLength(1);
  expect(bodies).not.toContain('And before a run?');
});
