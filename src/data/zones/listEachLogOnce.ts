import type { UiZone } from './UiZone';

/**
 * A temporary zone can lie over the backend's until all of those are in. What stands in both is listed in the
 * first of them only: lists draw a row that comes twice with the same id again and again.
 */
export function listEachLogOnce(zones: readonly UiZone[]): UiZone[] {
  const listed = new Set<string>();
  return zones.flatMap((zone) => {
    const entries = zone.entries.filter(({ id }) => !listed.has(id));
    for (const { id } of entries) listed.add(id);
    if (entries.length === zone.entries.length) return zone;
    return entries.length ? { ...zone, entries } : [];
  });
}
