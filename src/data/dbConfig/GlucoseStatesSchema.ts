/*
 * Declares the table of glucose states. Only the type and the two start times are required; a
 * state may lack its end, peak, bottom and the rest.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const GlucoseStatesSchema = table(TableName.GLUCOSE_STATES, {
  type: 'string',
  start_time: 'number',
  end_time: 'number?',
  unrounded_start_time: 'number',
  unrounded_end_time: 'number?',
  peak_time: 'number?',
  peak_value: 'number?',
  bottom_time: 'number?',
  bottom_value: 'number?',
  previous_state: 'string?',
  threshold: 'number?',
  baseline: 'number?',
});
export type GlucoseStatesModel = Row<typeof GlucoseStatesSchema>;
