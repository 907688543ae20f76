/*
 * Sets up the shared lab work screen for the scheduling task: it passes SCHEDULE_LAB_OPTIONS in
 * place of the default options, with its own texts, and leaves opening pages and skipping to that
 * screen.
 */
import { OnboardingTaskType } from '@/data/gql/enums';

import { LabWorkScreen } from './_components/LabWorkScreen';
import { SCHEDULE_LAB_OPTIONS } from './_utils/labOptions';

export const ScheduleLabWork = () => (
  <LabWorkScreen
    footnote="Your membership includes lab work. Schedule your blood draw to get started."
    options={SCHEDULE_LAB_OPTIONS}
    subtitle="Schedule your baseline labs so your clinician can review your results. Optionally, upload previous lab results to share with your clinician. Choose an option below to get started."
    taskType={OnboardingTaskType.ScheduleLabWork}
  />
);
