import type { Migration } from '@/lib/database/migrations';

import { TableName } from '../tables';
import { add, create, empty, emptySentLogs } from './steps';

/** Each is named after the day on which it was written. */
export const migrations2023: Record<string, Migration> = {
  migration20230911: {
    toVersion: 2,
    steps: [
      create(TableName.GLUCOSE, 'dbId client_time timestamp kind value'),
      `create index "glucose_dbId" on ${TableName.GLUCOSE} ("dbId")`,
    ],
  },
  migration20230922: { toVersion: 3, steps: [create(TableName.SYNC_CONTROL, 'key value')] },
  migration20230928: {
    toVersion: 4,
    steps: [
      create(
        TableName.DAY_STATS,
        'db_id state client_date client_date_str hours_of_data day_score glucose_avg glucose_min glucose_cv_percent percent_time_in_target computation_trigger day_score_version spike_count spike_duration exercise_duration_minutes glucose_std meal_score_avg recovery_duration sleep_duration_minutes steps_sum waking_glucose_avg weight_avg',
      ),
    ],
  },
  migration20231024: {
    toVersion: 5,
    steps: [
      create(
        TableName.ZONES,
        'db_id pub_id state range_start range_end may_update score glucose_delta avg time_above_range peak raw_gds raw_as raw_diffs raw_aucts raw_score raw_glucose_baseline raw_glucose_end',
      ),
    ],
  },
  migration20231027: {
    toVersion: 6,
    steps: [
      create(
        TableName.LOGS,
        'db_id pub_id state type client_time timestamp end_timestamp title note image_key structured_note payload connected_feature_id',
      ),
      create(TableName.LOG_TAGS, 'db_id pub_id log_id tag type'),
    ],
  },
  migration20231110: {
    toVersion: 7,
    steps: [
      create(
        TableName.TAGS,
        'db_id pub_id state normalized_form display_form kind global_suggest stats_score_min stats_score_max stats_score_avg stats_glucose_response_peak stats_glucose_response_avg stats_glucose_response_delta stats_score_histogram attributes spiker_category matching_insights',
      ),
      create(TableName.USER_FEED_TEMPLATE, 'db_id pub_id state identifier content_template'),
    ],
  },
  migration20231128: {
    toVersion: 8,
    steps: [empty(TableName.SYNC_CONTROL), empty(TableName.USER_FEED_TEMPLATE)],
  },
  migration20231129: { toVersion: 9, steps: add(TableName.LOGS, 'is_pending_for_sync') },
  migration20231207: { toVersion: 10, steps: [create(TableName.IMAGES, 'image_key local_url')] },
  migration20231212: { toVersion: 11, steps: [emptySentLogs, empty(TableName.SYNC_CONTROL)] },
  migration20231214: {
    toVersion: 12,
    steps: [
      ...add(TableName.LOG_TAGS, 'log_pub_id'),
      empty(TableName.ZONES),
      emptySentLogs,
      empty(TableName.LOG_TAGS),
      empty(TableName.TAGS),
      empty(TableName.SYNC_CONTROL),
    ],
  },
  migration20231227: { toVersion: 13, steps: [empty(TableName.SYNC_CONTROL)] },
};
