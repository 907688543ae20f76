/*
 * Pins down how free text turns into labels: notes into a category with an impact, workout names
 * into words that fit a sentence. The tables mix upper case, stray spaces, blank and missing text.
 */
import { analyzeContext } from './energyContextKeywords';
import { getWorkoutDisplayName } from './getWorkoutDisplayName';

test.each([
  ['Tired from exercise', 'sleep negative'],
  ['sore from workout', 'activity negative'],
  ['headache and tired', 'sleep negative'],
  ['cold brew coffee', 'food positive'],
  ['painting the house', 'physical negative'],
  ['ZEN', 'mood positive'],
  ['   ', 'nothing'],
  [undefined, 'nothing'],
])('the note "%s" tells of %s', (note, meaning) => {
  // No match gives a falsy result, which the next line writes as 'nothing'.
  const found = analyzeContext(note);
  expect(found ? `${found.category} ${found.impact}` : 'nothing').toBe(meaning);
});

test.each([
  ['Outdoor Walk', 'walk'],
  [' HIIT ', 'HIIT workout'],
  ['brisk walking', 'walk'],
  ['bike', 'stationary bike'],
  ['Weight Lifting', 'weight lifting'],
  ['Functional Training', 'training'],
  ['Unknown', 'workout'],
  ['  ', 'workout'],
])('the workout "%s" is a %s', (name, displayed) => {
  expect(getWorkoutDisplayName(name)).toBe(displayed);
});
