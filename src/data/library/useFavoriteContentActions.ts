import { useQuery } from '@apollo/client';
import { useEffect } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { useSession } from '@/data/session/useSession';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { inTurn } from '@/lib/inTurn';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { AddFavoriteContent } from './graphql/AddFavoriteContent';
import { GetFavoriteContent } from './graphql/GetFavoriteContent';
import { RemoveFavoriteContent } from './graphql/RemoveFavoriteContent';

const CONTEXT = 'useFavoriteContentActions';
const query = GetFavoriteContent;
const NONE: readonly string[] = [];

/** Changes the list that screens show. While none has been read there is nothing to change. */
function show(contentId: string, isFavorite: boolean): void {
  cacheClient.cache.updateQuery({ query }, (data) => {
    if (!data) return data;
    const others = data.favoriteContent.filter((id) => id !== contentId);
    return { favoriteContent: isFavorite ? [...others, contentId] : others };
  });
}

/** Tells the backend, and reads what it keeps: that may be the new list also after a failure. */
async function write(contentId: string, isFavorite: boolean, onFailure?: () => void): Promise<void> {
  const mutation = isFavorite ? AddFavoriteContent : RemoveFavoriteContent;
  try {
    const variables = { input: { contentId } };
    await inTurn('favorites', () => unlessRefused(cacheClient.mutate({ mutation, variables })));
  } catch (error) {
    sendErrorReport(error, CONTEXT);
    onFailure?.();
  }
  // In its turn, or it would bring back what was before the next write.
  await inTurn('favorites', () => cacheClient.query({ query, fetchPolicy: 'network-only' })).catch(
    () => undefined,
  );
}

const addFavorite = (contentId: string): void => void write(contentId, true);
const removeFavorite = (contentId: string): void => void write(contentId, false);

/** Changes the list at once, and back again when that fails. */
async function toggleFavorite(contentId: string, title: string, isFavorite: boolean): Promise<void> {
  show(contentId, !isFavorite);
  if (!isFavorite) posthogCapture('Favorite Content', { title });
  await write(contentId, !isFavorite, () => show(contentId, isFavorite));
}

/** The recipes and articles that the member keeps, by their uuids. */
export function useFavoriteContentActions() {
  const isSignedIn = useSession((session) => session.loggedIn);
  const { data, error, loading } = useQuery(query, { skip: !isSignedIn });
  useEffect(() => {
    if (error) sendErrorReport(error, CONTEXT);
  }, [error]);
  const favorites = (isSignedIn && data?.favoriteContent) || NONE;
  return { favorites, loading, addFavorite, removeFavorite, toggleFavorite };
}
