import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { useSession } from '@/data/session/useSession';
import { logger } from '@/lib/instrumentation/logger';

/** Shows the disclaimer to members with set-up tasks who have not accepted it on this phone. */
export function DisclaimerChecker() {
  const navigation = useNavigation();
  const isMissing = useSession(({ disclaimed, loggedIn }) => loggedIn && !disclaimed);
  const isNeeded = useOnboardingTasksV2Enabled() && isMissing;
  useEffect(() => {
    if (!isNeeded) return;
    logger.info('[DisclaimerChecker] User has not seen disclaimer, showing DisclaimerV2 screen');
    navigation.navigate('DisclaimerV2');
  }, [isNeeded, navigation]);
  return null;
}
