/*
 * Fills the shared lab work screen with the wording and task type of the challenge, adding no
 * state or logic of its own.
 */
import { OnboardingTaskType } from '@/data/gql/enums';

import { LabWorkScreen } from './_components/LabWorkScreen';

export const ChallengeLabWork = () => (
  <LabWorkScreen
    footnote="You need recent lab work or a scheduled blood draw prior to joining a challenge."
    subtitle="Collect recent baseline biometrics (LDL, Triglycerides, ApoB) before the challenge begins. Choose an option below to get started."
    taskType={OnboardingTaskType.ChallengeLabWork}
  />
);
