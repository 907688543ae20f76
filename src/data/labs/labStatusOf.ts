import type { EnrichedBiomarkerResult } from './labRecords';

/** A result that no lab has given a range to is neither in nor out of it. */
export function labStatusOf({ isInRange }: Pick<EnrichedBiomarkerResult, 'isInRange'>) {
  if (isInRange === undefined) return 'noRange';
  return isInRange ? 'inRange' : 'outOfRange';
}
