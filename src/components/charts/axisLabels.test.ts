/*
 * Checks which labels survive on a time axis and where they end up. The first cases run the whole
 * path from scale to ticks to texts to placement, and the later ones hand ticks straight to
 * `placeAxisLabels`.
 */
import { scaleTime } from 'd3-scale';

import { formatAxisTime } from './formatAxisTime';
import { getTimeTicks } from './getTimeTicks';
import { placeAxisLabels } from './placeAxisLabels';

/**
 * The days are read as local midnights, as the strings carry no zone. The scale keeps 12 free on
 * both sides, while labels may use the full width.
 */
function labelsOf(first: string, last: string, width: number) {
  const ends = [first, last].map((day) => new Date(`${day}T00:00`));
  const scale = scaleTime()
    .domain(ends)
    .range([12, width - 12]);
  const ticks = getTimeTicks(scale, 5).map((day) => ({
    x: scale(day),
    text: formatAxisTime(day, 'no-time'),
  }));
  return placeAxisLabels(ticks, { left: 0, right: width, fontSize: 12 });
}

// At 240 every second label of the wide case remains, so "Nov" drops out. Days below 10 are padded
// with a space.
test.each([
  [
    'over the end of a month',
    '2025-10-25',
    '2025-11-07',
    400,
    'Oct 26 Tue 28 Thu 30 Nov Mon  3 Wed  5 Fri  7',
  ],
  ['with less room', '2025-10-25', '2025-11-07', 240, 'Oct 26 Thu 30 Mon  3 Fri  7'],
])('two weeks %s', (_, first, last, width, texts) => {
  expect(
    labelsOf(first, last, width)
      .map(({ text }) => text)
      .join(' '),
  ).toBe(texts);
});

// The right edge is 200, so a middle at 182 means that the text counts as 36 wide.
test('a label at the edge is moved in until it is whole', () => {
  const [label] = placeAxisLabels([{ x: 198, text: 'Wed 20' }], { left: 0, right: 200, fontSize: 10 });
  expect(label?.x).toBe(182);
});

// The ticks stand 56.3 apart, and none of the seven texts may be dropped.
test('every second day keeps its date under two weeks of bars on a usual phone', () => {
  const days = ['Sat 12', 'Mon 14', 'Wed 16', 'Fri 18', 'Dec 20', 'Tue 22', 'Thu 24'];
  const ticks = days.map((text, index) => ({ text, x: 51 + index * 56.3 }));
  const labels = placeAxisLabels(ticks, { left: 0, right: 412, fontSize: 14 });
  expect(labels.map(({ text }) => text)).toEqual(days);
});
