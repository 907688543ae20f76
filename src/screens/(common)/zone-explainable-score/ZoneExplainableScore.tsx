/*
 * Shows how a meal came to its score, for the zone whose id is in the route. The linked zone goes
 * through Loaded, which gets a text for failure and a function that draws the zone. Only a zone
 * with the status ScoreAvailable goes on to Explanation; without one, a line says that the score
 * is being calculated. Explanation stacks the header, one card per glucose contributor, and the
 * cards for macros and attributes, which leave themselves out when their score is undefined.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { MEAL_SCORE_RELEASE_NOTES_URL } from '@/constants/environment';
import { Layout } from '@/constants/Layout';
import { getGlucoseContributors } from '@/data/zones/scoreContributors';
import type { UiZone } from '@/data/zones/UiZone';
import { useLinkedZone } from '@/data/zones/useLinkedZone';
import { getZoneStatus, ZoneStatus } from '@/data/zones/zoneScore';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';
import { openUrl } from '@/platform/openUrl';

import { ZoneAttributesCard } from './_components/ZoneAttributesCard';
import { ZoneExplainerHeader } from './_components/ZoneExplainerHeader';
import { ZoneMacrosCard } from './_components/ZoneMacrosCard';
import { ZoneStatCard } from './_components/ZoneStatCard';

/** Why a zone has its score. */
export function ZoneExplainableScore() {
  const styles = createStyles(useTheme());
  const { zoneId } = useRoute<RouteOf<'ZoneExplainableScore'>>().params;
  const linked = useLinkedZone(zoneId);
  // The content scrolls beneath a transparent header, so headerHeight has to be its padding at the
  // top, or the first lines would start under the header. The options have to reach the header
  // too, which the next call sees to.
  const { headerHeight, headerOptions, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  useNewScreenHeaderStyle('Score Calculation', headerOptions);
  // It depends on zoneId alone, so another render or newly loaded data of the same zone does not
  // count as a further view. The arrow hands its result to React, so posthogCapture must return
  // nothing or a cleanup function.
  useEffect(
    () => posthogCapture('explainable meal score - explainable score screen - screen viewed', { zoneId }),
    [zoneId],
  );
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}>
        <Loaded failure="Your score could not be loaded" of={linked}>
          {(zone) =>
            zone && getZoneStatus(zone) === ZoneStatus.ScoreAvailable ? (
              <Explanation zone={zone} />
            ) : (
              <Headline style={styles.pending}>Your Score is being calculated.</Headline>
            )
          }
        </Loaded>
      </TideraScrollView>
    </>
  );
}

/**
 * Expects a zone whose score is available, which the caller has checked. Each contributor is a
 * pair of input and score, and the input serves as the key, so it may occur only once in the list.
 */
function Explanation({ zone }: { zone: UiZone }) {
  const styles = createStyles(useTheme());
  return (
    <>
      <ZoneExplainerHeader zone={zone} />
      <View style={styles.introduction}>
        <Title2 accessibilityRole="header">Your Score</Title2>
        <Callout color="secondary">
          Several factors go into computing your score. Here's how you did on each one.
        </Callout>
        <Callout color="secondary">
          We do additional calculation to determine your final score.{' '}
          <TideraText
            color="interactive"
            onPress={() => void openUrl(MEAL_SCORE_RELEASE_NOTES_URL)}
            style={styles.link}>
            Press here for more detail.
          </TideraText>
        </Callout>
      </View>
      {getGlucoseContributors(zone.stats).map(([input, score]) => (
        <ZoneStatCard key={input} score={score} statTextDescription={input} />
      ))}
      <ZoneMacrosCard zone={zone} />
      <ZoneAttributesCard zone={zone} />
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.sm, paddingBottom: spacing.l, paddingHorizontal: Layout.padding.screenHorizontal },
  pending: { marginTop: spacing.xxl, textAlign: 'center' },
  introduction: { gap: spacing.s, marginTop: spacing.sm },
  link: { textDecorationLine: 'underline' },
}));
