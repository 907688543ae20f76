/*
 * Checks the calculations behind the health score without network or rendering: comparing grades
 * and scores, counting biomarkers, finding the earlier visit and deriving trends. Two builders
 * make complete records with healthy defaults, and each test overrides just the fields it is
 * about.
 */
import { HealthArea, ScoreConfidence } from '@/data/gql/enums';

import {
  calculateBiomarkerCounts,
  calculateOverallConfidence,
  calculateOverallGradeCounts,
} from './biomarkerScores';
import { calculatePreviousVisitId } from './calculatePreviousVisitId';
import { compareLetterGrades, compareNumericScores } from './compareScores';
import type { LabBiomarkerScore, LabHealthCategoryScore, LabResultsScore } from './healthScoreRecords';
import { getHealthScoreTrends } from './useHealthScoreDetailTrends';

const biomarker = (more: Partial<LabBiomarkerScore>): LabBiomarkerScore => ({
  biomarkerKey: 'apo_b',
  biomarkerName: 'ApoB',
  value: 90,
  unit: 'mg/dL',
  score: 85,
  label: 'GOOD',
  letterGrade: 'B',
  resultId: 'result',
  visitId: 'visit',
  visitDate: 0,
  visitTypeLabel: null,
  isGenetic: false,
  clinicalNote: null,
  ...more,
});
const area = (more: Partial<LabHealthCategoryScore>): LabHealthCategoryScore => ({
  area: HealthArea.Heart,
  score: 80,
  label: 'GOOD',
  letterGrade: 'B',
  incomplete: false,
  incompleteMessage: null,
  hasCriticalOutlier: false,
  confidence: ScoreConfidence.High,
  confidenceReasons: [],
  contributingBiomarkers: [],
  lowestBiomarkers: [],
  ...more,
});

// Ranks are three apart per letter, with one up or down for the sign: "B+" is 3 * 3 + 1 = 10 and
// "A-" is 4 * 3 - 1 = 11. "E" passes the pattern but has no rank of its own, so it falls to 0 like
// "F".
test.each([
  ['B+', 'B', 'improved'],
  ['B', 'B+', 'declined'],
  ['B', 'B-', 'improved'],
  ['A-', 'B+', 'improved'],
  [' b+ ', 'B+', 'unchanged'],
  ['A', 'n/a', 'unchanged'],
  ['E', 'F', 'unchanged'],
])('grade %s after %s is %s', (current, previous, trend) =>
  expect(compareLetterGrades(current, previous)).toBe(trend),
);

test('a score counts as changed by more than five points', () => {
  // Both edges are tested: 75 and 65 differ from 70 by exactly five, which is still no change.
  expect([75, 76, 65, 64].map((score) => compareNumericScores(score, 70))).toEqual([
    'unchanged',
    'improved',
    'unchanged',
    'declined',
  ]);
});

const { High, Low, Medium } = ScoreConfidence;
test.each([
  [[High, High], High],
  [[High, Medium], Medium],
  [[High, High, Low], Low],
  [[], null],
])('areas of confidence %j are %s together', (confidences, expected) =>
  expect(calculateOverallConfidence(confidences.map((confidence) => area({ confidence })))).toBe(expected),
);

test('a biomarker of two areas counts once, as it stands in the first', () => {
  const areas = [
    area({ contributingBiomarkers: [biomarker({ letterGrade: 'D+', label: 'FAIR', score: 67 })] }),
    area({
      lowestBiomarkers: [
        biomarker({}),
        biomarker({ biomarkerKey: 'a1c', letterGrade: 'F', label: 'POOR', score: 39 }),
      ],
    }),
  ];
  // The D+ of the first area is kept for `apo_b`, so the B from the second does not show up.
  expect(calculateOverallGradeCounts(areas)).toEqual({ A: 0, B: 0, C: 0, D: 1, F: 1 });
  // Total, priority and critical, in the order in which the function builds its object. Scores 67
  // and 39 are both below 80 with no healthy label, but 39 alone is below 40.
  expect(Object.values(calculateBiomarkerCounts(areas))).toEqual([2, 2, 1]);
});

test('a biomarker that could not be rated is a priority, but not critical', () => {
  const unrated = biomarker({ label: null, letterGrade: '', score: null });
  const areas = [area({ contributingBiomarkers: [unrated], lowestBiomarkers: null })];
  expect(Object.values(calculateBiomarkerCounts(areas))).toEqual([1, 1, 0]);
  expect(Object.values(calculateBiomarkerCounts(null))).toEqual([0, 0, 0]);
});

test('the visit before the current one is of another day', () => {
  // Months count from zero, so 4 is May. The time is local.
  const at = (day: number, hour: number) => new Date(2026, 4, day, hour).getTime();
  const visit = (id: string, visitTimestamp: number | null) => ({
    id,
    visitTimestamp,
    status: '',
    resultsTimestamp: null,
    visitTypeLabel: null,
  });
  const visits = [
    visit('undated', null),
    visit('morning', at(20, 9)),
    visit('old', at(2, 9)),
    visit('noon', at(20, 14)),
  ];
  // Newest first, the list is noon, morning, old, undated. The morning shares its day with noon
  // and is passed over.
  expect(calculatePreviousVisitId(visits, at(20, 14), 'noon')).toBe('old');
  // Without an id the timestamp has to find the visit: 999 ms off still matches, 1000 ms no longer
  // does.
  expect(calculatePreviousVisitId(visits, at(20, 14) + 999)).toBe('old');
  expect(calculatePreviousVisitId(visits, at(20, 14) + 1000)).toBeNull();
  // After the oldest dated visit comes the undated one, which cannot be a previous visit.
  expect(calculatePreviousVisitId(visits, at(2, 9), 'old')).toBeNull();
});

test('a result that was not measured again has no trend', () => {
  const score = (...biomarkers: LabBiomarkerScore[]): LabResultsScore => ({
    userId: '',
    visitId: '',
    visitTimestamp: 0,
    demographics: null,
    overallScore: null,
    individualScores: [],
    healthAreaScores: [area({ contributingBiomarkers: biomarkers })],
  });
  // Both `lp_a` records keep the default `resultId`, so they are one and the same measurement.
  // `apo_b` has a new one and goes from B to B+.
  const { biomarkerTrends, overallTrend } = getHealthScoreTrends({
    currentScore: score(
      biomarker({ letterGrade: 'B+', resultId: 'new' }),
      biomarker({ biomarkerKey: 'lp_a' }),
    ),
    previousScore: score(biomarker({}), biomarker({ biomarkerKey: 'lp_a' })),
  });
  expect(overallTrend).toBeNull();
  expect(biomarkerTrends).toEqual({ apo_b: { gradeTrend: 'improved', previousGrade: 'B' }, lp_a: null });
});
