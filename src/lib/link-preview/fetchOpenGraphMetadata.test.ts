/*
 * Feeds small pieces of HTML to the reader, without a network, and checks title and picture.
 */
import { readOpenGraphMetadata } from './fetchOpenGraphMetadata';

/**
 * The deep path matters: "pictures/egg.png" must resolve against the origin and not against
 * /health/heart/.
 */
const URL = 'https://example.com/health/heart/article';

test.each([
  [`<meta property="og:title" content="Salt &amp; sugar">`, 'Salt & sugar', null],
  [`<META content="Sleep" property='og:title'>`, 'Sleep', null],
  [`<meta name="x" property="og:title" content="Not used"><title lang="en"> Walks </title>`, 'Walks', null],
  [`<meta property="og:title" content=""><title>Eggs</title>`, 'Eggs', null],
  [
    `<meta property="og:image" content="pictures/egg.png?a=1&b=2">`,
    null,
    'https://example.com/pictures/egg.png?a=1&b=2',
  ],
  [`<meta property="og:image" content='https://other.com/a.png'>`, null, 'https://other.com/a.png'],
])('%s', (page, title, imageUrl) => {
  expect(readOpenGraphMetadata(page, URL)).toEqual({ title, imageUrl });
});
