/*
 * Sends stored texts through writing, reading and hiding. New answers match the meal by its title,
 * the older forms by its log id.
 */
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { sampleEntry } from '@test/sampleEntry';

import {
  getSuggestionResolutions,
  resolveSuggestion,
  shouldHideSuggestedMeal,
} from './suggestionResolutions';

const soup = buildFoodLogWithFoodItems({ log: sampleEntry({ id: 'soup', title: 'Soup' }), items: [] });
const isHidden = (stored: string, date: string) =>
  shouldHideSuggestedMeal(getSuggestionResolutions(stored, date), soup);

test('hides a meal on the day of its answer, and remembers the four latest days', () => {
  const days = ['2025-11-03', '2025-11-01', '2025-11-02', '2025-11-05', '2025-11-04'];
  // The text 'null' parses to no record and so starts empty. The days come out of order, yet the
  // cut goes by date, so only the earliest, 2025-11-01, is dropped.
  const stored = days.reduce((text, day) => resolveSuggestion(text, day, 'dismissed', soup, 1), 'null');
  expect(days.map((day) => isHidden(stored, day))).toEqual([true, false, true, true, true]);
  // A second answer for the same meal and day replaces the first.
  expect(
    getSuggestionResolutions(resolveSuggestion(stored, '2025-11-05', 'accepted', soup, 2), '2025-11-05'),
  ).toEqual([
    { action: 'accepted', mealIdentity: '["title","soup"]', legacySourceLogId: null, resolvedAt: 2 },
  ]);
});

// An unknown action such as 'eaten' is dropped, and so is a day whose value is no array.
test.each([
  [{ date: '2025-11-03', logIds: ['soup'] }, true],
  [{ date: '2025-11-03', action: 'dismissed', sourceLogId: 'soup' }, true],
  [{ date: '2025-11-03', resolutions: [{ action: 'accepted', legacySourceLogId: 'soup' }] }, true],
  [{ date: '2025-11-03', resolutions: [{ action: 'eaten', legacySourceLogId: 'soup' }] }, false],
  [{ resolutionsByDate: { '2025-11-03': 'soup' } }, false],
])('reads what an older version stored: %j', (stored, hides) => {
  expect(isHidden(JSON.stringify(stored), '2025-11-03')).toBe(hides);
});
