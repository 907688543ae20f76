import type { TypedDocumentNode } from '@apollo/client/core';

import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { RemoveUserLibraryContentInteractionsRecordBookmark } from './graphql/RemoveUserLibraryContentInteractionsRecordBookmark';
import { RemoveUserLibraryContentInteractionsRecordRating } from './graphql/RemoveUserLibraryContentInteractionsRecordRating';
import { UpsertUserLibraryContentInteractionsRecordBookmark } from './graphql/UpsertUserLibraryContentInteractionsRecordBookmark';
import { UpsertUserLibraryContentInteractionsRecordRating } from './graphql/UpsertUserLibraryContentInteractionsRecordRating';
import { UpsertUserLibraryContentInteractionsRecordViewed } from './graphql/UpsertUserLibraryContentInteractionsRecordViewed';
import { UserLibraryContentInteractions } from './graphql/UserLibraryContentInteractions';
import type { UserLibraryContentInteraction } from './UserLibraryContentInteraction';

type Change<Variables> = (
  variables: Variables,
) => Partial<Omit<UserLibraryContentInteraction, '__typename' | 'slug'>>;

const query = UserLibraryContentInteractions;
const UNTOUCHED = { viewedAt: null, rating: null, ratedAt: null, bookmarkedAt: null };

/** Writes the record of a slug into the cached list, or takes it out. Gives the one that was there. */
function replaceRecord(slug: string, record: UserLibraryContentInteraction | undefined) {
  let last: UserLibraryContentInteraction | undefined;
  cacheClient.cache.updateQuery({ query }, (data) => {
    if (!data) return data;
    const others = data.userLibraryContentInteractions.filter((one) => one.slug !== slug);
    last = data.userLibraryContentInteractions.find((one) => one.slug === slug);
    return { ...data, userLibraryContentInteractions: record ? [...others, record] : others };
  });
  return last;
}

/** A write that shows at once. When it fails the list is as before, and the caller is told. */
const writeOf =
  <Data, Variables extends { slug: string }>(
    mutation: TypedDocumentNode<Data, Variables>,
    change: Change<Variables>,
    context: string,
  ) =>
  async ({ variables }: { variables: Variables }): Promise<void> => {
    const { slug } = variables;
    const known = cacheClient.readQuery({ query })?.userLibraryContentInteractions ?? [];
    const current = known.find((one) => one.slug === slug);
    const changed = {
      __typename: 'UserLibraryContentInteraction' as const,
      ...UNTOUCHED,
      ...current,
      ...change(variables),
      slug,
    };
    replaceRecord(slug, changed);
    try {
      await unlessRefused(cacheClient.mutate({ mutation, variables }));
    } catch (error) {
      replaceRecord(slug, current);
      sendErrorReport(error, context);
      throw error;
    }
    await cacheClient.query({ query, fetchPolicy: 'network-only' }).catch(() => undefined);
  };

const now = () => String(Date.now());

/** What a member does with a piece of content: reads, rates and keeps it. */
export const interactionMutations = {
  upsertUserLibraryContentInteractionsRecordViewed: writeOf(
    UpsertUserLibraryContentInteractionsRecordViewed,
    () => ({ viewedAt: now() }),
    'useUpsertUserLibraryContentInteractionsRecordViewed',
  ),
  upsertUserLibraryContentInteractionsRecordBookmark: writeOf(
    UpsertUserLibraryContentInteractionsRecordBookmark,
    () => ({ bookmarkedAt: now() }),
    'useUpsertUserLibraryContentInteractionsRecordBookmark',
  ),
  /** 1 for thumbs up, 0 for thumbs down. */
  upsertUserLibraryContentInteractionsRecordRating: writeOf(
    UpsertUserLibraryContentInteractionsRecordRating,
    ({ rating }) => ({ rating, ratedAt: now() }),
    'useUpsertUserLibraryContentInteractionsRecordRating',
  ),
  removeUserLibraryContentInteractionsRecordBookmark: writeOf(
    RemoveUserLibraryContentInteractionsRecordBookmark,
    () => ({ bookmarkedAt: null }),
    'useRemoveUserLibraryContentInteractionsRecordBookmark',
  ),
  removeUserLibraryContentInteractionsRecordRating: writeOf(
    RemoveUserLibraryContentInteractionsRecordRating,
    () => ({ rating: null, ratedAt: null }),
    'useRemoveUserLibraryContentInteractionsRecordRating',
  ),
};
