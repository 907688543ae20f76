import type { ProgramFlowRoutes } from '@/navigation/core/routes';
import { CheckInConfigDetailScreen } from '@/screens/check-ins-configuration/CheckInConfigDetailScreen';
import { CheckInsConfigurationScreen } from '@/screens/check-ins-configuration/CheckInsConfigurationScreen';
import { GoalDashboard } from '@/screens/goal-dashboard/GoalDashboard';
import { RecentLogsScreen } from '@/screens/goal-recent-logs/RecentLogsScreen';
import { HabitLoopsOnboarding } from '@/screens/habit-loops-intro/HabitLoopsOnboarding';
import { HabitSelection } from '@/screens/habit-selection/HabitSelection';
import { ProgramFeedbackScreen } from '@/screens/program-feedback/ProgramFeedbackScreen';
import { ActivityLevelScreen } from '@/screens/program-flow/ActivityLevelScreen';
import { CurrentWeightScreen } from '@/screens/program-flow/CurrentWeightScreen';
import { EditActivityLevelScreen } from '@/screens/program-flow/EditActivityLevelScreen';
import { EditCurrentWeightScreen } from '@/screens/program-flow/EditCurrentWeightScreen';
import { EditIdealWeightScreen } from '@/screens/program-flow/EditIdealWeightScreen';
import { GLP1DoseDayTimeScreen } from '@/screens/program-flow/GLP1DoseDayTimeScreen';
import { GLP1MedicationDetailsScreen } from '@/screens/program-flow/GLP1MedicationDetailsScreen';
import { GLP1PostEnrollmentOnboardingScreen } from '@/screens/program-flow/GLP1PostEnrollmentOnboardingScreen';
import { GLP1TreatmentStateScreen } from '@/screens/program-flow/GLP1TreatmentStateScreen';
import { IdealWeightScreen } from '@/screens/program-flow/IdealWeightScreen';
import { ProgramChangeHabitSelection } from '@/screens/program-flow/ProgramChangeHabitSelection';
import { ProgramPreviewScreen } from '@/screens/program-flow/ProgramPreviewScreen';
import { ProgramReview } from '@/screens/program-flow/ProgramReview';
import { ProgramSelection } from '@/screens/program-flow/ProgramSelection';
import { ProgramSettings } from '@/screens/program-flow/ProgramSettings';
import { SelectSecondaryHabitsScreen } from '@/screens/program-flow/SelectSecondaryHabitsScreen';

import type { Screens } from './Screens';

/** The screens of the window in which a program is chosen, set up and changed. */
export const programFlowRoutes: Screens<ProgramFlowRoutes> = {
  ProgramSettings: { getComponent: () => ProgramSettings },
  ProgramSelection: { getComponent: () => ProgramSelection },
  ProgramPreview: { getComponent: () => ProgramPreviewScreen },
  SelectSecondaryHabits: { getComponent: () => SelectSecondaryHabitsScreen },
  ProgramChangeHabitSelection: { getComponent: () => ProgramChangeHabitSelection },
  ProgramReview: { getComponent: () => ProgramReview },
  ProgramFeedback: { getComponent: () => ProgramFeedbackScreen },
  HabitSelection: { getComponent: () => HabitSelection },
  GoalDashboard: { getComponent: () => GoalDashboard },
  GoalRecentLogs: { getComponent: () => RecentLogsScreen },
  HabitLoopsOnboarding: { getComponent: () => HabitLoopsOnboarding },
  GLP1TreatmentState: { getComponent: () => GLP1TreatmentStateScreen },
  GLP1MedicationDetails: { getComponent: () => GLP1MedicationDetailsScreen },
  GLP1DoseDayTime: { getComponent: () => GLP1DoseDayTimeScreen },
  GLP1PostEnrollmentOnboarding: { getComponent: () => GLP1PostEnrollmentOnboardingScreen },
  CurrentWeight: { getComponent: () => CurrentWeightScreen },
  IdealWeight: { getComponent: () => IdealWeightScreen },
  ActivityLevel: { getComponent: () => ActivityLevelScreen },
  EditCurrentWeight: { getComponent: () => EditCurrentWeightScreen },
  EditIdealWeight: { getComponent: () => EditIdealWeightScreen },
  EditActivityLevel: { getComponent: () => EditActivityLevelScreen },
  CheckInsConfiguration: { getComponent: () => CheckInsConfigurationScreen },
  CheckInConfigDetail: { getComponent: () => CheckInConfigDetailScreen },
};
