/** Every flag that the app knows, with the value it has until the first answer from outside. */
export const flagFallbacks = {
  alpha_user: false,
  'glp1-program-enabled': false,
  mobile_enable_health_debugger: false,
  mobile_outage_message: false,
  mobile_show_irb_study_sensor_banner_if_still_applicable: false,
  mobile_theme_mode_toggle_20240606: true,
  'season-dietitians': true,
  mobile_progressive_onboarding_ability_to_reset_20241014: false,
  mobile_tidera_guide_button_enabled_release_20251201: false,
  mobile_assistant_show_tool_calls_debug_20251029: false,
  mobile_halcyr_user_group_20260605: false,
  mobile_xai_powered_by_tidera_announcement_enabled_20260605: false,
  'tidera-guide-model-selector-enabled': false,
  mobile_cgm_renewal_modal_enabled_20250917: false,
  mobile_hide_beta_tags: true,
  mobile_ai_assistants_announcement_20261008: false,
  stelo_display_floor_55_enabled_20260917: false,
  mobile_hide_library_20260402: false,
  mobile_nps_banner_presentation: false,
  mobile_morning_sms_notification_release_20250724: false,
  mobile_reproductive_health_imports_release_20251027: true,
  mobile_historical_health_imports_enabled_internal_20251016: false,
  mobile_recommendations_habits_enabled_release_20251111: false,
  mobile_new_habit_recommendations_enabled_release_20251125: false,
  mobile_new_program_recommendations_enabled_release_20251125: false,
  mobile_health_score_internal_20251105: false,
  mobile_cohort_in_app_experience_release_20260128: false,
  new_user_onboarding_tasks_enabled_release_20260219: true,
  mobile_health_app_sensor_enabled_20260602: false,
  mobile_libre_sensor_enabled_20260215: false,
  mobile_sleep_report_stages_release_20260603: false,
  mobile_ai_food_logging_popup: false,
  mobile_ai_food_logging_openai_frontier_20260527: false,
  mobile_ai_food_logging_grok_4_3_20260606: false,
  mobile_recipe_paste_import_release_20260831: false,
  mobile_ungroup_zone_timeline_release_20260718: false,
  mobile_suggested_meals_timeline_release_20260722: false,
  mobile_water_intake_logging_release_20260715: false,
  stelo_five_minute_refresh_enabled_20260917: false,
  mobile_hide_gift_cards_20260317: true,
} as const satisfies Record<string, boolean>;

/**
 * Taken from the table, so a new flag needs an entry there and no second list: the type checker
 * refuses other keys, and effectiveFlags.ts goes through the table's own keys at run time. When an
 * entry is renamed, a value stored or loaded under the old name is no longer read, and the new
 * name starts from its fallback.
 */
export type FlagKey = keyof typeof flagFallbacks;
/** A flag from outside may also be a text. */
export type FlagValue = boolean | string;
/**
 * Has a value for each key, because flagsFrom puts the fallback where the source gives null or
 * undefined. False and an empty text are answers and stay as they are.
 */
export type Flags = Readonly<Record<FlagKey, FlagValue>>;
/**
 * A missing key means that nothing is set for the flag, so the next source decides. With
 * alpha_user set to false there is an override; an empty object holds none.
 */
export type FlagOverrides = Readonly<Partial<Flags>>;
