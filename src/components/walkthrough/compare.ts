const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function areEqual(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  // A callback is written anew at each draw; what it does stays the same.
  if (typeof one === 'function' && typeof other === 'function') return String(one) === String(other);
  return isObject(one) && isObject(other) && compare(one, other);
}

/** Whether two records hold the same. Two that are missing do not. */
export function compare(one: object | undefined, other: object | undefined): boolean {
  if (!one || !other) return false;
  const keys = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...keys].every((key) => areEqual(Reflect.get(one, key), Reflect.get(other, key)));
}
