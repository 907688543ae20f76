/*
 * Gathers the stored health answers into labelled rows under four headings, each row with a way
 * back to the question behind it. One query feeds all sections; its values are turned into display
 * texts here, and AnswersReview gets both the texts and the query itself. Editing a row pushes its
 * question screen in edit mode.
 */
import { useNavigation } from '@react-navigation/native';

import { AnswersReview, type ReviewedAnswer } from '@/components/health-profile/AnswersReview';
import { OnboardingTaskType } from '@/data/gql/enums';
import { HealthHistoryOptions as options } from '@/data/health-profile/healthProfileOptions';
import {
  formatHealthProfileBoolean,
  formatHealthProfileChoice as choice,
  formatHealthProfileList as list,
} from '@/data/health-profile/healthProfileTexts';
import { useHealthProfileValuesQuery } from '@/data/health-profile/useHealthProfileValuesQuery';
import type { HealthHistoryRoutes, ScreenNavigation } from '@/navigation/core/routes';

const EVENTS = {
  edit: 'Health History Review - Edit Tapped',
  confirm: 'Health History + Goals Confirmed',
};

/**
 * Leaving out the review itself means that a row cannot name this screen as the place to edit its
 * answer; the type check refuses it.
 */
type Question = Exclude<keyof HealthHistoryRoutes, 'HealthHistoryReviewScreen'>;

/** What the member has told about health and goals, before the set-up task ends. */
export function HealthHistoryReviewScreen() {
  const { push } = useNavigation<ScreenNavigation>();
  const query = useHealthProfileValuesQuery();
  // Undefined until the query has data, hence the optional chaining below. The formatters run in
  // that state too, so their texts alone do not tell an unanswered question from one not yet
  // loaded; each section carries the query in its "of" property as well.
  const profile = query.data;
  const row = (label: string, value: string, route: Question, scrollTo?: string): ReviewedAnswer => ({
    label,
    value,
    // scrollTo names the question within a screen that holds several, such as 'stress' on
    // LifestyleScreen. The goals row passes none.
    onEdit: () => push(route, { editMode: true, scrollTo }),
  });
  const sleep = choice(profile?.sleepHours, options.SLEEP_HOURS_OPTIONS);
  const stress = choice(profile?.stressLevel, options.STRESS_LEVEL_OPTIONS);
  const exercise = choice(profile?.exerciseDays, options.EXERCISE_DAYS_OPTIONS);
  const alcohol = choice(profile?.alcoholConsumption, options.ALCOHOL_CONSUMPTION_OPTIONS);
  const diet = list(profile?.dietApproach, options.DIET_APPROACH_OPTIONS);
  const allergies = list(profile?.foodAllergies, options.FOOD_ALLERGY_OPTIONS);
  const goals = list(profile?.healthGoals, options.HEALTH_GOAL_OPTIONS);
  return (
    <AnswersReview
      events={EVENTS}
      headerTitle="Health History + Goals"
      sections={[
        {
          title: 'Health History',
          of: query,
          answers: [
            row('Medical Conditions', list(profile?.medicalConditions), 'MedicalHistoryScreen', 'conditions'),
            row('Medications', list(profile?.medications), 'MedicalHistoryScreen', 'medications'),
            row('Supplements', list(profile?.supplements), 'MedicalHistoryScreen', 'supplements'),
          ],
        },
        {
          title: 'Lifestyle',
          of: query,
          answers: [
            row('Sleep', sleep, 'LifestyleScreen', 'sleep'),
            row('Stress', stress, 'LifestyleScreen', 'stress'),
            row('Exercise Days', exercise, 'LifestyleScreen', 'exercise'),
            row('Alcohol', alcohol, 'LifestyleScreen', 'alcohol'),
            row('Tobacco Use', formatHealthProfileBoolean(profile?.tobaccoUse), 'LifestyleScreen', 'tobacco'),
          ],
        },
        {
          title: 'Diet & Nutrition',
          of: query,
          answers: [
            row('Diet Approach', diet, 'DietNutritionScreen', 'dietApproach'),
            row('Food Allergies', allergies, 'DietNutritionScreen', 'foodAllergies'),
          ],
        },
        { title: 'Health Goals', of: query, answers: [row('Health Goals', goals, 'HealthGoalsScreen')] },
      ]}
      taskType={OnboardingTaskType.HealthHistoryGoals}
    />
  );
}
