/*
 * Pins down the title case of outside names and the reading of typed numbers, odd input included.
 */
import { capitalizeWords, parseLocalizedNumber } from './stringUtils';

test.each([
  ['the salt of the earth', 'The Salt of the Earth'],
  ['a cup of tea', 'A Cup of Tea'],
  ["McDonald's fries", "Mcdonald's Fries"],
  ["I CAN'T believe it’s not O'Brien's", "I Can't Believe It’s Not O'Brien's"],
  ['crème brûlée', 'Crème Brûlée'],
])('writes %s as %s', (text, title) => expect(capitalizeWords(text)).toBe(title));

// A comma is read as the decimal point, so "1,000" gives 1. Text without a leading number gives
// the fallback, here null.
test.each([
  ['1,5', 1.5],
  ['2.25 cups', 2.25],
  ['1,000', 1],
  ['0', 0],
  [' ', null],
  ['abc', null],
])('reads "%s" as %s', (text, number) => expect(parseLocalizedNumber(text, null)).toBe(number));
