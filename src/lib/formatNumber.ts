const formats = new Map<string, Intl.NumberFormat>();

/** Writes a number as the phone's language does. Lists do it hundreds of times, and a new format is slow to make. */
export function formatNumber(value: number, mostDecimals = 0, fewestDecimals = 0): string {
  const key = `${fewestDecimals}-${mostDecimals}`;
  const format =
    formats.get(key) ??
    new Intl.NumberFormat(undefined, {
      maximumFractionDigits: mostDecimals,
      minimumFractionDigits: fewestDecimals,
    });
  formats.set(key, format);
  return format.format(value);
}
