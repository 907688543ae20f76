/** The last three tables stand only in databases that earlier versions of the app made. */
export const TableName = {
  GLUCOSE: 'glucose',
  SYNC_CONTROL: 'sync_control',
  DAY_STATS: 'day_stats',
  ZONES: 'zones',
  LOGS: 'logs',
  USER_FEED_TEMPLATE: 'user_feed_templates',
  IMAGES: 'images',
  SYNCED_DAYS: 'synced_days',
  GLUCOSE_STATES: 'glucose_states',
  ANOMALIES: 'anomalies',
  IGNORED_GLUCOSE: 'ignored_glucose',
  STEPS: 'steps',
  HEART_RATE: 'heart_rate',
  INSIGHTS: 'insights',
  ACTIVE_ENERGY_BURNED: 'active_energy_burned',
  BASAL_ENERGY_BURNED: 'basal_energy_burned',
  LOG_TAGS: 'log_tags',
  TAGS: 'tags',
  INSIGHT_FOLLOW_UPS: 'insight_follow_ups',
} as const;

export const SCHEMA_VERSION = 33;
