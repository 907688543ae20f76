import type { HealthProfileOption } from './HealthProfileOption';

/** "1,000 mg" is one entry: its comma stands between a digit and exactly three more. */
const SEPARATOR = /(?<!\d),|,(?!\d{3}(?!\d))/;

/** Entries that differ in case only are both kept. */
export const parseCommaSeparatedList = (text: string): string[] => [
  ...new Set(
    text
      .split(SEPARATOR)
      .map((entry) => entry.trim())
      .filter(Boolean),
  ),
];

export const toggle = (ids: readonly string[], id: string): string[] =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** An answer in the member's own words stands behind the chosen ones. */
export const buildValuesWithOther = (selectedIds: readonly string[], otherText = ''): string[] => {
  const other = otherText.trim();
  return other ? [...selectedIds, other] : [...selectedIds];
};

const isOption = (options: readonly HealthProfileOption[]) => (value: string) =>
  options.some(({ id }) => id === value);

export const extractOtherValue = (
  values: readonly string[],
  options: readonly HealthProfileOption[],
): string => values.find((value) => !isOption(options)(value)) ?? '';

export const extractSelectedIds = (values: readonly string[], options: readonly HealthProfileOption[]) =>
  values.filter(isOption(options));
