import { useUserValue } from '@/data/user/useUserValue';

const KEY = 'stability_score_onboarding_display';
const NOT_SEEN = { stability_score_onboarding_seen: false };

/** Whether the member has been shown what the stability score is. */
export const useStabilityScoreDisplayFlag = () => useUserValue(KEY, NOT_SEEN);
