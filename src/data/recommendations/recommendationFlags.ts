/*
 * Reads the switches for recommendations and for two of their types. Only an exact `true` turns
 * one on; an undefined flag counts as off.
 */
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

export const useRecommendationsEnabled = () =>
  useFeatureFlag('mobile_recommendations_habits_enabled_release_20251111') === true;

export const useNewHabitRecommendationsEnabled = () =>
  useFeatureFlag('mobile_new_habit_recommendations_enabled_release_20251125') === true;

export const useNewProgramRecommendationsEnabled = () =>
  useFeatureFlag('mobile_new_program_recommendations_enabled_release_20251125') === true;
