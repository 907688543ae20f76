/*
 * Gathers hooks and components that work next to the tabs rather than inside a screen. Rendering
 * TabEffects starts the hooks at once, while part of the components wait until useIsDrawn reports
 * true. It returns a fragment, so it adds no view of its own around them.
 */
import { useEffect } from 'react';

import { AiAssistantsAnnouncement } from '@/components/assistant/connections/AiAssistantsAnnouncement';
import { GLP1LogGuideSuggestionPresenter } from '@/components/glp1/GLP1LogGuideSuggestionPresenter';
import { LabsModal } from '@/components/labs/LabsModal';
import { DisclaimerChecker } from '@/components/onboarding-tasks/DisclaimerChecker';
import { useHabitHistorySync } from '@/data/habit-targets/useHabitHistorySync';
import { UnreadMessagesAppIconBadgeSync } from '@/data/messaging/UnreadMessagesAppIconBadgeSync';
import { useLeaveStepsToSetupTasks } from '@/data/onboarding-tasks/useLeaveStepsToSetupTasks';
import { useRecommendationsNotification } from '@/data/recommendations/useRecommendationsNotification';
import { OnlyForStartUpState } from '@/data/start-up/OnlyForStartUpState';
import { TimezoneChecker } from '@/data/sync-starts/TimezoneChecker';
import { useDatabaseSyncOnAppOpenAndForeground } from '@/data/sync-starts/useDatabaseSyncOnAppOpenAndForeground';
import { sendKeptUserValues } from '@/data/user/keptUserValues';
import { useRegisterAppOpen } from '@/data/user/useRegisterAppOpen';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { useOnboardingNavigationManager } from './useOnboardingNavigationManager';

/** The first frame need not wait for the badge of My Data. */
function RecommendationsBadge() {
  // A hook may not be called conditionally. In a component of its own it can still start late,
  // because TabEffects mounts that component when isDrawn is true.
  useRecommendationsNotification();
  return null;
}

/** What runs beside the tabs, as long as a member is signed in. */
export function TabEffects() {
  useDatabaseSyncOnAppOpenAndForeground();
  useRegisterAppOpen();
  useHabitHistorySync();
  useLeaveStepsToSetupTasks();
  useOnboardingNavigationManager();
  // The empty list makes this run once per mount, after the first commit, and not again when
  // TabEffects renders anew.
  useEffect(sendKeptUserValues, []);
  // Holds back the four components below that are guarded by it. TimezoneChecker, the disclaimer's
  // state check and GLP1LogGuideSuggestionPresenter mount with the first render.
  const isDrawn = useIsDrawn();
  return (
    <>
      <TimezoneChecker />
      <OnlyForStartUpState states="Complete">
        <DisclaimerChecker />
      </OnlyForStartUpState>
      {isDrawn && <RecommendationsBadge />}
      {isDrawn && <LabsModal />}
      {isDrawn && <UnreadMessagesAppIconBadgeSync />}
      {isDrawn && <AiAssistantsAnnouncement />}
      <GLP1LogGuideSuggestionPresenter />
    </>
  );
}
