/*
 * Previews a single insight, handed over as a route parameter, in the card component, with a
 * switch for its feedback controls. Links go through the app's own handler for insight actions,
 * while feedback is only acted out with a toast.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { useHandleInsightActionUrl } from '@/components/insights/useHandleInsightActionUrl';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Switch } from '@/design-system/inputs/Switch';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import type { RouteOf } from '@/navigation/core/routes';

import { InsightInfoCard } from './_components/InsightInfoCard';

/** An insight as a card, whose links lead where they lead in the feed. */
export function InsightCardPreviewer() {
  useNewScreenHeaderStyle('Insight Card Previewer');
  const styles = createStyles(useTheme());
  // The route has to be opened with an item, as nothing here loads one. An item without content
  // still shows its identifier, but no card.
  const { content, identifier } = useRoute<RouteOf<'InsightCardPreviewer'>>().params.item;
  // Closing the card leaves the previewer, since the card is all there is to see here.
  const { goBack } = useNavigation();
  // The real handler, so a tapped link does in the preview what it does for a member.
  const followLink = useHandleInsightActionUrl();
  // Off at first, and not kept: the next visit to the screen starts without the controls again.
  // The switch changes the card in place through shouldSolicitFeedback.
  const [hasFeedback, setHasFeedback] = useState(false);
  return (
    <ScrollingScreenContainer contentContainerStyle={styles.page}>
      <View style={styles.row}>
        <Callout>Identifier</Callout>
        <Callout color="secondary" style={styles.value}>
          {identifier}
        </Callout>
      </View>
      <View style={styles.row}>
        <Callout style={styles.label}>Show Feedback Controls</Callout>
        <Switch
          accessibilityLabel="Show Feedback Controls"
          onValueChange={setHasFeedback}
          value={hasFeedback}
        />
      </View>
      {content && (
        <InsightInfoCard
          content={content}
          id={identifier}
          onClose={goBack}
          onFollowLink={followLink}
          onSendFeedback={() => Toast.show({ text1: 'Sent fake feedback.' })}
          shouldSolicitFeedback={hasFeedback}
        />
      )}
    </ScrollingScreenContainer>
  );
}

/**
 * The label takes the free width and so pushes the switch to the right edge. The identifier fills
 * its row in the same way, but aligns its text to the right.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, paddingBottom: spacing.m },
  label: { flex: 1 },
  value: { flex: 1, textAlign: 'right' },
}));
