/*
 * Sends the messaging writes to the backend, one traced function per GraphQL mutation. Each awaits
 * the shared client and takes the wanted field out of the answer. A failed request rejects, so the
 * hooks that call these functions can log it and refresh their queries.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { MarkAllConversationsRead } from './graphql/MarkAllConversationsRead';
import { MarkConversationRead } from './graphql/MarkConversationRead';
import { SendMessage } from './graphql/SendMessage';
import { SetConversationArchived } from './graphql/SetConversationArchived';

/**
 * Resolves to the message alone, not to its conversation, so a caller that shows the thread has to
 * load that anew.
 */
export const sendMessageMutation = tracer.wrap(
  'sendMessageMutation',
  async (conversationId: string, body: string) =>
    (await graphqlRequestClient.request(SendMessage, { conversationId, body })).sendMessage,
);

export const markConversationReadMutation = tracer.wrap(
  'markConversationReadMutation',
  async (conversationId: string) =>
    (await graphqlRequestClient.request(MarkConversationRead, { conversationId })).markConversationRead,
);

/** Gives how many conversations were unread. */
export const markAllConversationsReadMutation = tracer.wrap(
  'markAllConversationsReadMutation',
  async () =>
    (await graphqlRequestClient.request(MarkAllConversationsRead)).markAllConversationsRead?.updatedCount,
);

/**
 * `archived` is the state wanted, not a toggle, so a repeated call asks for the same state again.
 */
export const setConversationArchivedMutation = tracer.wrap(
  'setConversationArchivedMutation',
  async (conversationId: string, archived: boolean) =>
    (await graphqlRequestClient.request(SetConversationArchived, { conversationId, archived }))
      .setConversationArchived,
);
