import isEqual from 'fast-deep-equal';

/** Kept as JSON, a field without a value is null or gone. */
const toJson = (value: unknown): unknown => JSON.parse(JSON.stringify(value ?? null));

/** Whether the backend has something as it was sent; the ids and times that it adds do not count. */
export function isAsSent(stored: object, sent: object): boolean {
  const fields = new Map<string, unknown>(Object.entries(stored));
  return Object.entries(sent).every(([name, value]) => {
    const own = fields.get(name);
    if (value === undefined) return true;
    if (!Array.isArray(value)) return isEqual(toJson(own), toJson(value));
    return (
      Array.isArray(own) &&
      own.length === value.length &&
      own.every((item: unknown, index) =>
        // The ingredients of a recipe get ids, too.
        item instanceof Object ? isAsSent(item, value[index]) : item === value[index],
      )
    );
  });
}
