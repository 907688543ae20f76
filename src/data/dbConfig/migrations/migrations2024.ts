/*
 * Lists the schema changes that lead to versions 14 to 29, each as the version reached and the
 * steps to run for it. The step helpers build their statements as soon as the module loads: create
 * and empty give one step, while add gives a list, hence the spread where it is mixed with others.
 * Column names are written out here, but table names come from TableName, so a value changed there
 * changes these old statements too. Versions from 30 on stand in migrations2025.
 */
import type { Migration } from '@/lib/database/migrations';

import { TableName } from '../tables';
import { add, create, empty, emptySentLogs } from './steps';

/**
 * The steps of a migration depend on their order. In migration20240430 machine_state must exist
 * before the update sets it, and the delete in between leaves just the logs whose
 * is_pending_for_sync is 1: one with 0 or null goes, a waiting one stays and becomes 'COMPLETE'.
 * Where zones gain columns, the table is emptied afterwards, so no older row is left without their
 * values. Column texts are split at single spaces; a double space would yield an empty name.
 */
export const migrations2024: Record<string, Migration> = {
  migration20240105: { toVersion: 14, steps: [empty(TableName.GLUCOSE)] },
  migration20240113: {
    toVersion: 15,
    steps: [...add(TableName.ZONES, 'score_version'), empty(TableName.ZONES)],
  },
  migration20240120: { toVersion: 16, steps: add(TableName.LOGS, 'is_excluded_from_zone') },
  migration20240122: { toVersion: 17, steps: [create(TableName.SYNCED_DAYS, 'day dataset')] },
  migration20240123: {
    toVersion: 18,
    steps: [
      create(
        TableName.GLUCOSE_STATES,
        'type start_time end_time unrounded_start_time unrounded_end_time peak_time peak_value bottom_time bottom_value previous_state threshold baseline',
      ),
      create(TableName.ANOMALIES, 'type start_time end_time'),
    ],
  },
  migration20240124: {
    toVersion: 19,
    steps: [TableName.STEPS, TableName.HEART_RATE].map((name) =>
      create(name, 'client_time timestamp kind value'),
    ),
  },
  migration20240204: {
    toVersion: 20,
    steps: [
      ...add(
        TableName.ZONES,
        'max_protein_log max_fiber_log max_carbs_log max_monounsaturated_fat_log max_polyunsaturated_fat_log max_trans_fat_log protein_score_impact fiber_score_impact carbs_score_impact healthy_fats_score_impact unhealthy_fats_score_impact macros_score',
      ),
      empty(TableName.ZONES),
    ],
  },
  migration20240207: {
    toVersion: 21,
    steps: [empty(TableName.GLUCOSE_STATES), empty(TableName.SYNCED_DAYS)],
  },
  migration20240208: {
    toVersion: 22,
    steps: [
      ...add(
        TableName.ZONES,
        'sum_protein sum_fiber sum_carbs sum_monounsaturated_fat sum_polyunsaturated_fat sum_trans_fat',
      ),
      empty(TableName.ZONES),
    ],
  },
  migration20240213: {
    toVersion: 23,
    steps: [
      ...add(
        TableName.ZONES,
        'micro_nutrients_impact highly_processed_impact seed_oils_impact attributes_score',
      ),
      empty(TableName.ZONES),
    ],
  },
  migration20240222: { toVersion: 24, steps: add(TableName.LOGS, 'is_imported_from_health_app') },
  migration20240430: {
    toVersion: 25,
    steps: [
      ...add(TableName.LOGS, 'machine_state'),
      emptySentLogs,
      `update ${TableName.LOGS} set machine_state = 'COMPLETE'`,
      empty(TableName.SYNC_CONTROL),
    ],
  },
  migration20240605: {
    toVersion: 26,
    steps: add(
      TableName.LOGS,
      'is_async_ai_detection_log async_ai_detection_meal_description async_ai_detection_base64_image',
    ),
  },
  migration20240725: { toVersion: 27, steps: add(TableName.LOGS, 'is_excluded_from_glucose_stats') },
  migration20240726: {
    toVersion: 28,
    steps: [create(TableName.IGNORED_GLUCOSE, 'type start_time end_time child_of_health_log_id')],
  },
  migration20240820: {
    toVersion: 29,
    steps: [
      ...add(
        TableName.LOGS,
        'score may_update time_above_range glucose_delta avg peak raw_gds raw_aucts raw_diffs raw_score sum_carbs sum_fiber sum_protein macros_score sum_trans_fat attributes_score carbs_score_impact fiber_score_impact protein_score_impact sum_monounsaturated_fat sum_polyunsaturated_fat healthy_fats_score_impact unhealthy_fats_score_impact',
      ),
      emptySentLogs,
    ],
  },
};
