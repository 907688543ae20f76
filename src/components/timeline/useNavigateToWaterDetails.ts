import { useNavigation } from '@react-navigation/native';

import type { UiEntry } from '@/data/entries/UiEntry';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** The press that opens all the water of the log's day, which need not be the day that shows its card. */
export function useNavigateToWaterDetails({ timestamp }: UiEntry, source: string): () => void {
  const navigation = useNavigation();
  return () => {
    const date = getClientDate(timestamp);
    posthogCapture('Today - Water Summary Pressed', { date, source });
    navigation.navigate('WaterDetails', { date });
  };
}
