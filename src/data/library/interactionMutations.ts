import type { TypedDocumentNode } from '@apollo/client/core';

import { cacheClient } from '@/data/backend/cacheClient';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { inTurn } from '@/lib/inTurn';

import { RemoveUserLibraryContentInteractionsRecordBookmark } from './graphql/RemoveUserLibraryContentInteractionsRecordBookmark';
import { RemoveUserLibraryContentInteractionsRecordRating } from './graphql/RemoveUserLibraryContentInteractionsRecordRating';
import { UpsertUserLibraryContentInteractionsRecordBookmark } from './graphql/UpsertUserLibraryContentInteractionsRecordBookmark';
import { UpsertUserLibraryContentInteractionsRecordRating } from './graphql/UpsertUserLibraryContentInteractionsRecordRating';
import { UpsertUserLibraryContentInteractionsRecordViewed } from './graphql/UpsertUserLibraryContentInteractionsRecordViewed';
import { UserLibraryContentInteractions } from './graphql/UserLibraryContentInteractions';
import { showAtOnce } from './showAtOnce';
import type { UserLibraryContentInteraction } from './UserLibraryContentInteraction';

type Interaction = Omit<UserLibraryContentInteraction, '__typename' | 'slug'>;
type Change<Variables> = (variables: Variables) => Partial<Interaction>;

const query = UserLibraryContentInteractions;
const UNTOUCHED: Interaction = { viewedAt: null, rating: null, ratedAt: null, bookmarkedAt: null };

const findRecord = (slug: string) =>
  cacheClient.readQuery({ query })?.userLibraryContentInteractions.find((one) => one.slug === slug);

/** Changes the record of a slug in the cached list. One that says nothing is taken out. */
function changeRecord(slug: string, changes: Partial<Interaction>): void {
  const { viewedAt, rating, ratedAt, bookmarkedAt } = { ...UNTOUCHED, ...findRecord(slug), ...changes };
  const isUntouched = [viewedAt, rating, ratedAt, bookmarkedAt].every((value) => value === null);
  const __typename = 'UserLibraryContentInteraction';
  const record = { __typename, slug, viewedAt, rating, ratedAt, bookmarkedAt } as const;
  cacheClient.cache.updateQuery({ query }, (data) => {
    if (!data) return data;
    const others = data.userLibraryContentInteractions.filter((one) => one.slug !== slug);
    return { ...data, userLibraryContentInteractions: isUntouched ? others : [...others, record] };
  });
}

/** Writes and the reads after them take turns, or a read would bring back what was before the next write. */
const LIBRARY = 'library contents';
const readAgain = () =>
  inTurn(LIBRARY, () => cacheClient.query({ query, fetchPolicy: 'network-only' })).catch(() => undefined);

/** Whether the backend has the changes, whatever moment it has noted for them. */
async function isStored(slug: string, changes: Partial<Interaction>): Promise<boolean> {
  // Past the cache, which shows other changes that are still on their way.
  const stored = await graphqlRequestClient.request(query);
  const own = stored.userLibraryContentInteractions.find((one) => one.slug === slug) ?? UNTOUCHED;
  return (Object.keys(changes) as (keyof Interaction)[]).every((name) =>
    name === 'rating' ? own.rating === changes.rating : (own[name] === null) === (changes[name] === null),
  );
}

/** A write that shows at once. When it fails the list is as the backend has it, and the caller is told. */
const writeOf =
  <Data, Variables extends { slug: string }>(
    mutation: TypedDocumentNode<Data, Variables>,
    change: Change<Variables>,
    context: string,
  ) =>
  async ({ variables }: { variables: Variables }): Promise<void> => {
    const { slug } = variables;
    const changes = change(variables);
    const known = { ...UNTOUCHED, ...findRecord(slug) };
    // Only these: the member can keep the content while a rating is on its way.
    const names = Object.keys(changes) as (keyof Interaction)[];
    try {
      await showAtOnce<Partial<Interaction>>(`${slug} ${names.join()}`, {
        before: Object.fromEntries(names.map((name) => [name, known[name]])),
        after: changes,
        show: (values) => changeRecord(slug, values),
        send: () =>
          inTurn(LIBRARY, () =>
            writeOrFind(
              () => unlessRefused(cacheClient.mutate({ mutation, variables })),
              () => isStored(slug, changes),
            ),
          ),
      });
    } catch (error) {
      sendErrorReport(error, context);
      throw error;
    } finally {
      void readAgain(); // also after a failure: it may have been saved all the same
    }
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
