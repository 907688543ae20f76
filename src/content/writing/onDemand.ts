import type { ContentCollectionIndex } from '@/data/library/records/StoryblokStory';

/** A collection whose records are made when they are first read: the app starts without any of them. */
export function onDemand<Source extends { slug: string }, Record>(
  sources: readonly Source[],
  toRecord: (source: Source, index: number) => Record,
): ContentCollectionIndex<Record> {
  const collection: { [slug: string]: Record } = {};
  sources.forEach((source, index) => {
    let record: Record | undefined;
    const get = () => (record ??= toRecord(source, index));
    Object.defineProperty(collection, source.slug, { enumerable: true, configurable: true, get });
  });
  return collection;
}

/** Joins collections without reading their records. The later one counts. */
export const joined = <Record>(
  ...collections: readonly ContentCollectionIndex<Record>[]
): ContentCollectionIndex<Record> => {
  const all: { [slug: string]: Record } = {};
  for (const collection of collections)
    Object.defineProperties(all, Object.getOwnPropertyDescriptors(collection));
  return all;
};
