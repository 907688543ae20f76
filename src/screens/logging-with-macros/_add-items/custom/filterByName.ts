/** Those whose name holds every word of the query, wherever it stands. */
export function filterByName<T extends { displayName: string }>(
  all: readonly T[],
  query: string,
): readonly T[] {
  const words = query.toLowerCase().split(' ').filter(Boolean);
  if (!words.length) return all;
  return all.filter(({ displayName }) => {
    const name = displayName.toLowerCase();
    return words.every((word) => name.includes(word));
  });
}
