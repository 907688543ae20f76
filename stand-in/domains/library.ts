/*
 * Remembers which articles the member has viewed, rated or bookmarked, and which content is a
 * favourite. Interactions are stored by slug and favourites as a list of ids, both in the diary of
 * the member. The mutations build a new record or list from the present one and put it in place
 * inside world.change.
 */
import type { Asker } from '../backend';
import { howToVideos } from '../sample/howToVideos';
import type { Resolvers, UserLibraryContentInteraction } from '../types';

type Interactions = Record<string, UserLibraryContentInteraction>;

const DAY_MS = 86_400_000;
/**
 * Spread first into an entry, so that a field not set yet is null and not absent.
 */
const UNTOUCHED = { viewedAt: null, rating: null, ratedAt: null, bookmarkedAt: null };

/** Ann has read a little, and kept one article. */
function sampleInteractions({ member, world }: Asker): Interactions {
  if (!member.daysWithSensor) return {};
  // Counted from the beginning of the world, not from now, so the sample times stand still while
  // the clock runs.
  const daysAgo = (days: number) => String(world.written.begun - days * DAY_MS);
  return {
    'what-is-a-glucose-spike': { ...UNTOUCHED, slug: 'what-is-a-glucose-spike', viewedAt: daysAgo(40) },
    'activity-after-meal': {
      ...UNTOUCHED,
      slug: 'activity-after-meal',
      viewedAt: daysAgo(12),
      rating: 1,
      ratedAt: daysAgo(12),
      bookmarkedAt: daysAgo(12),
    },
  };
}

/**
 * The sample serves until the first change, which stores it together with the changed entry.
 */
const read = (asker: Asker): Interactions =>
  asker.world.diary(asker.member.id).library ?? sampleInteractions(asker);

function change(asker: Asker, slug: string, changed: Partial<UserLibraryContentInteraction>) {
  const interactions = read(asker);
  // Later parts win: what was known covers the nulls, and the change covers both. A new view of a
  // rated article thus keeps its rating.
  const next = { ...UNTOUCHED, ...interactions[slug], ...changed, slug };
  asker.world.change(() => {
    asker.world.diary(asker.member.id).library = { ...interactions, [slug]: next };
  });
  return next;
}

const favoritesOf = ({ member, world }: Asker): string[] => world.diary(member.id).favoriteContent ?? [];

function keep(asker: Asker, contentId: string, isKept: boolean): boolean {
  // The id is taken out first in either case, so it can't be in the list twice. Keeping a again in
  // [a, b] gives [b, a], and removing an unknown id changes nothing.
  const others = favoritesOf(asker).filter((id) => id !== contentId);
  asker.world.change(() => {
    asker.world.diary(asker.member.id).favoriteContent = isKept ? [...others, contentId] : others;
  });
  return true;
}

export const library: Resolvers = {
  Query: {
    userLibraryContentInteractions: (_, _input, asker) => Object.values(read(asker)),
    favoriteContent: (_, _input, asker) => favoritesOf(asker),
    coreHowToVideos: (_, _input, { address }) => howToVideos(address),
  },
  Mutation: {
    addFavoriteContent: (_, { input }, asker) => keep(asker, input.contentId, true),
    removeFavoriteContent: (_, { input }, asker) => keep(asker, input.contentId, false),
    markContentSeen: () => true,
    upsertUserLibraryContentInteractionsRecordViewed: (_, { input }, asker) =>
      change(asker, input.slug, { viewedAt: String(asker.now()) }),
    upsertUserLibraryContentInteractionsRecordBookmark: (_, { input }, asker) =>
      change(asker, input.slug, { bookmarkedAt: String(asker.now()) }),
    upsertUserLibraryContentInteractionsRecordRating: (_, { input: { rating, slug } }, asker) =>
      change(asker, slug, { rating, ratedAt: String(asker.now()) }),
    removeUserLibraryContentInteractionsRecordBookmark: (_, { input }, asker) =>
      change(asker, input.slug, { bookmarkedAt: null }),
    // The rating and its time go together; the view and the bookmark stay.
    removeUserLibraryContentInteractionsRecordRating: (_, { input }, asker) =>
      change(asker, input.slug, { rating: null, ratedAt: null }),
  },
};
