/*
 * Describes a member's onboarding progress as booleans and defines the two storage keys that hold
 * skipped set-up steps, which the onboarding loader reads back.
 */
import { persistedKey } from '@/lib/persisted-state/persistedKey';

/** What a new member has done already. */
export interface OnboardingFlags {
  /**
   * Unlike the other flags, true here means that the step is still to come.
   */
  needsIntro: boolean;
  finishedOnboarding: boolean;
  healthPermissionsSeen: boolean;
  hasPushNotificationsSetUp: boolean;
  pushNotificationsSkipped: boolean;
  habitSetupSkipped: boolean;
  hasHabitsSetUp: boolean;
  hasSeenDisclaimer: boolean;
}

export const HABIT_SETUP_SKIPPED_KEY = persistedKey('onboarding_habit_setup_skipped');
export const PUSH_NOTIFICATIONS_SKIPPED_KEY = persistedKey('onboarding_push_notifications_skipped');
