import { useFeatureFlag } from './useFeatureFlag';

/** Whether the member belongs to the team and sees its tools. */
export const useCanShowInternalFeatures = (): boolean => Boolean(useFeatureFlag('alpha_user'));
