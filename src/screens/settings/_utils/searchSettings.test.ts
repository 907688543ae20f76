/*
 * Checks which ids searchSettings returns, and in which order.
 */
import { searchSettings } from './searchSettings';

const ITEMS = [
  { id: 'about', label: 'About', section: 'Account & Profile', keywords: ['version'] },
  { id: 'sign-out', label: 'Sign Out', section: 'Account & Profile', keywords: ['logout'] },
  { id: 'theme', label: 'Dark Theme', section: 'App Experience', keywords: ['night', 'light mode'] },
];

// 'account sign' needs the section for one word and the label for the other. 'sensor sign' finds
// nothing, as no item here holds 'sensor'.
test.each([
  ['sign', ['sign-out']],
  ['account sign', ['sign-out']],
  ['ACCOUNT', ['about', 'sign-out']],
  [' Light  theme ', ['theme']],
  ['light mode', ['theme']],
  ['sensor sign', []],
  ['   ', []],
])('"%s" finds %j', (query, ids) => {
  expect(searchSettings(query, ITEMS).map(({ id }) => id)).toEqual(ids);
});
