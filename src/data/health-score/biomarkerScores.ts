/*
 * Sums up the biomarkers of a score: how many there are, how many are a priority or critical, how
 * the grades spread and how far the whole can be relied on. The counts over areas first go through
 * `getUniqueBiomarkers`, so a biomarker listed under two areas adds one. Areas may be missing or
 * null, which counts as none.
 */
import { ScoreConfidence } from '@/data/gql/enums';

import { HEALTH_SCORE_CONSTANTS } from './healthScoreConstants';
import type { LabBiomarkerScore, LabHealthCategoryScore } from './healthScoreRecords';

const { CRITICAL_SCORE_THRESHOLD, HEALTHY_SCORE_THRESHOLD } = HEALTH_SCORE_CONSTANTS;
const HEALTHY_LABELS = ['good', 'optimal'];
const GRADE_LETTERS = ['A', 'B', 'C', 'D', 'F'] as const;

type Areas = readonly LabHealthCategoryScore[] | null;
export type GradeCounts = Record<(typeof GRADE_LETTERS)[number], number>;

/** One that is not healthy is a priority. */
export const isBiomarkerHealthy = ({ label, score }: LabBiomarkerScore): boolean =>
  HEALTHY_LABELS.includes(label?.toLowerCase() ?? '') || (score ?? 0) >= HEALTHY_SCORE_THRESHOLD;

/**
 * A missing score is not critical, though without a healthy label it is a priority. The threshold
 * itself is outside: 39 is critical, 40 is not.
 */
export const isBiomarkerCritical = ({ score }: LabBiomarkerScore): boolean =>
  typeof score === 'number' && score < CRITICAL_SCORE_THRESHOLD;

/** A biomarker can stand in several areas, and twice in one. Where it comes first counts. */
export function getUniqueBiomarkers(areas: Areas = []): LabBiomarkerScore[] {
  const unique = new Map<string, LabBiomarkerScore>();
  for (const { contributingBiomarkers, lowestBiomarkers } of areas ?? []) {
    // Contributing ones come before the lowest, so within an area their entry is the one kept.
    for (const biomarker of [...(contributingBiomarkers ?? []), ...(lowestBiomarkers ?? [])]) {
      if (!unique.has(biomarker.biomarkerKey)) unique.set(biomarker.biomarkerKey, biomarker);
    }
  }
  return [...unique.values()];
}

export const getAllUniqueBiomarkers = (area: LabHealthCategoryScore): LabBiomarkerScore[] =>
  getUniqueBiomarkers([area]);

export function calculateBiomarkerCounts(areas: Areas = []) {
  const biomarkers = getUniqueBiomarkers(areas);
  return {
    totalBiomarkersCount: biomarkers.length,
    priorityBiomarkersCount: biomarkers.filter((biomarker) => !isBiomarkerHealthy(biomarker)).length,
    criticalBiomarkersCount: biomarkers.filter(isBiomarkerCritical).length,
  };
}

export function calculateGradeCountsForBiomarkers(biomarkers: readonly LabBiomarkerScore[]): GradeCounts {
  const counts: GradeCounts = { A: 0, B: 0, C: 0, D: 0, F: 0 };
  for (const { letterGrade } of biomarkers) {
    // The sign is dropped: "D+" counts under D. A grade that begins with none of the letters
    // counts nowhere, so the sum can be below the number of biomarkers.
    const letter = GRADE_LETTERS.find((grade) => letterGrade?.trim().toUpperCase().startsWith(grade));
    if (letter) counts[letter]++;
  }
  return counts;
}

export const calculateOverallGradeCounts = (areas: Areas = []): GradeCounts =>
  calculateGradeCountsForBiomarkers(getUniqueBiomarkers(areas));

/** As good as the weakest area allows. */
export function calculateOverallConfidence(areas: Areas = []): ScoreConfidence | null {
  // Areas without a confidence have no say: High beside null is still High.
  const known = (areas ?? []).map(({ confidence }) => confidence).filter(Boolean);
  const count = (wanted: ScoreConfidence) => known.filter((confidence) => confidence === wanted).length;
  if (known.length === 0) return null;
  if (count(ScoreConfidence.Low) > 0) return ScoreConfidence.Low;
  // No Low is left here, so one Medium among High makes the whole Medium.
  return count(ScoreConfidence.High) === known.length ? ScoreConfidence.High : ScoreConfidence.Medium;
}
