import { useNavigation, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, use, useState } from 'react';

import { OnboardingScreenType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';
import type { QuestionParams } from '@/navigation/core/routes';

interface Flow {
  /** Begins the names of the flow's events. */
  name: string;
  /** Opens the next question, or goes back to the review that asked for a change. */
  onScreenComplete: (screenType: OnboardingScreenType, editMode: boolean) => void;
}

const HealthProfileFlowContext = createContext<Flow | undefined>(undefined);

/** Lets the questions below it move on. */
export const HealthProfileFlowProvider = ({ children, ...flow }: PropsWithChildren<Flow>) => (
  <HealthProfileFlowContext value={flow}>{children}</HealthProfileFlowContext>
);

export function useHealthProfileFlow() {
  const flow = use(HealthProfileFlowContext);
  const params: QuestionParams = useRoute().params;
  if (!flow) throw new Error('useHealthProfileFlow must be used within a HealthProfileFlowProvider');
  return { ...flow, editMode: params?.editMode ?? false, scrollTo: params?.scrollTo };
}

const nameOf = (type: OnboardingScreenType) =>
  Object.entries(OnboardingScreenType).find(([, value]) => value === type)?.[0];

interface Answer {
  /** What could not be saved: "health goals". */
  what: string;
  /** The same for the log, where it is named otherwise. */
  logged?: string;
}

/** Saves the answer of a question and moves on. When that fails, the question stays as it is. */
export function useSubmitAnswer(type: OnboardingScreenType, { what, logged = what }: Answer) {
  const { name, onScreenComplete, editMode } = useHealthProfileFlow();
  const { isFocused } = useNavigation();
  const [isSaving, setIsSaving] = useState(false);

  const submit = async (save: () => Promise<unknown>) => {
    setIsSaving(true);
    try {
      trackOnboardingEvent(`${name} Step Submitted`, { screen: nameOf(type), editMode });
      await save();
      // The member may have gone back meanwhile.
      if (isFocused()) onScreenComplete(type, editMode);
    } catch (error) {
      Toast.show({ type: 'error', text1: `Error saving ${what}. Please try again.` });
      const errorMessage = error instanceof Error ? error.message : null;
      logger.error(`Error saving ${logged}`, { errorMessage, error });
    } finally {
      setIsSaving(false);
    }
  };
  return { isSaving, submit: (save: () => Promise<unknown>) => void submit(save) };
}
