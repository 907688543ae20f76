/*
 * Checks the plain one-line previews and the wording of ages, with a fixed now for the latter.
 */
import { ageOf } from './ageOf';
import { previewOf } from './previewOf';

test.each([
  ['**Well done!** See [this page](https://a.b) and `more`', 'Well done! See this page and more'],
  ['# Title\n\n- one\n- two', 'Title - one - two'],
  ['```\ncode\n```', ''],
  ['Your week:\n\n| Day | Average |\n|---|---|\n| Friday | 93 |\n\nWell done.', 'Your week: Well done.'],
  ['_kept_ as it is', '_kept_ as it is'],
])('%j previews as %j', (body, preview) => expect(previewOf(body)).toBe(preview));

test.each([
  [-5000, 'Just now'],
  [60_000, '1m ago'],
  [23 * 3_600_000, '23h ago'],
  [7 * 86_400_000, 'May 13'],
])('after %i ms it says %j', (age, text) => {
  // This is 16:00 UTC, so seven days earlier is still May 13 in zones up to just short of UTC+8.
  // The date is formatted in the zone of the machine.
  const now = Date.parse('2026-05-20T12:00:00-04:00');
  expect(ageOf(now - age, now)).toBe(text);
});
