/** What "sync_control" remembers. The edges of a pulled range are local midnights in milliseconds. */
export const SyncControlFlags = {
  USER_STARTED_AT: 'user_started_at',
  LOGS_FETCHED_FROM: 'logs_fetched_from',
  LOGS_FETCHED_TO: 'logs_fetched_to',
  ZONES_FETCHED_FROM: 'zones_fetched_from',
  ZONES_FETCHED_TO: 'zones_fetched_to',
  USER_FEED_TEMPLATES_FETCHED_FROM: 'user_feed_templates_fetched_from',
  USER_FEED_TEMPLATES_FETCHED_TO: 'user_feed_templates_fetched_to',
  INSIGHTS_FETCHED_FROM: 'insights_fetched_from',
  INSIGHTS_FETCHED_TO: 'insights_fetched_to',
  DAY_STATS_FETCHED_FROM: 'day_stats_fetched_from',
  // Reserved: nothing writes the next five, so they read as 0.
  GLUCOSE_FETCHED_FROM: 'glucose_fetched_from',
  GLUCOSE_FETCHED_TO: 'glucose_fetched_to',
  DAY_STATS_FETCHED_TO: 'day_stats_fetched_to',
  INSIGHT_FOLLOW_UPS_FETCHED_FROM: 'insight_follow_ups_fetched_from',
  INSIGHT_FOLLOW_UPS_FETCHED_TO: 'insight_follow_ups_fetched_to',
  DATABASE_IS_SYNCING: 'database_is_syncing',
  DISPLAY_SYNC_LOADER_INDICATOR_WHILE_SYNCING: 'display_sync_loader_indicator_while_syncing',
} as const;

export type SyncControlFlag = (typeof SyncControlFlags)[keyof typeof SyncControlFlags];

/** Under this key the same table holds the logs that were sent and have no answer yet. */
export const SENT_LOGS = 'sent_logs';
