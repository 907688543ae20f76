/*
 * Checks the content collections against each other: slugs must be unique across them, and links
 * inside stories must resolve to existing content.
 */
import type { RichTextNode } from '@/data/library/records/RichTextDocument';

import { getFromAllMaps } from './getFromAllMaps';
import { prebuiltLibraryContentsMap, storyMap } from './libraryCollections';
import { posts } from './posts';
import { whatsNew } from './whatsNew';

/**
 * Walks the node tree depth first, taking hrefs from marks; a node without content falls back to
 * an empty list, which ends the recursion.
 */
const linksIn = (nodes: readonly RichTextNode[] = []): string[] =>
  nodes.flatMap(({ content, marks = [] }) => [
    ...marks.flatMap(({ attrs }) => attrs?.href ?? []),
    ...linksIn(content),
  ]);

test('no two collections have content of the same slug', () => {
  const slugs = [...prebuiltLibraryContentsMap.map(({ map }) => map), whatsNew].flatMap(Object.keys);
  // Keeps later repeats only: a, b, a yields a, so a failure names the clashing slug.
  expect(slugs.filter((slug, index) => slugs.indexOf(slug) !== index)).toEqual([]);
});

test('every link within the library leads to content that is there', () => {
  const links = Object.values(storyMap).flatMap(({ content }) => linksIn(content.body.content));
  const inLibrary = links.filter((href) => href.includes('/app-content-library/'));
  const toPosts = links.filter((href) => href.includes('/blog/'));
  // If either list is empty the product of && is 0, so the loops below cannot pass by checking
  // nothing.
  expect(inLibrary.length && toPosts.length).toBeGreaterThan(0);
  for (const href of inLibrary)
    expect(getFromAllMaps(href.split('/').at(-1) ?? '')).toMatchObject({ full_slug: href.slice(1) });
  for (const href of toPosts) expect(posts).toHaveProperty(href.split('/').at(-1) ?? '');
});
