import type { OnboardingTaskFieldsFragment } from '@/data/gql/graphql';

/** One set-up task, as the backend wants it shown. */
export type OnboardingTask = OnboardingTaskFieldsFragment;
