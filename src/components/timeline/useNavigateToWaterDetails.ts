import { useNavigation } from '@react-navigation/native';

import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { hasRoute } from '@/navigation/core/hasRoute';

/** The press that opens all the water of a "yyyy-MM-dd" day. */
export function useNavigateToWaterDetails(date: string, source: string): (() => void) | undefined {
  const navigation = useNavigation();
  if (!hasRoute('WaterDetails')) return undefined;
  return () => {
    posthogCapture('Today - Water Summary Pressed', { date, source });
    navigation.navigate('WaterDetails', { date });
  };
}
