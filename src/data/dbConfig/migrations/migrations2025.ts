/*
 * Carries the schema on from version 30 to 33, where the last toVersion equals SCHEMA_VERSION. It
 * adds the tables for insights, their follow-ups and two kinds of energy readings.
 */
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import type { Migration } from '@/lib/database/migrations';

import { TableName } from '../tables';
import { create } from './steps';

/**
 * Versions 30 and 31 share this step, so a column changed here changes both. A database coming
 * from 29 makes the table, drops it and makes it again.
 */
const createInsights = create(
  TableName.INSIGHTS,
  'title description type metadata interactions log_id zone_id client_date deleted_at',
);
/**
 * The marks of what was fetched must go with the dropped insights, or the empty table would count
 * as filled.
 */
const forget = (flag: string) => `delete from ${TableName.SYNC_CONTROL} where key = '${flag}'`;

export const migrations2025: Record<string, Migration> = {
  migration20250130: { toVersion: 30, steps: [createInsights] },
  migration20250131: {
    toVersion: 31,
    steps: [
      `drop table ${TableName.INSIGHTS}`,
      createInsights,
      forget(SyncControlFlags.INSIGHTS_FETCHED_FROM),
      forget(SyncControlFlags.INSIGHTS_FETCHED_TO),
    ],
  },
  migration20250523: {
    toVersion: 32,
    steps: [
      create(
        TableName.INSIGHT_FOLLOW_UPS,
        'question description related_content interactions insight_id user_feedback_score user_feedback_report deleted_at',
      ),
      `create index "insight_follow_ups_insight_id" on ${TableName.INSIGHT_FOLLOW_UPS} ("insight_id")`,
    ],
  },
  migration20250717: {
    toVersion: 33,
    steps: [TableName.ACTIVE_ENERGY_BURNED, TableName.BASAL_ENERGY_BURNED].map((name) =>
      create(name, 'client_time timestamp kind value'),
    ),
  },
};
