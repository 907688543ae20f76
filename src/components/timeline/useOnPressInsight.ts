import { useNavigation } from '@react-navigation/native';

import { isGLP1JourneyInsight, openGLP1JourneyCardInQuorvi } from '@/data/insights/glp1Journey';
import { isNewInsight, useNewestInsightTimestampWhenBadgeLastCleared } from '@/data/insights/newInsight';
import type { UserFeed } from '@/data/insights/UserFeed';

/** Opens an insight, most as a story. From then on neither it nor an older one counts as new. */
export function useOnPressInsight(): (insight: UserFeed) => void {
  const navigation = useNavigation();
  const [lastOpened, setLastOpened] = useNewestInsightTimestampWhenBadgeLastCleared();
  return (insight) => {
    if (isNewInsight(insight.activeAt, lastOpened)) setLastOpened(insight.activeAt);
    if (isGLP1JourneyInsight(insight.identifier)) openGLP1JourneyCardInQuorvi(insight);
    else navigation.navigate('InsightContentViewerModal', { insight });
  };
}
