/*
 * Grades a lab visit in three layers: single biomarkers, health areas and an overall score.
 * scoreValue turns a measured value into points, and rate adds a label and a letter to the points
 * of any layer. Areas are built from the biomarker scores, and the overall score from the areas
 * that are complete enough.
 */
import type { HealthArea, LabHealthCategoryScore, LabResultsScore } from '../types';
import { BIOMARKERS, type SampleBiomarker } from './biomarkers';
import { labResults, type SampleVisit } from './labVisits';

const AREAS: HealthArea[] = ['METABOLIC', 'HEART', 'LIVER', 'KIDNEY', 'BLOOD', 'HORMONAL', 'MICRONUTRIENTS'];
/** Set by the genes, so that one measurement counts for good. */
const GENETIC = ['lp_a'];
/**
 * Must run from high to low, because the first step that the score reaches wins: 86 misses 87 and
 * gets B. Below 60 none fits, which gives F.
 */
const STEPS: [from: number, letterGrade: string][] = [
  [97, 'A+'],
  [93, 'A'],
  [90, 'A-'],
  [87, 'B+'],
  [83, 'B'],
  [80, 'B-'],
  [77, 'C+'],
  [73, 'C'],
  [70, 'C-'],
  [67, 'D+'],
  [63, 'D'],
  [60, 'D-'],
];

/**
 * Rounds first, so that score, label and letter agree: 89.5 becomes 90, OPTIMAL and A-.
 */
const rate = (exact: number) => {
  const score = Math.round(exact);
  const label = score >= 90 ? 'OPTIMAL' : score >= 80 ? 'GOOD' : score >= 60 ? 'FAIR' : 'NEEDS_ATTENTION';
  return { score, label, letterGrade: STEPS.find(([from]) => score >= from)?.[1] ?? 'F' };
};

/** Within the range from 80 to 100, and the lower the farther out of it. */
function scoreValue(value: number, { range: [low, high], shown: [from, to] }: SampleBiomarker): number {
  // The distance past a limit as a share of the way to the end of the shown scale. Inside the
  // range it is 0 or less.
  const above = high === null ? 0 : (value - high) / (to - high);
  const below = low === null ? 0 : (low - value) / (low - from);
  const outside = Math.max(above, below);
  // Halfway to the end of the scale gives 78 - 35 = 43. The score never falls below 10.
  if (outside > 0) return Math.max(10, 78 - 70 * outside);
  const room = Math.min(
    high === null ? 1 : (high - value) / (high - (low ?? from)),
    low === null ? 1 : (value - low) / ((high ?? to) - low),
  );
  // A third of the range away from the nearer limit already earns 100. In a range from 60 to 120,
  // 70 lies a sixth inside and gets 90, and a value on the limit gets 80.
  return 80 + 20 * Math.min(1, room * 3);
}

const mean = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0) / numbers.length;

/** Rates a visit as the backend would. What is set by the genes may come from an earlier one. */
export function healthScoreOf(
  visits: SampleVisit[],
  visitId: string,
  userId: string,
): LabResultsScore | null {
  const index = visits.findIndex(({ id }) => id === visitId);
  const visit = visits[index];
  if (!visit) return null;
  // Takes in the visits up to this one, which must be listed oldest first. Reversed, so that find
  // meets the latest result first.
  const known = labResults(visits.slice(0, index + 1)).reverse();
  const individualScores = BIOMARKERS.flatMap((biomarker) => {
    const { key, name, range, unit } = biomarker;
    const isGenetic = GENETIC.includes(key);
    // A genetic marker may come from an earlier visit, others must belong to this one.
    const result = known.find((other) => other.type === key && (isGenetic || other.visitId === visitId));
    if (!result || result.value === -1 || (range[0] === null && range[1] === null)) return [];
    return {
      ...rate(scoreValue(result.value, biomarker)),
      biomarkerKey: key,
      biomarkerName: name,
      value: result.value,
      unit,
      resultId: result.id,
      visitId: result.visitId,
      visitDate: Date.parse(result.timestamp),
      visitTypeLabel: result.visitTypeLabel,
      isGenetic,
      clinicalNote: isGenetic ? 'Set by your genes: one measurement is enough.' : null,
    };
  });

  const healthAreaScores = AREAS.flatMap((area): LabHealthCategoryScore[] => {
    const keys = BIOMARKERS.filter(
      ({ categories, range }) => categories.some((key) => key.toUpperCase() === area) && range.some(Boolean),
    ).map(({ key }) => key);
    const measured = individualScores.filter(({ biomarkerKey }) => keys.includes(biomarkerKey));
    // An area without measurements is left out, which also keeps mean from dividing by zero.
    if (measured.length === 0) return [];
    const missing = keys.length - measured.length;
    // With six markers, two missing make the area incomplete and one does not.
    const incomplete = missing >= keys.length / 3;
    const worstFirst = measured.toSorted((one, other) => one.score - other.score);
    // The two lowest scores weigh extra: 50, 70, 90 and 90 have a mean of 75, the lowest two one
    // of 60, and 45 + 24 gives 69.
    const scores = worstFirst.map(({ score }) => score);
    return [
      {
        ...rate(0.6 * mean(scores) + 0.4 * mean(scores.slice(0, 2))),
        area,
        incomplete,
        incompleteMessage: incomplete
          ? `Missing ${missing} of ${keys.length} key markers. Upgrade to Comprehensive Panel for full assessment.`
          : null,
        hasCriticalOutlier: scores.some((score) => score < 40),
        confidence: incomplete ? 'MEDIUM' : 'HIGH',
        confidenceReasons: incomplete
          ? [`${measured.length} of ${keys.length} key markers were measured`]
          : [],
        contributingBiomarkers: measured,
        lowestBiomarkers: worstFirst.slice(0, 3),
      },
    ];
  });

  // Incomplete areas stay out of the overall score, but a critical outlier in one still shows in
  // the overall flag.
  const contributingAreas = healthAreaScores
    .filter(({ incomplete }) => !incomplete)
    .map(({ area, score, label, letterGrade }) => ({ area, score, label, letterGrade }));
  // Lowest first, so that the top priorities are the three weakest areas below 80.
  const worstFirst = contributingAreas.toSorted((one, other) => one.score - other.score);
  return {
    userId,
    visitId,
    visitTimestamp: visit.visitTimestamp,
    demographics: null,
    overallScore: {
      ...rate(mean(worstFirst.map(({ score }) => score))),
      hasCriticalOutlier: healthAreaScores.some(({ hasCriticalOutlier }) => hasCriticalOutlier),
      contributingAreas,
      topPriorities: worstFirst.filter(({ score }) => score < 80).slice(0, 3),
    },
    individualScores,
    healthAreaScores,
  };
}
