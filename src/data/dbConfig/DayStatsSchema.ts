/*
 * Declares the table of daily statistics and its row type. Apart from the hours of data, the
 * measured figures may be null, so a day can be stored without a score.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

/**
 * The `id` isn't listed, though each row has one: the sync code puts the date there, and the range
 * queries search by it.
 */
export const DayStatsSchema = table(
  TableName.DAY_STATS,
  {
    db_id: 'number',
    state: 'string',
    client_date: 'number',
    client_date_str: 'string',
    hours_of_data: 'number',
    day_score: 'number?',
    glucose_avg: 'number?',
    glucose_min: 'number?',
    glucose_cv_percent: 'number?',
    percent_time_in_target: 'number?',
    computation_trigger: 'string',
    day_score_version: 'string',
    spike_count: 'number?',
    spike_duration: 'number?',
    exercise_duration_minutes: 'number?',
    glucose_std: 'number?',
    meal_score_avg: 'number?',
    recovery_duration: 'number?',
    sleep_duration_minutes: 'number?',
    steps_sum: 'number?',
    waking_glucose_avg: 'number?',
    weight_avg: 'number?',
  },
  [['db_id'], ['state'], ['client_date']],
);
export type DayStatsModel = Row<typeof DayStatsSchema>;
