/** Followed by the day: whether its completed check-ins were celebrated already. */
export const CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX = 'check_ins_daily_celebration_shown_';

/** Set by those who build the app: every check-in is celebrated, and no day is remembered. */
export const CELEBRATION_DEBUG_ALWAYS_SHOW_KEY = 'celebration_debug_always_show';
