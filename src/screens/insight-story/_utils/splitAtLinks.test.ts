/*
 * Checks with a table of cases how text is cut: no link, links amid text, a link alone, and
 * brackets that form no link.
 */
import { splitAtLinks } from './splitAtLinks';

test.each([
  ['No link', [{ text: 'No link' }]],
  [
    'See [this one](/a) or [that](https://b.test/x?y=1).',
    [
      { text: 'See ' },
      { text: 'this one', url: '/a' },
      { text: ' or ' },
      { text: 'that', url: 'https://b.test/x?y=1' },
      { text: '.' },
    ],
  ],
  ['[all](/a)', [{ text: 'all', url: '/a' }]],
  ['A [note] and (more)', [{ text: 'A [note] and (more)' }]],
])('%s', (text, segments) => {
  expect(splitAtLinks(text)).toEqual(segments);
});
