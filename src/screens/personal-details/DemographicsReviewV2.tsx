/*
 * Builds the review of the personal details: one section from the demographics, height and weight
 * queries, and a second from the health profile where the task asks for it. Two hooks turn the
 * query results into rows of label, text and edit action, and AnswersReview receives them as
 * sections. An edit action pushes the question's own screen in edit mode. Each section carries its
 * own loading state under "of", apart from its texts.
 */
import { useNavigation } from '@react-navigation/native';

import { AnswersReview, type ReviewedSection } from '@/components/health-profile/AnswersReview';
import { OnboardingScreenType, OnboardingTaskType } from '@/data/gql/enums';
import { useHealthProfileValuesQuery } from '@/data/health-profile/useHealthProfileValuesQuery';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { getActivityLevelTitle } from '@/data/programs/activityLevels';
import { getHeightLabel } from '@/data/user/heights';
import { getOnboardingOptionsMap } from '@/data/user/personalizationOptions';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useUserHeightQuery } from '@/data/user/useUserHeightQuery';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { allLoaded } from '@/lib/allLoaded';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { useDemographicsProgress } from './_data/useDemographicsProgress';
import { describeHealthProfile } from './_utils/describeHealthProfile';

const EVENTS = { edit: 'Personal Details Review - Edit Tapped', confirm: 'Personal Details Confirmed' };
/**
 * Built once when the module loads, as the names don't depend on the member.
 */
const NAMES = getOnboardingOptionsMap();
const NOT_SET = 'Not set';
/**
 * Null, undefined and 0 all read as "Not set"; 182.6 becomes "183 lbs".
 */
const inPounds = (weight?: number | null) => (weight ? `${Math.round(weight)} lbs` : NOT_SET);
const edit = { editMode: true };

function useDemographicsAnswers(): ReviewedSection {
  const { push } = useNavigation<ScreenNavigation>();
  const query = useGetDemographicsQuery();
  const height = useUserHeightQuery();
  const weight = useLatestWeight();
  // The empty object lets the rows be built before the query has data; they read "Not set" until
  // then.
  const { activityLevel, goalValues, sex } = query.data ?? {};
  // The rows draw on three sources, so the section's state combines all three queries. A sex
  // without an entry in NAMES is shown by its raw id rather than hidden.
  return {
    title: 'Demographics',
    of: allLoaded(query, height, weight),
    answers: [
      {
        label: 'Biological Sex',
        value: sex ? (NAMES.get(sex) ?? sex) : NOT_SET,
        onEdit: () => push('SexAtBirthV2', edit),
      },
      {
        label: 'Height',
        value: height.data ? getHeightLabel(Math.round(height.data)) : NOT_SET,
        onEdit: () => push('HeightV2', edit),
      },
      { label: 'Current Weight', value: inPounds(weight.data?.value), onEdit: () => push('WeightV2', edit) },
      {
        label: 'Ideal Weight',
        value: inPounds(goalValues?.targetWeight),
        onEdit: () => push('IdealWeightV2', edit),
      },
      {
        label: 'Activity Level',
        value: activityLevel ? getActivityLevelTitle(activityLevel) : NOT_SET,
        onEdit: () => push('ActivityLevelV2', edit),
      },
    ],
  };
}

function useHealthProfileAnswers(): ReviewedSection {
  const { push } = useNavigation<ScreenNavigation>();
  const query = useHealthProfileValuesQuery();
  // Runs while the query is still loading, too: undefined data falls back to an empty profile
  // there.
  const texts = describeHealthProfile(query.data);
  // Returns the press handler, so it can be called while the rows are built. The name picks the
  // question to start at: "sleep" asks sleep and stress, "exercise" just that one, "alcohol" also
  // tobacco. It must match a step in LIFESTYLE_STEPS, or the screen starts at the first question.
  const editLifestyle = (scrollTo: string) => () => push('LifestyleV2', { editMode: true, scrollTo });
  return {
    title: 'Health Profile',
    of: query,
    answers: [
      { label: 'Health Goals', value: texts.goals, onEdit: () => push('HealthGoalsV2', edit) },
      { label: 'Medical History', value: texts.medical, onEdit: () => push('MedicalHistoryV2', edit) },
      { label: 'Daily Rhythm', value: texts.rhythm, onEdit: editLifestyle('sleep') },
      { label: 'Movement', value: texts.movement, onEdit: editLifestyle('exercise') },
      { label: 'Alcohol & Tobacco', value: texts.alcoholAndTobacco, onEdit: editLifestyle('alcohol') },
      { label: 'Diet & Nutrition', value: texts.diet, onEdit: () => push('DietNutritionV2', edit) },
    ],
  };
}

/** What the member has told about themselves, before the set-up task ends. */
export function DemographicsReviewV2() {
  const demographics = useDemographicsAnswers();
  // Called even where the section is left out below, because hooks can't be called conditionally.
  const profile = useHealthProfileAnswers();
  const task = useOnboardingTask(OnboardingTaskType.PersonalDetails);
  // Undefined as long as the task or its screens are missing, which leaves the review with the
  // demographics section alone.
  const asksForHealth = task?.screens?.some(({ type }) => type === OnboardingScreenType.HealthGoals);
  return (
    <AnswersReview
      events={EVENTS}
      headerTitle="Review"
      progress={useDemographicsProgress(OnboardingScreenType.Review)}
      sections={asksForHealth ? [demographics, profile] : [demographics]}
      taskType={OnboardingTaskType.PersonalDetails}
    />
  );
}
