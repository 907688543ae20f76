/*
 * Compares two scores at three levels: overall, per health area and per biomarker. The work is in
 * `getHealthScoreTrends`, which is free of React and so can be tested alone; the hook repeats it
 * when one of the two scores is another object.
 */
import { useMemo } from 'react';

import type { HealthArea } from '@/data/gql/enums';

import { getUniqueBiomarkers } from './biomarkerScores';
import { compareLetterGrades, compareNumericScores } from './compareScores';
import type { GradeTrend, HealthScoreTrend, LabResultsScore } from './healthScoreRecords';

interface TwoScores {
  currentScore?: LabResultsScore | null;
  previousScore?: LabResultsScore | null;
}

/**
 * By `biomarkerKey`. Null stands for a biomarker of the current score that has nothing to be
 * compared with.
 */
export type BiomarkerTrends = Readonly<Record<string, GradeTrend | null>>;

/**
 * Takes anything with a grade, so that areas and biomarkers share it.
 */
const compare = (current: { letterGrade: string }, previous?: { letterGrade: string }): GradeTrend | null =>
  previous
    ? {
        gradeTrend: compareLetterGrades(current.letterGrade, previous.letterGrade),
        previousGrade: previous.letterGrade,
      }
    : null;

export function getHealthScoreTrends({ currentScore, previousScore }: TwoScores) {
  const [current, previous] = [currentScore?.overallScore, previousScore?.overallScore];
  const overallTrend: HealthScoreTrend | null =
    current && previous
      ? {
          scoreTrend: compareNumericScores(current.score, previous.score),
          gradeTrend: compareLetterGrades(current.letterGrade, previous.letterGrade),
          previousGrade: previous.letterGrade,
          previousScore: previous.score,
        }
      : null;

  const [areas, before] = [currentScore?.healthAreaScores, previousScore?.healthAreaScores];
  const healthAreaTrends: Partial<Record<HealthArea, GradeTrend | null>> = {};
  const biomarkerTrends: Record<string, GradeTrend | null> = {};
  // If either score lacks its areas, both records stay empty rather than filled with null.
  if (areas && before) {
    for (const area of areas) {
      healthAreaTrends[area.area] = compare(
        area,
        before.find((earlier) => earlier.area === area.area),
      );
    }
    // Reduced in the same way as the current ones, so each side is judged by the first entry of a
    // biomarker. Those found in the earlier score alone get no trend.
    const earlierBiomarkers = getUniqueBiomarkers(before);
    for (const biomarker of getUniqueBiomarkers(areas)) {
      const { biomarkerKey, resultId } = biomarker;
      const earlier = earlierBiomarkers.find((other) => other.biomarkerKey === biomarkerKey);
      // One result can be scored with two visits: it was not measured again.
      biomarkerTrends[biomarkerKey] = earlier?.resultId === resultId ? null : compare(biomarker, earlier);
    }
  }
  return { overallTrend, healthAreaTrends, biomarkerTrends };
}

/** What has changed since an earlier visit. */
export const useHealthScoreDetailTrends = ({ currentScore, previousScore }: TwoScores) =>
  useMemo(() => getHealthScoreTrends({ currentScore, previousScore }), [currentScore, previousScore]);
