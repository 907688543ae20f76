/*
 * Reads the member in a single request: who they are, their sensor configurations, their dietitian
 * and a chosen set of user values. The result is what getMe returns and what the cache holds under
 * ME_QUERY_KEY, so the member's type follows from the fields selected here.
 */
import { graphql } from '@/data/gql';

/**
 * The request names each user value it wants, so a screen that reads another one needs its key
 * added to this list. The values come without a selection of their own fields, as one object by
 * key: profile_image_key, for instance, holds an object with a field of the same name, which
 * readStoredKey unpacks. The three sensor fields select the same four parts, so that
 * configurations from any of them can be compared.
 */
export const GetMe = graphql(`
  query GetMe {
    me {
      id
      firstName
      lastName
      email
      startedAt
      stripeLocale
      stripeCustomerId
      eligibleForMetabolicPanel
      userValues(
        keys: [
          "current_timezone"
          "profile_image_key"
          "email_preference"
          "analytics_preference"
          "glucose_game"
          "stability_ring"
          "nps_state"
          "labs_modal_display"
          "stability_score_onboarding_display"
          "favorited_insights_content"
          "push_notification_preference"
          "hybrid_user_onboarding"
          "today_timeline_onboarding"
          "zones_onboarding"
          "custom_max_heart_rate"
          "user_completed_onboarding_intro"
          "user_completed_primer_onboarding"
          "energy_check_in_onboarding"
          "special_cohorts"
          "habit_loops_onboarding_display"
          "glp1_post_enrollment_onboarding_display"
          "average_cycle_length"
          "tidera_guide_consent"
          "keyboard_voice_dictation_callout_dismissed"
          "baseline_completion_seen"
          "tidera_guide_settings"
          "ai_coach_settings_callout_dismissed_mobile"
          "xai_powered_by_tidera_announcement"
          "ai_assistants_announcement"
          "last_promo_shown_at"
          "onboarding_setup_tasks_card_dismissed"
          "challenge"
        ]
      )
      referralCode {
        code
        url
      }
      showDexcomSetupPrompt
      analyticsId
      sensorConfig {
        manufacturer
        market
        model
        connection
      }
      lastSensorConfigOrdered {
        manufacturer
        market
        model
        connection
      }
      allSupportedSensorConfigs {
        manufacturer
        market
        model
        connection
      }
      hasEverSelectedG7
      hasAccessToDietitians
      hasReviewedClinicianNotesAvailable
      dietitian {
        id
        firstName
        lastName
      }
    }
  }
`);
