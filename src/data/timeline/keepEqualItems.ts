import isEqual from 'fast-deep-equal';

/** Hands on the earlier row wherever the new one tells the same, so that only cards with news are drawn. */
export function keepEqualItems<Row extends { id: string }>(
  earlier: readonly Row[],
  rows: readonly Row[],
): readonly Row[] {
  const earlierById = new Map(earlier.map((row) => [row.id, row]));
  const kept = rows.map((row) => {
    const before = earlierById.get(row.id);
    return before && isEqual(before, row) ? before : row;
  });
  const isSame = kept.length === earlier.length && kept.every((row, index) => row === earlier[index]);
  return isSame ? earlier : kept;
}
