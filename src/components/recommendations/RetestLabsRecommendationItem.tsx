/*
 * Fills the shared base card for a recommendation to retest labs. The panel type from the metadata
 * feeds the details line, the event properties and the analytics event, while the button reports
 * the press and then opens the metabolic panel screen.
 */
import { useNavigation } from '@react-navigation/native';

import { PanelType } from '@/data/gql/enums';
import { Footnote } from '@/design-system/typography/Footnote';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import type { RecommendationItemProps } from './RecommendationItemProps';

/**
 * Keyed by plain string, since the metadata may name a panel that has no entry here. The details
 * line then falls back to the raw name.
 */
const PANELS: Readonly<Record<string, string | undefined>> = {
  [PanelType.Basic]: 'Basic Panel',
  [PanelType.Expanded]: 'Expanded Panel',
};

/** A lab panel to have taken again. */
export function RetestLabsRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, type: recommendationType } = props.recommendation;
  const { navigate } = useNavigation();
  // Without metadata or a panel name this is empty, and the card gets no details line.
  const panelType = metadata?.panelTypeName;
  const retest = () => {
    posthogCapture('Recommendations - Retest Labs Pressed', {
      recommendationId: id,
      recommendationType,
      panelType,
    });
    // With initial set to false, React Navigation keeps the first screen of the nested stack
    // underneath, so going back from the panel screen leads there.
    navigate('MainTabs', { screen: 'MoreTab', params: { screen: 'MetabolicPanelHome', initial: false } });
  };
  return (
    <BaseRecommendationItem
      {...props}
      details={
        panelType && (
          <Footnote color="secondary" fontWeight="600">
            {PANELS[panelType] ?? panelType}
          </Footnote>
        )
      }
      eventProperties={{ panelType }}
      icon="science"
      label="Retest Labs"
      mainAction={{
        buttonId: `recommendation.retestLabs.${id}`,
        onPress: retest,
        systemIcon: 'testtube.2',
        title: 'Retest Labs',
      }}
      opensOnPress
    />
  );
}
