/*
 * Checks both directions of the profile's texts: stored answers that are written out for the
 * member, and typed text that is taken apart into entries to store.
 */
import { buildValuesWithOther, extractOtherValue, parseCommaSeparatedList } from './healthProfileLists';
import { HealthHistoryOptions, PersonalDetailsOptions } from './healthProfileOptions';
import {
  formatHealthProfileBoolean,
  formatHealthProfileChoice,
  formatHealthProfileList,
} from './healthProfileTexts';

const { DIET_APPROACH_OPTIONS: diets, FOOD_ALLERGY_OPTIONS: allergies } = HealthHistoryOptions;

// The answer '0' is a text and so counts as given. 'sesame' is not among the options and gets a
// capital instead of a label, while 'omega-3' also loses its hyphen.
test.each([
  [formatHealthProfileChoice('0', PersonalDetailsOptions.EXERCISE_DAYS_OPTIONS), '0 days'],
  [formatHealthProfileChoice('0', HealthHistoryOptions.EXERCISE_DAYS_OPTIONS), 'None'],
  [formatHealthProfileChoice(undefined), 'Not set'],
  [formatHealthProfileList([]), 'None'],
  [formatHealthProfileList(['gluten', 'sesame'], allergies), 'Gluten, Sesame'],
  [formatHealthProfileList(['omega-3', 'no']), 'Omega 3, No'],
  [formatHealthProfileBoolean(false), 'No'],
  [formatHealthProfileBoolean(undefined), 'Not set'],
])('reads %p', (text, expected) => expect(text).toBe(expected));

// The stray commas leave empty entries, which are dropped. Spaces go before doubles are looked
// for, so both spellings of " Metformin" become one.
test('a list that the member types keeps each entry once, as it was written', () =>
  expect(parseCommaSeparatedList(', Metformin,, metformin , Metformin,')).toEqual([
    'Metformin',
    'metformin',
  ]));

// In "1,200,Vitamin" the first comma has three digits behind it and stays, while the second has a
// letter and separates. "B6,5-HTP" is parted because a single digit follows.
test.each([
  ['Metformin 1,000 mg, Levetiracetam 1,000mg', ['Metformin 1,000 mg', 'Levetiracetam 1,000mg']],
  ['Calcium 1,200,Vitamin D 1,000,000 IU', ['Calcium 1,200', 'Vitamin D 1,000,000 IU']],
  ['B12,500 mg calcium,B6,5-HTP', ['B12,500 mg calcium', 'B6', '5-HTP']],
])('the amounts in "%s" stay whole', (text, entries) =>
  expect(parseCommaSeparatedList(text)).toEqual(entries),
);

test('an answer in own words is stored behind the chosen ones and found again', () => {
  const stored = buildValuesWithOther(['keto'], ' raw ');
  expect(stored).toEqual(['keto', 'raw']);
  expect(extractOtherValue(stored, diets)).toBe('raw');
  // Blank text adds no entry.
  expect(buildValuesWithOther(['keto'], '  ')).toEqual(['keto']);
});
