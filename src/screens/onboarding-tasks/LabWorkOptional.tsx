/*
 * Fills the shared lab work screen with the wording and the task type for members who may do
 * without lab work.
 */
import { OnboardingTaskType } from '@/data/gql/enums';

import { LabWorkScreen } from './_components/LabWorkScreen';

export const LabWorkOptional = () => (
  <LabWorkScreen
    footnote="Lab work is optional but helps you track how your health changes over time."
    subtitle="Purchase and/or schedule a Tidera lab blood draw or upload lab work to establish your baseline health. Choose an option below to get started."
    taskType={OnboardingTaskType.LabWorkOptional}
  />
);
