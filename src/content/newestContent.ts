/*
 * Merges posts and stories into one date-ordered list and serves it in zero-based pages: page 2 of
 * size 10 takes indexes 20 to 29, and a page past the end is empty.
 */
import { storyMap } from './libraryCollections';
import { posts } from './posts';

interface NewestContentEntry {
  slug: string;
  __type: 'post' | 'story';
  date: Date;
}

let sorted: readonly NewestContentEntry[] | undefined;

function getSorted(): readonly NewestContentEntry[] {
  // Built on the first call and then reused, so content dates are parsed and sorted once per
  // module load.
  sorted ??= [
    ...Object.values(posts).map(({ published_at, slug, updated_at }) => ({
      slug,
      __type: 'post' as const,
      date: new Date(updated_at || published_at),
    })),
    ...Object.values(storyMap).map(({ created_at, published_at, slug }) => ({
      slug,
      __type: 'story' as const,
      date: new Date(published_at || created_at),
    })),
  ].toSorted((one, other) => other.date.getTime() - one.date.getTime());
  return sorted;
}

/** A page of posts and stories, the newest first. */
export const getNewestContent = (page: number, pageSize = 10): readonly NewestContentEntry[] =>
  getSorted().slice(page * pageSize, (page + 1) * pageSize);

export const getTotalContentCount = (): number => getSorted().length;
