/*
 * Tests how raw results are enriched, ordered into a history and filtered. Small builders supply
 * complete records, so each test states only the values it depends on.
 */
import { enrichBiomarkerResults } from './enrichBiomarkerResults';
import { filterEnrichedBiomarkers } from './filterEnrichedBiomarkers';
import type { BiomarkerDefinition, BiomarkerResult } from './labRecords';
import { getBiomarkerHistory } from './useEnrichedBiomarkerResults';

/**
 * The day sets the id, the visit and the timestamp together, so a higher day means a newer result.
 * `more` is spread last and overrides any default.
 */
const result = (day: number, value: number, more: Partial<BiomarkerResult> = {}): BiomarkerResult => ({
  id: `result-${day}`,
  type: 'glucose',
  value,
  unit: 'mg/dL',
  visitId: `visit-${day}`,
  timestamp: new Date(2026, 0, day).toISOString(),
  labLowerBound: null,
  labUpperBound: null,
  labQualitative: null,
  metadata: null,
  status: null,
  visitTypeLabel: null,
  ...more,
});
const define = (key: string, name: string): BiomarkerDefinition => ({
  key,
  name,
  description: '',
  categories: [],
  optional: false,
  presentationRange: null,
  referenceRange: null,
});
const definitions = {
  glucose: define('glucose', 'Glucose'),
  fasting_glucose: define('fasting_glucose', 'fasting glucose'),
};
const RANGE = { labLowerBound: 70, labUpperBound: 99 };

// 105 lies within its own range of 65 to 110 but above the 99 of the newer result, so it turns out
// of range. The input is oldest first, the history newest first.
test('an old result is held against the range of the newest one', () => {
  const { enrichedResults, latestBiomarkerResult } = getBiomarkerHistory(
    [result(1, 105, { labLowerBound: 65, labUpperBound: 110 }), result(9, 90, RANGE)],
    definitions,
  );
  expect(latestBiomarkerResult?.value).toBe(90);
  expect(
    enrichedResults.map(({ value, labUpperBound, isInRange }) => [value, labUpperBound, isInRange]),
  ).toEqual([
    [90, 99, true],
    [105, 99, false],
  ]);
});

// Held against 70 to 99, a value of 5.2 would be out of range; bounds carry over only between
// equal units.
test('a result in another unit keeps its own range', () => {
  const inMmol = result(1, 5.2, { unit: 'mmol/L', labLowerBound: 3.9, labUpperBound: 5.5 });
  const { enrichedResults } = getBiomarkerHistory([inMmol, result(9, 90, RANGE)], definitions);
  expect(enrichedResults[1]).toMatchObject({ value: 5.2, labUpperBound: 5.5, isInRange: true });
});

// -1 marks a text result. Compared as a number it would fall below 70 and count as out of range.
// It still leads the history as the newest entry, while the latest value falls back to the 80 of
// day 1.
test('a result without a number is no latest value and neither in nor out of range', () => {
  const text = result(9, -1, { ...RANGE, labQualitative: 'Not detected' });
  const { enrichedResults, latestBiomarkerResult } = getBiomarkerHistory([result(1, 80), text], definitions);
  expect(latestBiomarkerResult?.value).toBe(80);
  expect(enrichedResults[0]).toMatchObject({ hasNumericValue: false, isInRange: undefined });
});

// The third result has no range and the fourth a type missing from the definitions, so the fourth
// is dropped before any filter runs.
test('results are found by name and by range, and unknown biomarkers are left out', () => {
  const results = enrichBiomarkerResults(
    [
      result(1, 80, RANGE),
      result(2, 120, { ...RANGE, type: 'fasting_glucose' }),
      result(3, 50),
      result(4, 1, { type: 'unheard_of' }),
    ],
    definitions,
  );
  const find = (options: Parameters<typeof filterEnrichedBiomarkers>[1]) =>
    filterEnrichedBiomarkers(results, options).map(({ value }) => value);
  // The query is trimmed and lowercased to "glu", which also matches inside "fasting glucose".
  expect(find({ searchQuery: ' GLU ' })).toEqual([80, 120, 50]);
  // A blank query matches every name, so the status alone decides: 120 is above 99, and 50 has no
  // range to be in.
  expect(find({ searchQuery: ' ', statusFilter: 'in-range' })).toEqual([80]);
  expect(find({ searchQuery: 'fasting', statusFilter: 'out-of-range' })).toEqual([120]);
});
