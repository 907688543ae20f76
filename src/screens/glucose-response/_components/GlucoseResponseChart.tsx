/*
 * Puts the zone's glucose chart on a card, with the score above the line and its contributors
 * below. Both are handed to ZoneAnalysisGlucoseChart as slots, so they wait with it until the
 * readings are there. It has to stand inside the providers of the active time and of the touch
 * state, because that chart reads both contexts.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { GlucoseResponseCard } from '@/components/zones/GlucoseResponseCard';
import { ZoneStatsWithScore } from '@/components/zones/ZoneStatsWithScore';
import { Layout } from '@/constants/Layout';
import type { UiZone } from '@/data/zones/UiZone';
import { getZoneStatus, ZoneStatus } from '@/data/zones/zoneScore';
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { GlucoseResponseScoreAnalysis } from './GlucoseResponseScoreAnalysis';
import { ZoneAnalysisGlucoseChart } from './ZoneAnalysisGlucoseChart';

/**
 * Passed on as height, which takes precedence over the default height that the chart works out
 * itself.
 */
const CHART_HEIGHT = 180;

/** The zone's score, the line behind it, and what made the score. */
export function GlucoseResponseChart({ zone }: { zone: UiZone }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useNavigation();
  // The chart's width is the screen less the block's padding on both sides: with a screen of 390
  // and a spacing of 16 it is 390 - 32 = 358. Change the padding and the sum together, or the
  // chart no longer matches its card.
  return (
    <View style={styles.block}>
      <GlucoseResponseCard cardId="glucoseResponse.zoneAnalysis" style={styles.card}>
        <ZoneAnalysisGlucoseChart
          footer={
            <>
              <GlucoseResponseScoreAnalysis zone={zone} />
              {getZoneStatus(zone) === ZoneStatus.ScoreAvailable && (
                <InlineButtonWithChevron
                  buttonId="glucoseResponse.scoreCalculation"
                  label="How your score is calculated"
                  onPress={() => navigation.navigate('ZoneExplainableScore', { zoneId: zone.id })}
                  style={styles.link}
                />
              )}
            </>
          }
          height={CHART_HEIGHT}
          hideHeader
          width={Layout.screen.width - 2 * theme.spacing.m}
          zone={zone}>
          <ZoneStatsWithScore style={styles.score} zone={zone} />
        </ZoneAnalysisGlucoseChart>
      </GlucoseResponseCard>
    </View>
  );
}

/**
 * The card has no padding, so that the chart can reach its edges. The score and the link bring
 * their own instead.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  block: { paddingHorizontal: spacing.m },
  card: { padding: 0 },
  link: { alignSelf: 'center', marginBottom: spacing.m, marginHorizontal: spacing.m },
  score: { padding: spacing.m },
}));
