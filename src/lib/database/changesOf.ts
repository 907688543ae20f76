/** What a record has otherwise than the row that stands for it. What it leaves undefined counts as equal. */
export function changesOf<R extends object>(row: R, record: Partial<R>): Partial<R> | undefined {
  const changes: Partial<R> = {};
  for (const key in record)
    if (record[key] !== undefined && record[key] !== row[key]) changes[key] = record[key];
  return Object.keys(changes).length ? changes : undefined;
}
