import { useUserValue } from './useUserValue';

/** Whether the member has answered the questions about themselves. */
export const useCompletedOnboarding = (): boolean =>
  useUserValue('hybrid_user_onboarding', { complete: false })[0].complete;
