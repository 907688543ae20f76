/*
 * Reads conversations from the backend through traced functions, for the query hooks and for
 * writes that check their outcome. The list comes without the message parts that the two single
 * reads ask for, and these two turn a missing answer into null.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { ConversationFilter } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import type { Conversation } from './Conversation';
import { GetConversation } from './graphql/GetConversation';
import { GetConversationByReference } from './graphql/GetConversationByReference';
import { ListConversations } from './graphql/ListConversations';

/**
 * The default filter stands in for undefined only; without arguments the call asks for
 * `ConversationFilter.All`.
 */
export const listConversationsQuery = tracer.wrap(
  'listConversationsQuery',
  async (
    filterByStatus: ConversationFilter = ConversationFilter.All,
    searchQuery?: string,
    initiatedByMember?: boolean,
  ): Promise<Conversation[]> => {
    const variables = { filterByStatus, searchQuery, initiatedByMember };
    return (await graphqlRequestClient.request(ListConversations, variables)).listConversations;
  },
);

/**
 * TanStack Query takes undefined from a query function as a failure, so `?? null` makes a missing
 * conversation a valid answer.
 */
export const getConversationQuery = tracer.wrap(
  'getConversationQuery',
  async (conversationId: string): Promise<Conversation | null> =>
    (await graphqlRequestClient.request(GetConversation, { conversationId })).getConversation ?? null,
);

/** Null as long as nobody has written about the object. */
export const getConversationByReferenceQuery = tracer.wrap(
  'getConversationByReferenceQuery',
  async (referenceType: string, referenceId: string): Promise<Conversation | null> => {
    const variables = { referenceType, referenceId };
    const answer = await graphqlRequestClient.request(GetConversationByReference, variables);
    // Polling for a conversation goes on only while the data is exactly null, so undefined must
    // not get out.
    return answer.getConversationByReference ?? null;
  },
);
