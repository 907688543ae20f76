import { keepUserValue } from '@/data/user/keptUserValues';

/** The member has answered the questions about themselves. */
export const rememberEndOfSteps = (): void => keepUserValue('hybrid_user_onboarding', { complete: true });
