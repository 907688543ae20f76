/*
 * Describes the health history task for questionStack: its type, the order of its questions, the
 * texts for a failed load and its screens. Four components share their names with those of the
 * personal details task but come from the health-history folder, so the import path matters. Their
 * route names end in Screen instead of V2.
 */
import type { ComponentType } from 'react';

import { OnboardingTaskType } from '@/data/gql/enums';
import { HEALTH_HISTORY } from '@/data/onboarding-tasks/questionOrder';
import { DietNutritionV2 } from '@/screens/health-history/DietNutritionV2';
import { HealthGoalsV2 } from '@/screens/health-history/HealthGoalsV2';
import { HealthHistoryFlowWrapper } from '@/screens/health-history/HealthHistoryFlowWrapper';
import { HealthHistoryReviewScreen } from '@/screens/health-history/HealthHistoryReviewScreen';
import { LifestyleV2 } from '@/screens/health-history/LifestyleV2';
import { MedicalHistoryV2 } from '@/screens/health-history/MedicalHistoryV2';

import { questionStack } from './questionStack';

/**
 * Gives each question its own HealthHistoryFlowWrapper. It is called once per question at load,
 * which keeps the component types the same between renders.
 */
const inFlow = (Question: ComponentType) => () => (
  <HealthHistoryFlowWrapper>
    <Question />
  </HealthHistoryFlowWrapper>
);

/** The set-up task in which members tell their care team about their health and goals. */
export const HealthHistoryGoalsNavigator = questionStack({
  taskType: OnboardingTaskType.HealthHistoryGoals,
  questions: HEALTH_HISTORY,
  error: {
    headerId: 'healthHistoryGoalsErrorHeader',
    buttonId: 'healthHistoryGoals.retry',
    message: 'Something went wrong loading your health history.',
  },
  screens: {
    MedicalHistoryScreen: inFlow(MedicalHistoryV2),
    LifestyleScreen: inFlow(LifestyleV2),
    DietNutritionScreen: inFlow(DietNutritionV2),
    HealthGoalsScreen: inFlow(HealthGoalsV2),
    HealthHistoryReviewScreen,
  },
});
