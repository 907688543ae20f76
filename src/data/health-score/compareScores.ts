import type { HealthTrendDirection } from './healthScoreRecords';

const GRADE = /^([A-F])([+-]?)$/;
const LETTERS = 'FDCBA';
const SMALLEST_CHANGE = 5;
const ARROWS: Readonly<Record<HealthTrendDirection, string>> = {
  improved: '↗',
  declined: '↘',
  unchanged: '→',
};

/** Grades as numbers, so that "B+" lies between "B" and "A-". Nothing for what is no grade. */
function rankGrade(grade?: string | null): number | undefined {
  const [, letter, modifier] = GRADE.exec(grade?.trim().toUpperCase() ?? '') ?? [];
  if (!letter) return undefined;
  const step = { '+': 1, '-': -1 }[modifier ?? ''] ?? 0;
  return Math.max(0, LETTERS.indexOf(letter)) * 3 + step;
}

export function compareLetterGrades(current?: string | null, previous?: string | null): HealthTrendDirection {
  const [now, before] = [rankGrade(current), rankGrade(previous)];
  if (now === undefined || before === undefined || now === before) return 'unchanged';
  return now > before ? 'improved' : 'declined';
}

/** A small change can be chance, so it counts as none. */
export function compareNumericScores(
  current: number | null,
  previous: number | null,
  threshold = SMALLEST_CHANGE,
): HealthTrendDirection {
  if (current === null || previous === null || Math.abs(current - previous) <= threshold) return 'unchanged';
  return current > previous ? 'improved' : 'declined';
}

export const getTrendArrow = (direction: HealthTrendDirection): string => ARROWS[direction];
