/*
 * Takes the mean of the answers; an empty list gives NaN.
 */
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';

export const averageOf = (checkIns: readonly CheckInResponse[]): number =>
  checkIns.reduce((sum, { answer }) => sum + answer, 0) / checkIns.length;
