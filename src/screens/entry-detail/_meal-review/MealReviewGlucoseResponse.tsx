/*
 * Shows the figures and score of the zone around a meal, with a warning when several events may
 * have shaped them. One state, computed from the zone and the presence of recent glucose, decides
 * whether the card is shown and whether it can be opened.
 */
import { View } from 'react-native';

import { useHasRecentGlucoseForPendingZoneScore } from '@/components/zones/useHasRecentGlucoseForPendingZoneScore';
import { useOpenGlucoseResponse } from '@/components/zones/useOpenGlucoseResponse';
import { ZoneStatsWithScore } from '@/components/zones/ZoneStatsWithScore';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { getMealReviewGlucoseResponseCardState } from '@/data/zones/getMealReviewGlucoseResponseCardState';
import type { UiZone } from '@/data/zones/UiZone';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

/** Notes do not move glucose. */
const isEvent = ({ type }: { type: string }) => isAnyFoodLogType(type) || type === 'EXERCISE';

/** What the meal did to glucose. It opens the response in depth. */
export function MealReviewGlucoseResponse({ zone }: { zone: UiZone }) {
  const styles = createStyles(useTheme());
  const openGlucoseResponse = useOpenGlucoseResponse(zone.id);
  // The inner call is a hook too, so it has to stay above the return for a hidden card.
  const state = getMealReviewGlucoseResponseCardState(zone, useHasRecentGlucoseForPendingZoneScore());
  if (state === 'hidden') return null;
  // Drives both the press handler and the chevron, so the card does not look as if it opened when
  // it has nothing to open.
  const canOpen = state !== 'unavailable';
  // A meal, a walk logged as exercise and a note make two events, enough for the warning. The
  // average is compared with undefined, so a zone without figures gets no warning but an average
  // of 0 would still count.
  const hasSeveralEvents = zone.entries.filter(isEvent).length > 1 && zone.stats.avg !== undefined;
  return (
    <RaisedCard
      cardId="mealReview.container.goToGlucoseResponseButton"
      holdsControls
      onPress={canOpen ? openGlucoseResponse : undefined}>
      <ZoneStatsWithScore showChevron={canOpen} style={styles.score} zone={zone} />
      {hasSeveralEvents && (
        <View style={styles.note}>
          <Caption1 color="tertiary" style={styles.noteText}>
            This glucose response is impacted by multiple events
          </Caption1>
        </View>
      )}
    </RaisedCard>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  score: { padding: spacing.m },
  note: { backgroundColor: colors.background.warning, padding: spacing.s },
  noteText: { textAlign: 'center' },
}));
