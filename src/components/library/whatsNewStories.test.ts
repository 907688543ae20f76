/*
 * Runs the reading and keeping of news stories against a folder held in memory and a faked fetch.
 * What the code writes lands in mockFiles, where its next read finds it. Nothing empties that
 * object, so later tests still see the stories of earlier ones.
 */
import { whatsNew } from '@/content/whatsNew';
import { readTextFiles, writeTextFile } from '@/platform/textFiles';

import { fetchStoryblokWhatsNewStories, getCachedWhatsNewArticles } from './whatsNewStories';

/**
 * Jest lifts the mock below above the imports, and its factory may use an outer variable only if
 * the name starts with "mock".
 */
const mockFiles: { [name: string]: string } = {};
jest.mock('@/platform/textFiles', () => ({
  readTextFiles: jest.fn(async () => mockFiles),
  writeTextFile: jest.fn(async (_folder: string, name: string, text: string) => {
    mockFiles[name] = text;
  }),
}));

const story = (slug: string) => ({ slug, name: `About ${slug}`, content: {} });
const answer = jest.spyOn(globalThis, 'fetch');
const sendStories = (...slugs: string[]) =>
  answer.mockImplementation(async () => Response.json({ stories: slugs.map(story) }));
function getExcluded(): string[] {
  const address = answer.mock.lastCall?.[0];
  if (typeof address !== 'string') return [];
  return new URL(address).searchParams.get('excluding_slugs')?.split(',') ?? [];
}

test('a story is read once, and is there without a network', async () => {
  sendStories('new-maps', '../../outside');
  // The story came with empty content, so the date is a filled-in default. The slug with dots and
  // slashes fails the slug pattern and never becomes a file.
  expect(await fetchStoryblokWhatsNewStories()).toHaveProperty(['new-maps', 'content', 'date'], '');
  expect(getExcluded()).toHaveLength(Object.keys(whatsNew).length);
  expect(jest.mocked(writeTextFile).mock.calls.map(([, name]) => name)).toEqual(['new-maps.json']);

  sendStories();
  await fetchStoryblokWhatsNewStories();
  expect(getExcluded()).toContain('app-content-library/whats-new/new-maps');
  expect(await getCachedWhatsNewArticles()).toMatchObject({ 'new-maps': story('new-maps') });
});

test('a story that its editor left unfinished can be announced, listed and opened all the same', async () => {
  const cleared = { body: null, image: null, prominence: null, video: null };
  Object.assign(mockFiles, {
    'draft.json': JSON.stringify(story('draft')),
    'cleared.json': JSON.stringify({ ...story('cleared'), content: cleared }),
  });
  // A null would win over its default when the content is spread, so nulls must be gone once the
  // text is parsed.
  const content = { body: { content: [] }, date: '', image: { filename: '' }, prominence: '', video: [] };
  expect(await getCachedWhatsNewArticles()).toMatchObject({ draft: { content }, cleared: { content } });
});

test('a broken file hides no other story, and its own is read again', async () => {
  // The cut-off JSON fails inside the loop, which costs one file; the rejected read further down
  // costs the whole folder and leaves the built-in stories.
  Object.assign(mockFiles, { 'broken.json': '{"name', 'whole.json': JSON.stringify(story('whole')) });
  expect(Object.keys(await getCachedWhatsNewArticles())).toEqual(
    expect.arrayContaining([...Object.keys(whatsNew), 'whole']),
  );
  sendStories('broken');
  expect(await fetchStoryblokWhatsNewStories()).toMatchObject({ broken: story('broken') });
  jest.mocked(readTextFiles).mockRejectedValueOnce(new Error('no room'));
  expect(await getCachedWhatsNewArticles()).toEqual(whatsNew);
});
