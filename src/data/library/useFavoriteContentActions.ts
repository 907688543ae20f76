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
import { showAtOnce } from './showAtOnce';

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

const send = (contentId: string, isFavorite: boolean) =>
  inTurn('favorites', () =>
    unlessRefused(
      cacheClient.mutate({
        mutation: isFavorite ? AddFavoriteContent : RemoveFavoriteContent,
        variables: { input: { contentId } },
      }),
    ),
  );

/** Waits for a write, and reads what the backend keeps: that may be the new list also after a failure. */
async function readAfter(write: Promise<unknown>): Promise<void> {
  await write.catch((error: unknown) => sendErrorReport(error, CONTEXT));
  // In its turn, or it would bring back what was before the next write.
  await inTurn('favorites', () => cacheClient.query({ query, fetchPolicy: 'network-only' })).catch(
    () => undefined,
  );
}

const addFavorite = (contentId: string): void => void readAfter(send(contentId, true));
const removeFavorite = (contentId: string): void => void readAfter(send(contentId, false));

/** Changes the list at once, and back again when that fails. */
async function toggleFavorite(contentId: string, title: string, isFavorite: boolean): Promise<void> {
  if (!isFavorite) posthogCapture('Favorite Content', { title });
  await readAfter(
    showAtOnce(`favorite ${contentId}`, {
      before: isFavorite,
      after: !isFavorite,
      show: (value) => show(contentId, value),
      send: () => send(contentId, !isFavorite),
    }),
  );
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
