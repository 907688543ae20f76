/*
 * Loads the connected assistants through react-query, under one cache key. The fetch function
 * reshapes the GraphQL answer, and the hook adds defaults and memoizes the result, so a caller
 * gets the same object until one of its fields changes.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { useSession } from '@/data/session/useSession';

import { AiAssistantConnections } from './graphql/AiAssistantConnections';

export const AI_ASSISTANT_CONNECTIONS_QUERY_KEY = ['aiAssistants', 'connections'];

/** An outside assistant that may see and change the member's data. */
export type AiAssistantConnection = ResultOf<typeof AiAssistantConnections>['aiAssistantConnections'][number];

/**
 * One shared array. A new [] on each render without data would change the dependencies of the
 * useMemo below every time.
 */
const NONE: AiAssistantConnection[] = [];

export async function fetchAiAssistantConnections() {
  const answer = await graphqlRequestClient.request(AiAssistantConnections);
  return { serverUrl: answer.aiAssistantServerUrl, connections: answer.aiAssistantConnections };
}

/** The outside assistants that are connected, and the link with which others can be. */
export function useAiAssistantConnections() {
  const { data, isLoading, isError, refetch, isRefetching } = useQuery({
    queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY,
    queryFn: fetchAiAssistantConnections,
    enabled: useSession((session) => session.loggedIn),
  });
  const connections = data?.connections ?? NONE;
  // Turns null into undefined, so that callers meet a single form of a missing link.
  const serverUrl = data?.serverUrl ?? undefined;
  return useMemo(
    () => ({ connections, serverUrl, isLoading, isError, refetch, isRefetching }),
    [connections, serverUrl, isLoading, isError, refetch, isRefetching],
  );
}
