import type { ReactNode } from 'react';

import { ScreenWrapperV2, type ScreenWrapperV2Props } from '@/components/onboarding-tasks/ScreenWrapperV2';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { useStoredHealthProfile } from '@/data/health-profile/useStoredHealthProfile';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { SpinnerContainer } from '@/design-system/layout/SpinnerContainer';

const fill = { flex: 1, justifyContent: 'center' } as const;

interface StoredHealthProfileProps extends Pick<ScreenWrapperV2Props, 'headerTitle' | 'progress'> {
  /** Draws the question with what was answered before. Newer answers do not change what the member enters. */
  children: (profile: HealthHistoryGoalsProfile) => ReactNode;
}

/** Loads the stored answers first: a form without them would write over them. */
export function StoredHealthProfile({ children, ...header }: StoredHealthProfileProps) {
  const { profile, isLoading, refetch } = useStoredHealthProfile();
  if (profile) return children(profile);
  return (
    <ScreenWrapperV2 {...header}>
      {isLoading ? (
        <SpinnerContainer style={fill} />
      ) : (
        <LoadFailure
          buttonId="healthProfile.retry"
          failure="Your answers could not be loaded"
          refetch={refetch}
          style={fill}
        />
      )}
    </ScreenWrapperV2>
  );
}
