import type { UserLibraryContentInteractionsQuery } from '@/data/gql/graphql';

/** What a member has done with a piece of content. Times are epoch milliseconds, written as text. */
export type UserLibraryContentInteraction =
  UserLibraryContentInteractionsQuery['userLibraryContentInteractions'][number];
