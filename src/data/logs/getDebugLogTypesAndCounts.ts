/** How many logs of each type there are, for the lines of a sync. */
export function getDebugLogTypesAndCounts(logs: readonly { type: string }[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const { type } of logs) counts[type] = (counts[type] ?? 0) + 1;
  return counts;
}
