/*
 * Pins how suggestions are filtered, ranked and dated, in local clock times. The helper
 * suggestedAt passes one moment as both target and now, so the table below covers today only.
 */
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';

import {
  getSuggestedMealLogTimestamp,
  getSuggestedMeals,
  isSuggestedMealDateEligible,
} from './getSuggestedMeals';

const at = (text: string) => new Date(text);
const meal = (title: string, time: string, food = 'Apple') =>
  buildFoodLogWithFoodItems({
    log: sampleEntry({ id: `${title} ${time}`, timestamp: at(time).getTime(), title }),
    items: [sampleFoodItem({ displayName: food })],
  });
const suggestedAt = (now: string, meals: ReturnType<typeof meal>[], logged: ReturnType<typeof meal>[] = []) =>
  getSuggestedMeals(meals, logged, at(now)).map(({ entry }) => entry.title);
/**
 * Two different days are the fewest that count as a habit, and both lie within the seven days
 * before the 6th.
 */
const twice = (title: string, time: string) => [
  meal(title, `2025-11-03T${time}`),
  meal(title, `2025-11-05T${time}`),
];

// Times count from 4 a.m.: 10:00 is minute 360, so the cut-off is 480, which admits 12:00 and
// excludes 12:01. At 22:30 the cut-off is 1230, exactly the minute of 00:30. The two Ice meals at
// 20:00 and 00:30 share one biological day and so fail the two-day rule. Eggs lead with three
// meals, as "eggs " has the same identity; Soup is 10 minutes away from noon and Oats 240.
test.each([
  ['what comes within two hours', '2025-11-06T10:00', twice('Soup', '12:00'), ['Soup']],
  ['nothing later', '2025-11-06T10:00', twice('Soup', '12:01'), []],
  ['nothing at night', '2025-11-06T03:59', twice('Soup', '04:00'), []],
  ['a late snack on a late evening', '2025-11-06T22:30', twice('Ice', '00:30'), ['Ice']],
  [
    'nothing that was eaten on one day only, which ends when the member sleeps',
    '2025-11-06T23:00',
    [meal('Ice', '2025-11-03T20:00'), meal('Ice', '2025-11-04T00:30')],
    [],
  ],
  [
    'what was eaten most often first, then what is usual at this hour',
    '2025-11-06T12:00',
    [
      ...twice('Oats', '08:00'),
      ...twice('Soup', '12:10'),
      ...twice('Eggs', '07:00'),
      meal('eggs ', '2025-11-04T07:00'),
    ],
    ['Eggs', 'Soup', 'Oats'],
  ],
])('suggests %s', (_, now, meals, titles) => {
  expect(suggestedAt(now, meals)).toEqual(titles);
});

test('does not suggest what the day has, and tells meals of one general name apart by their foods', () => {
  // "Lunch" is a generic title, so the foods decide the identity and these four meals form two
  // groups of two days each.
  const lunches = ['2025-11-03', '2025-11-05'].flatMap((day) => [
    meal('Lunch', `${day}T12:00`, 'Bread'),
    meal('Lunch', `${day}T12:00`, 'Soup'),
  ]);
  const logged = [meal('lunch', '2025-11-06T11:00', 'Soup')];
  const [left, ...others] = getSuggestedMeals(lunches, logged, at('2025-11-06T12:00'));
  expect(left?.items[0]?.displayName).toBe('Bread');
  expect(others).toEqual([]);
});

test('offers the last days since the member began, and logs there at the usual hour', () => {
  const now = at('2025-11-06T12:00');
  const isEligible = (day: string, startedAt?: string) =>
    isSuggestedMealDateEligible(at(`${day}T00:00`), now, startedAt);
  // Three days back is the limit, so the 2nd is too early, and tomorrow is never offered.
  expect(['2025-11-02', '2025-11-03', '2025-11-06', '2025-11-07'].map((day) => isEligible(day))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // Both dates are cut to the start of their day, so the day on which the member began counts in
  // full.
  expect(['2025-11-04', '2025-11-05'].map((day) => isEligible(day, '2025-11-05T15:00:00Z'))).toEqual([
    false,
    true,
  ]);
  const soup = meal('Soup', '2025-11-01T12:34');
  expect(getSuggestedMealLogTimestamp(soup, at('2025-11-04T00:00'), now)).toBe(
    at('2025-11-04T12:34').getTime(),
  );
  expect(getSuggestedMealLogTimestamp(soup, at('2025-11-06T00:00'), now)).toBe(now.getTime());
});
