/*
 * The props that recommendation cards share: the recommendation itself and two optional settings
 * for its display.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

export interface RecommendationItemProps {
  recommendation: UserRecommendation;
  showDateAndStatus?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
}
