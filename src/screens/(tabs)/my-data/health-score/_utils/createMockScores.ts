/*
 * Builds complete score records for examples from the few values an example cares about, filling
 * the other fields with fixed ones. Mock biomarkers share the same result and visit ids, so these
 * can't serve as unique keys.
 */
import { type HealthArea, ScoreConfidence } from '@/data/gql/enums';
import type { LabBiomarkerScore, LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';

/**
 * The rating fields that both kinds of record have and that the caller must supply.
 */
type Rating = 'score' | 'letterGrade' | 'label';

/** A made-up result for an example. */
export const createMockBiomarker = (
  biomarker: Pick<LabBiomarkerScore, Rating | 'biomarkerKey' | 'biomarkerName' | 'value' | 'unit'>,
): LabBiomarkerScore => ({
  ...biomarker,
  resultId: 'mock-result-id',
  visitId: 'mock-visit-id',
  visitDate: Date.now(),
  visitTypeLabel: null,
  isGenetic: false,
  clinicalNote: null,
});

/** A made-up area for an example. */
export const createMockHealthArea = (
  area: HealthArea,
  rating: Pick<LabHealthCategoryScore, Rating>,
  incomplete = false,
): LabHealthCategoryScore => ({
  ...rating,
  area,
  incomplete,
  incompleteMessage: incomplete
    ? 'Missing 3 of 6 key markers. Upgrade to Comprehensive Panel for full assessment.'
    : null,
  hasCriticalOutlier: false,
  confidence: ScoreConfidence.High,
  confidenceReasons: [],
  contributingBiomarkers: [],
  lowestBiomarkers: [],
});
