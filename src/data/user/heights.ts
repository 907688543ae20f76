import { roundToDecimals } from '@/lib/roundToDecimals';

const INCHES_IN_A_FOOT = 12;
const FEET = [4, 5, 6, 7];

export const HEIGHT_DEFAULT = `5'7"`;

export const transformInchesToFeetAndInches = (inches: number) => ({
  ft: Math.floor(inches / INCHES_IN_A_FOOT),
  inch: inches % INCHES_IN_A_FOOT,
});

/** 67 inches are 5'7". A phone's health store converts from metres, which leaves many decimals. */
export function getHeightLabel(inches: number): string {
  const { ft, inch } = transformInchesToFeetAndInches(roundToDecimals(inches, 1));
  return `${ft}'${roundToDecimals(inch, 1)}"`;
}

/** The heights that members choose from, in inches by their labels. */
export const getHeightOptions = (): ReadonlyMap<string, number> =>
  new Map(
    FEET.flatMap((ft) =>
      Array.from({ length: INCHES_IN_A_FOOT }, (_, inch) => ft * INCHES_IN_A_FOOT + inch),
    ).map((inches) => [getHeightLabel(inches), inches]),
  );
