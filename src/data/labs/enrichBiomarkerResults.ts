import type { BiomarkerDefinitions, BiomarkerResult, EnrichedBiomarkerResult } from './labRecords';

/** The value of a result that is a text, such as "Negative". */
const NO_NUMBER = -1;

type Ranged = Pick<BiomarkerResult, 'value' | 'labLowerBound' | 'labUpperBound'>;

/** Nothing without a lab range or a number to compare with it. */
export function biometricIsInRange({ value, labLowerBound, labUpperBound }: Ranged): boolean | undefined {
  if (value === NO_NUMBER || (labLowerBound === null && labUpperBound === null)) return undefined;
  return value >= (labLowerBound ?? -Infinity) && value <= (labUpperBound ?? Infinity);
}

const unitOf = ({ unit }: Pick<BiomarkerResult, 'unit'>) => (unit ?? '').trim().toLowerCase();

/** Without it two values are no more comparable than miles and minutes. */
export const haveSameUnit = (
  one: Pick<BiomarkerResult, 'unit'>,
  other: Pick<BiomarkerResult, 'unit'>,
): boolean => unitOf(one) === unitOf(other);

/** Nothing for a biomarker that the catalogue does not know. */
export function enrichBiomarkerResult(
  result: BiomarkerResult,
  definitions: BiomarkerDefinitions,
): EnrichedBiomarkerResult | null {
  const definition = definitions[result.type];
  if (!definition) return null;
  return {
    ...result,
    definition,
    displayName: definition.name,
    isInRange: biometricIsInRange(result),
    hasNumericValue: result.value !== NO_NUMBER,
  };
}

export const enrichBiomarkerResults = (
  results: readonly BiomarkerResult[],
  definitions: BiomarkerDefinitions,
): EnrichedBiomarkerResult[] => results.flatMap((result) => enrichBiomarkerResult(result, definitions) ?? []);
