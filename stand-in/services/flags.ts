/*
 * Gives each member's feature flags and lets a command switch them while the server runs. Fixed
 * values lie at the bottom, switches for everybody above them, and those of one member on top. The
 * switches are kept in the world, where one call writes them and later ones read them.
 */
import { SAMPLE_MEMBERS } from '../sample/members';
import type { CreateService } from '../service';

/** What the sample members can use beside what everybody has. */
const SWITCHED_ON = [
  'new_user_onboarding_tasks_enabled_release_20260219',
  'glp1-program-enabled',
  'mobile_tidera_guide_button_enabled_release_20251201',
  'tidera-guide-model-selector-enabled',
  'mobile_recommendations_habits_enabled_release_20251111',
  'mobile_new_habit_recommendations_enabled_release_20251125',
  'mobile_new_program_recommendations_enabled_release_20251125',
  'mobile_health_score_internal_20251105',
  'mobile_cohort_in_app_experience_release_20260128',
  'mobile_libre_sensor_enabled_20260215',
  'mobile_health_app_sensor_enabled_20260602',
  'mobile_sleep_report_stages_release_20260603',
  'mobile_recipe_paste_import_release_20260831',
  'mobile_historical_health_imports_enabled_internal_20251016',
  'mobile_ungroup_zone_timeline_release_20260718',
  'mobile_suggested_meals_timeline_release_20260722',
  'mobile_water_intake_logging_release_20260715',
];
/**
 * The entries written out below come after the spread, so they would win over the same key in
 * SWITCHED_ON.
 */
const FLAGS: Record<string, unknown> = {
  ...Object.fromEntries(SWITCHED_ON.map((key) => [key, true])),
  mobile_hide_gift_cards_20260317: false,
  mobile_ai_food_logging_popup: false,
  mobile_outage_message: false,
};
/**
 * Sent with every answer, whether the flag is on or off.
 */
const PAYLOADS = {
  mobile_outage_message: {
    title: 'Readings are late',
    message: 'Glucose may arrive an hour late today. Nothing is lost.',
  },
};

/**
 * Gives each member's feature flags. A command switches some, by default for everybody:
 * `curl -d '{"alpha_user": true}' 'localhost:4000/flags?email=ann@example.com'`.
 */
export const flags: CreateService =
  ({ world }) =>
  ({ method, path, query, body }) => {
    if (method !== 'POST') return undefined;
    // Parsed only when an answer calls it, so requests for other services pass by unread.
    const read = () => JSON.parse(body.toString());
    if (path === '/flags')
      return {
        answer() {
          const member = SAMPLE_MEMBERS.find(({ email }) => email === query.get('email'));
          // A missing email, or one that no sample member has, switches the flags for everybody.
          const whose = member?.id ?? 'everybody';
          // Merged over earlier switches: after one command for a flag and a second for another,
          // both hold.
          world.change(({ flags }) => (flags[whose] = { ...flags[whose], ...read() }));
          return { status: 204 };
        },
      };
    if (path !== '/analytics/flags/') return undefined;
    return {
      name: 'feature flags',
      answer() {
        const { flags: switched } = world.written;
        // The later spread wins: a flag that is true for everybody and false for this member comes
        // out false. The distinct_id must be the member's id, under which the command stores. An
        // id without switches adds nothing.
        const featureFlags = { ...FLAGS, ...switched.everybody, ...switched[read().distinct_id] };
        return { body: { featureFlags, featureFlagPayloads: PAYLOADS } };
      },
    };
  };
