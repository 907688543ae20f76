import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { type ZonesModel, ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { ZONE_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { asPattern } from '@/lib/database/match';

/** On the scale of the first version, up to 100; the later ones go up to 10. */
const SCORE = 'iif(coalesce(zones.score_version, 1) = 1, zones.score, 10 * zones.score)';

const ORDERS = {
  TIME_DESC: 'zones.range_end desc',
  SCORE_DESC: `${SCORE} desc nulls last, zones.range_end desc`,
  SCORE_ASC: `${SCORE} asc nulls last, zones.range_end desc`,
};

export interface ZoneSearchFilter {
  /** To occur in the title or the note of one of the zone's logs. */
  keyword?: string | null;
  sortOrder: keyof typeof ORDERS;
  /** Types of which the zone must hold a log each. All the types that make zones mean any log. */
  types: readonly string[];
  includeNullScores?: boolean;
  /** Both bounds belong to the range, on a scale of 0 to 100. */
  scoreGreaterThan: number;
  scoreLessThan: number;
}

interface Page {
  limit: number;
  offset: number;
}

/** Searches the zones by their logs. Zones without a log are never found. */
export async function findZones(
  { keyword, sortOrder, types, includeNullScores = false, scoreGreaterThan, scoreLessThan }: ZoneSearchFilter,
  { limit, offset }: Page,
): Promise<ZonesModel[]> {
  const order = ORDERS[sortOrder];
  if (!order) throw new Error(`Invalid sort order ${String(sortOrder)}`);
  const wanted = types.length === ZONE_HEALTH_LOG_TYPES.length ? [] : types;
  const unknown = wanted.find((type) => !ZONE_HEALTH_LOG_TYPES.includes(type));
  if (unknown) throw new Error(`Invalid type ${unknown}`);
  const pattern = keyword?.trim() ? `%${asPattern(keyword)}%` : null;
  return database.rows(
    ZonesSchema,
    `select ${ZonesSchema.selection}, group_concat(logs.type) grouped_log_types
      from zones join logs on logs.timestamp between zones.range_start and zones.range_end
      where zones.state = 'active' and logs.state = 'active'
        and (?1 is null or logs.note like ?1 or logs.title like ?1)
        and iif(zones.score is null, ?2, ${SCORE} between ?3 and ?4)
      group by zones.pub_id
      having not exists (select 1 from json_each(?5) where not instr(grouped_log_types, value))
      order by ${order} limit ?6 offset ?7`,
    pattern,
    Number(includeNullScores),
    scoreGreaterThan,
    scoreLessThan,
    JSON.stringify(wanted),
    limit,
    offset,
  );
}

/** The same, live: it is searched anew when zones or logs come, change or go. */
export const findZones$ = (filter: ZoneSearchFilter, page: Page) =>
  database.observe([ZonesSchema, LogsSchema], () => findZones(filter, page));
