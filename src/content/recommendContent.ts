/*
 * Picks unread library pieces to suggest to a member. Past interactions are scored per bucket, a
 * few random unread slugs are drawn from each bucket, and the draws are ranked by their bucket's
 * score. The buckets are built once on load, and their order settles ties.
 */
import type { UserLibraryContentInteraction } from '@/data/library/UserLibraryContentInteraction';

import { howToImproveYourGlucose } from './howToImproveYourGlucose';
import { howToUseTheTideraApp } from './howToUseTheTideraApp';
import { metabolicHealthAndGlucoseBasics } from './metabolicHealthAndGlucoseBasics';
import { categories } from './posts';
import { recipes } from './recipes';
import { sensor101 } from './sensor101';

export interface Recommendation {
  slug: string;
  weight: number;
}

/**
 * Keys must equal the slug inside each value: weigh reads the values, while recommendContent looks
 * up by key.
 */
type Interactions = Readonly<{ [slug: string]: UserLibraryContentInteraction }>;

const MOST = 10;
const FROM_EACH = 2;

/**
 * A category with the same name as one of the fixed entries below the spread would be replaced by
 * it.
 */
const buckets = new Map<string, readonly string[]>(
  Object.entries({
    ...categories,
    Recipes: recipes,
    'How to improve your glucose': howToImproveYourGlucose,
    'How to use the Tidera app': howToUseTheTideraApp,
    'Sensor 101': sensor101,
    'Metabolic health and glucose basics': metabolicHealthAndGlucoseBasics,
  }).map(([name, records]) => [name, Object.keys(records)]),
);

/**
 * Ranges from -1 to 4. Viewed, bookmarked and rated 1 gives 2 + 1 + 1 = 4; viewed and rated 0
 * gives -1 + 1 = 0.
 */
const likingOf = ({ bookmarkedAt, rating, viewedAt }: UserLibraryContentInteraction) =>
  (rating === 1 ? 2 : 0) - (rating === 0 ? 1 : 0) + (bookmarkedAt ? 1 : 0) + (viewedAt ? 1 : 0);

/** How much the member likes each part of the library. A piece counts for the first part that holds it. */
function weigh(interactions: Interactions): Map<string, number> {
  const weights = new Map<string, number>();
  for (const interaction of Object.values(interactions)) {
    // Slugs found in no bucket are skipped, so interactions with removed pieces do no harm.
    const name = [...buckets].find(([, slugs]) => slugs.includes(interaction.slug))?.[0];
    if (name) weights.set(name, (weights.get(name) ?? 0) + likingOf(interaction));
  }
  return weights;
}

/**
 * Fisher-Yates shuffle on a copy, because callers' arrays are readonly. Lists of zero or one item
 * come back unchanged.
 */
function shuffle<Item>(items: readonly Item[]): Item[] {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    // The + 1 lets an item stay in place, which an even shuffle needs.
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other] as Item, shuffled[last] as Item];
  }
  return shuffled;
}

/** Draws what the member has not read yet, from the parts of the library that they like best. */
export function recommendContent(
  interactions: Interactions,
  last: readonly Recommendation[],
): Recommendation[] {
  const weights = weigh(interactions);
  // A bookmark or a rating of 1 without a view still leaves a piece open for drawing.
  const isDone = (slug: string) => {
    const interaction = interactions[slug];
    return !!interaction?.viewedAt || interaction?.rating === 0;
  };
  // Starts with the previous recommendations, so they don't repeat, and grows while drawing, so a
  // slug held by two buckets comes up once.
  const taken = new Set(last.map(({ slug }) => slug));
  const drawn: Recommendation[] = [];
  for (const [name, slugs] of buckets) {
    const free = slugs.filter((slug) => !isDone(slug) && !taken.has(slug));
    for (const slug of shuffle(free).slice(0, FROM_EACH)) {
      taken.add(slug);
      drawn.push({ slug, weight: weights.get(name) ?? 0 });
    }
  }
  // The sort is stable, so equal weights keep bucket order. Buckets without interactions weigh 0
  // and rank above disliked ones at -1. The result can be shorter than MOST, or empty once nothing
  // is free.
  return drawn.toSorted((one, other) => other.weight - one.weight).slice(0, MOST);
}
