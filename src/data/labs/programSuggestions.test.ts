/*
 * Tests which lab results lead to a program suggestion, in what order, and how the hint is worded.
 * The cases turn on the newest result of each biomarker, since an older one no longer counts.
 */
import { ProgramType } from '@/data/gql/enums';

import type { EnrichedBiomarkerResult } from './labRecords';
import { describeProgramSuggestions, getProgramSuggestions } from './programSuggestions';

/**
 * Leaving out `isInRange` gives a result without a range. The day sets the timestamp and so
 * decides which of two results is newer.
 */
const result = (type: string, isInRange?: boolean, day = 1): EnrichedBiomarkerResult => ({
  id: `${type}-${day}`,
  type,
  displayName: type,
  isInRange,
  hasNumericValue: true,
  value: 1,
  unit: '',
  visitId: '',
  timestamp: new Date(2026, 0, day).toISOString(),
  labLowerBound: null,
  labUpperBound: null,
  labQualitative: null,
  metadata: null,
  status: null,
  visitTypeLabel: null,
  definition: {
    key: type,
    name: type,
    description: '',
    categories: [],
    optional: false,
    presentationRange: null,
    referenceRange: null,
  },
});
/**
 * `all` is the history in which newer results are looked for; it defaults to the results
 * themselves.
 */
const typesOf = (results: EnrichedBiomarkerResult[], program?: ProgramType, all = results) =>
  getProgramSuggestions(results, all, program).map(({ biomarker, isEnrolled }) => [
    biomarker.type,
    isEnrolled,
  ]);

test('only what is out of range now speaks for a program, ApoB first', () => {
  const results = [
    result('a1c', false, 2),
    result('apo_b', false),
    result('fasting_insulin', false),
    result('fasting_insulin', true, 2),
    result('ldl', false),
  ];
  // Insulin is missing because its result of day 2 is back in range, and ldl leads to no
  // suggestion. Only a1c belongs to the program the member is enrolled in.
  expect(typesOf(results, ProgramType.GlucoseHealth)).toEqual([
    ['apo_b', false],
    ['a1c', true],
  ]);
  expect(typesOf([result('apo_b')])).toEqual([]);
  // 3.6 is out of range but under the lower bound of 4, and a low a1c calls for no program.
  expect(typesOf([{ ...result('a1c', false), value: 3.6, labLowerBound: 4 }])).toEqual([]);
});

test('an old result speaks for nobody once there is a newer one, also of another visit or below what can be measured', () => {
  const old = result('fasting_insulin', false);
  const tooLow = { ...result('fasting_insulin', undefined, 2), value: -1, hasNumericValue: false };
  // The newer result has no number, yet it still replaces the older one.
  expect(typesOf([old, tooLow])).toEqual([]);
  // Here the newer result is only in the full history, as when the first list covers a single
  // visit.
  expect(typesOf([old], undefined, [old, result('fasting_insulin', true, 2)])).toEqual([]);
});

// Two names are joined by "and", three by commas. The third case passes a1c before insulin and
// expects it last, so the order is not that of the input.
test.each([
  [['apo_b'], 'your apo_b result.'],
  [['apo_b', 'a1c'], 'your apo_b and a1c results.'],
  [['apo_b', 'a1c', 'fasting_insulin'], 'your apo_b, fasting_insulin, and a1c results.'],
])('%j give a hint on %s', (types, ending) => {
  const results = types.map((type) => result(type, false));
  const suggestions = getProgramSuggestions(results, results);
  expect(describeProgramSuggestions(suggestions)).toBe(`Program available based on ${ending}`);
});
