/*
 * Checks the shift for a toast that spans 500 to 550 in a window free from 60 to 550.
 */
import { findFreePlace } from './findFreePlace';

const toast = { x: 12, y: 500, width: 336, height: 50 };
const row = (y: number, height = 44) => ({ x: 20, y, width: 320, height });
const screen = { top: 60, bottom: 550 };

// A button at 510 gives 510 - 8 - 50 - 500 = -48. Among chips, -48 costs 48 plus 100 for each of
// two covered, 248 in all, less than the 268 of a clear place.
test.each([
  ['nothing stands there', [row(200)], 0],
  ['a button stands there', [row(510)], -48],
  ['a field stands above the button', [row(510), row(430)], -128],
  ['what stands beside it is no matter', [{ ...row(510), x: 350 }], 0],
  ['a chip stands there', [{ ...row(510), isMinor: true }], -48],
  [
    'only chips as far as it can see',
    [row(510), ...[290, 334, 378, 422, 466].map((y) => ({ ...row(y), isMinor: true }))],
    -48,
  ],
  ['all is full: it covers least', [row(60, 300), row(364, 90), row(500, 20), row(524, 20)], -34],
])('%s', (_, others, way) => expect(findFreePlace(toast, others, screen)).toBe(way));

// Down is 50 + 44 + 8 - 60 = 42; up would end at -8, above the limit of 60.
test('a toast at the top gives way downwards', () =>
  expect(findFreePlace({ ...toast, y: 60 }, [row(50)], screen)).toBe(42));
