/*
 * Checks that any stored order, whether absent, incomplete, outdated or with duplicates, gives a
 * list with each section exactly once.
 */
import { mergeSectionOrder } from './daySections';

test.each([
  ['nothing', null, 'stability nutrition energy habits metrics'],
  ['an empty list', [], 'stability nutrition energy habits metrics'],
  [
    'an order that lacks a section',
    ['energy', 'metrics', 'nutrition', 'stability'],
    'habits energy metrics nutrition stability',
  ],
  [
    'a section that is gone, and one twice',
    ['steps', 'metrics', 'metrics', 'habits', 'energy', 'nutrition', 'stability'],
    'metrics habits energy nutrition stability',
  ],
])('with %s stored, every section has one place', (_, stored, order) => {
  // Joined to one string, so that a failure shows both orders on a line.
  expect(mergeSectionOrder(stored).join(' ')).toBe(order);
});
