/*
 * Describes the personal details task as data and leaves the running of it to questionStack. The
 * order of the questions comes from PERSONAL_DETAILS, while the screens are given here by route
 * name, so the two have to be kept in step. The questions are wrapped in the flow's frame first;
 * the review screen is handed over bare.
 */
import type { ComponentType } from 'react';

import { OnboardingTaskType } from '@/data/gql/enums';
import { PERSONAL_DETAILS } from '@/data/onboarding-tasks/questionOrder';
import { ActivityLevelV2 } from '@/screens/personal-details/ActivityLevelV2';
import { DemographicsFlowWrapper } from '@/screens/personal-details/DemographicsFlowWrapper';
import { DemographicsReviewV2 } from '@/screens/personal-details/DemographicsReviewV2';
import { DietNutritionV2 } from '@/screens/personal-details/DietNutritionV2';
import { HealthGoalsV2 } from '@/screens/personal-details/HealthGoalsV2';
import { HeightV2 } from '@/screens/personal-details/HeightV2';
import { IdealWeightV2 } from '@/screens/personal-details/IdealWeightV2';
import { LifestyleV2 } from '@/screens/personal-details/LifestyleV2';
import { MedicalHistoryV2 } from '@/screens/personal-details/MedicalHistoryV2';
import { SexAtBirthV2 } from '@/screens/personal-details/SexAtBirthV2';
import { WeightV2 } from '@/screens/personal-details/WeightV2';

import { questionStack } from './questionStack';

/**
 * Makes a new component at each call, so it is called while the module loads and not during a
 * render. Called in a render, it would give React another component type each time, and the
 * question would be mounted anew and lose its state.
 */
const inFlow = (Question: ComponentType) => () => (
  <DemographicsFlowWrapper>
    <Question />
  </DemographicsFlowWrapper>
);

/** The set-up task in which members tell about themselves. */
export const DemographicsV2Navigator = questionStack({
  taskType: OnboardingTaskType.PersonalDetails,
  questions: PERSONAL_DETAILS,
  animation: 'none',
  error: {
    headerId: 'demographicsErrorHeader',
    buttonId: 'demographics-retry',
    message: 'Something went wrong loading your details.',
  },
  screens: {
    SexAtBirthV2: inFlow(SexAtBirthV2),
    HeightV2: inFlow(HeightV2),
    WeightV2: inFlow(WeightV2),
    IdealWeightV2: inFlow(IdealWeightV2),
    ActivityLevelV2: inFlow(ActivityLevelV2),
    HealthGoalsV2: inFlow(HealthGoalsV2),
    MedicalHistoryV2: inFlow(MedicalHistoryV2),
    LifestyleV2: inFlow(LifestyleV2),
    DietNutritionV2: inFlow(DietNutritionV2),
    DemographicsReviewV2,
  },
});
