/*
 * Fills the shared card with one action, which records the press and opens the dietitian's screen.
 * The button, the menu entry and a press on the card all lead there, and no setup is asked for.
 */
import { useNavigation } from '@react-navigation/native';

import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import type { RecommendationItemProps } from './RecommendationItemProps';

export function ConsultDietitianRecommendationItem(props: RecommendationItemProps) {
  const { id, type: recommendationType } = props.recommendation;
  const { navigate } = useNavigation();
  const consult = () => {
    posthogCapture('Recommendations - Consult Pressed', { recommendationId: id, recommendationType });
    // `initial: false` keeps the tab's own first screen beneath the dietitian's, so that going
    // back leads there. Without it the target would be treated as the first screen of that stack.
    navigate('MainTabs', { screen: 'MoreTab', params: { screen: 'DietitianHome', initial: false } });
  };
  return (
    <BaseRecommendationItem
      {...props}
      icon="person"
      label="Consult Dietitian"
      mainAction={{
        buttonId: `recommendation.consult.${id}`,
        onPress: consult,
        systemIcon: 'person.crop.circle',
        title: 'Consult Dietitian',
      }}
      opensOnPress
    />
  );
}
