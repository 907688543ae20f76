/*
 * Joins the profile mutation to the submit step of the flow, for screens below a
 * HealthProfileFlowProvider; without one the hook throws.
 */
import type { OnboardingScreenType } from '@/data/gql/enums';
import type { UpdateHealthHistoryGoalsProfileInput } from '@/data/gql/graphql';
import { useSetHealthProfileValuesMutation } from '@/data/health-profile/useSetHealthProfileValuesMutation';

import { useHealthProfileFlow, useSubmitAnswer } from './HealthProfileFlow';

/** Stores the answers of one screen of the health profile, then moves on. */
export function useSaveProfileAnswers(type: OnboardingScreenType, what: string) {
  const { editMode, scrollTo } = useHealthProfileFlow();
  const { mutateAsync } = useSetHealthProfileValuesMutation();
  const { isSaving, submit } = useSubmitAnswer(type, { what });
  return {
    editMode,
    scrollTo,
    isSaving,
    submitTitle: editMode ? 'Save' : 'Next',
    // mutateAsync returns a promise, which submit needs: it moves on after success and shows the
    // error toast on rejection.
    save: (answers: UpdateHealthHistoryGoalsProfileInput) => submit(() => mutateAsync(answers)),
  };
}
