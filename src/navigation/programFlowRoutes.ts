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

import type { RouteList } from './RouteList';

/** The screens of the window in which a program is chosen, set up and changed. */
export const programFlowRoutes: RouteList<ProgramFlowRoutes> = [
  { name: 'ProgramSettings', getComponent: () => ProgramSettings },
  { name: 'ProgramSelection', getComponent: () => ProgramSelection },
  { name: 'ProgramPreview', getComponent: () => ProgramPreviewScreen },
  { name: 'SelectSecondaryHabits', getComponent: () => SelectSecondaryHabitsScreen },
  { name: 'ProgramChangeHabitSelection', getComponent: () => ProgramChangeHabitSelection },
  { name: 'ProgramReview', getComponent: () => ProgramReview },
  { name: 'ProgramFeedback', getComponent: () => ProgramFeedbackScreen },
  { name: 'HabitSelection', getComponent: () => HabitSelection },
  { name: 'GoalDashboard', getComponent: () => GoalDashboard },
  { name: 'GoalRecentLogs', getComponent: () => RecentLogsScreen },
  { name: 'HabitLoopsOnboarding', getComponent: () => HabitLoopsOnboarding },
  { name: 'GLP1TreatmentState', getComponent: () => GLP1TreatmentStateScreen },
  { name: 'GLP1MedicationDetails', getComponent: () => GLP1MedicationDetailsScreen },
  { name: 'GLP1DoseDayTime', getComponent: () => GLP1DoseDayTimeScreen },
  { name: 'GLP1PostEnrollmentOnboarding', getComponent: () => GLP1PostEnrollmentOnboardingScreen },
  { name: 'CurrentWeight', getComponent: () => CurrentWeightScreen },
  { name: 'IdealWeight', getComponent: () => IdealWeightScreen },
  { name: 'ActivityLevel', getComponent: () => ActivityLevelScreen },
  { name: 'EditCurrentWeight', getComponent: () => EditCurrentWeightScreen },
  { name: 'EditIdealWeight', getComponent: () => EditIdealWeightScreen },
  { name: 'EditActivityLevel', getComponent: () => EditActivityLevelScreen },
  { name: 'CheckInsConfiguration', getComponent: () => CheckInsConfigurationScreen },
  { name: 'CheckInConfigDetail', getComponent: () => CheckInConfigDetailScreen },
];
