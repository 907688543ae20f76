/*
 * Checks how learn content is looked up and filled in, and how rich text nodes become HTML. The
 * lookups go through `getLearnContent` as screens would use it, while the table at the end calls
 * `articleHtml` directly with one node per row.
 */
import { withStandIn } from '@test/withStandIn';

import { articleHtml } from './articleHtml';
import { getLearnContent } from './learnContent';

const standIn = withStandIn({});
const asked = () => standIn().requests.map(({ name, variables }) => [name, variables]);

test('content is found by its whole slug and by the last part of it, and its author is asked for once', async () => {
  const whole = await getLearnContent('learn-contents/help/low-and-high-glucose-data');
  // Months count from 0 in `Date`, so 2 is March, and the date is midnight in local time.
  expect(whole?.content).toMatchObject({
    fullAuthor: { name: 'Ines Varga' },
    parsedDate: new Date(2025, 2, 4),
    bodyHtml: expect.stringContaining('<h2>When the line is high</h2><ul><li><p>A meal with many'),
  });
  expect((await getLearnContent('low-and-high-glucose-data'))?.uuid).toBe(whole?.uuid);
  expect(await getLearnContent('nothing-here')).toBeNull();
  // A full slug that leads nowhere rejects, while a last part that matches nothing gives null.
  await expect(getLearnContent('learn-contents/nothing-here')).rejects.toThrow('404');
  // Two lookups above filled the same article; the second took its author from the phone's store.
  const authors = asked().filter(([, variables]) => JSON.stringify(variables).includes('by_uuids'));
  expect(authors).toHaveLength(1);
});

test('an article opens also when its editor has cleared the picture and the text', async () => {
  // Without a `filename` no resized address is made, and spreading a null `body` hands
  // `articleHtml` an empty object.
  const content = { component: 'learn-article', title: 'Draft', image: { filename: null }, body: null };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ stories: [{ content }] }));
  expect(await getLearnContent('draft')).toMatchObject({ content: { title: 'Draft' } });
});

// Each row holds a name, a node and the HTML expected within the container that the check adds.
test.each([
  [
    'a link within bold text',
    {
      type: 'text',
      text: 'a < b',
      marks: [
        { type: 'link', attrs: { href: 'me@tidera.test', linktype: 'email', uuid: null } },
        { type: 'bold' },
      ],
    },
    '<a href="mailto:me@tidera.test" linktype="email"><b>a &lt; b</b></a>',
  ],
  ['an unknown block', { type: 'quote', content: [{ type: 'text', text: 'said' }] }, 'said'],
  [
    'a film',
    {
      type: 'blok',
      attrs: {
        body: [
          {
            component: 'global-reference',
            reference: { content: { component: 'learn-video', muxPlaybackId: 'a-b' } },
          },
        ],
      },
    },
    '<div></div>',
  ],
  [
    'an address that would break out of its attribute',
    { type: 'image', attrs: { src: '"><script>', alt: null } },
    '<img src="&quot;&gt;&lt;script&gt;" />',
  ],
])('%s becomes a page', (_, node, html) =>
  expect(articleHtml({ content: [node] })).toBe(`<body><div class="container">${html}</div></body>`),
);
