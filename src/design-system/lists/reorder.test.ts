/*
 * Holds slotOf, which places rows during a drag, and moveRow, which reorders them after it, to the
 * same expected order.
 */
import { moveRow, slotOf } from './reorder';

test.each([
  [0, 1, 'bac'],
  [2, 0, 'cab'],
  [0, 2, 'bca'],
  [1, 1, 'abc'],
])('row %s over slot %s: the rows lie as they will after the drop', (from, to, order) => {
  const rows = ['a', 'b', 'c'];
  const drawn: string[] = [];
  rows.forEach((row, index) => (drawn[slotOf(index, from, to)] = row));
  expect(drawn.join('')).toBe(order);
  expect(moveRow(rows, from, to).join('')).toBe(order);
});
