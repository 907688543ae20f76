/*
 * Puts the badge, a verdict and either two figures or a notice into one row for a zone. The zone's
 * status is combined with two sources on glucose, the member's sensor status and the newest
 * reading, and the flags drawn from them decide which parts appear. The badge turns once and,
 * except for strenuous activity, opens the glucose response.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { getZoneReviewTitle } from '@/data/zones/getZoneReviewTitle';
import type { UiZone } from '@/data/zones/UiZone';
import {
  formatZoneScore,
  getZoneStatus,
  someEntriesAreFood,
  someEntriesAreStrenuousExercise,
  ZoneStatus,
} from '@/data/zones/zoneScore';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { HighlightableIcon } from '@/design-system/cards/HighlightableIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Title3 } from '@/design-system/typography/Title3';

import { SpinOnce } from './SpinOnce';
import { useHasRecentGlucoseForPendingZoneScore } from './useHasRecentGlucoseForPendingZoneScore';
import { useOpenGlucoseResponse } from './useOpenGlucoseResponse';
import { ZoneOrEntryScore } from './ZoneOrEntryScore';
import { ZoneStats } from './ZoneStats';

/**
 * Both kinds of waiting are treated alike below, in the badge, the verdict and the notice.
 */
const PENDING: readonly ZoneStatus[] = [ZoneStatus.ScorePendingZoneEnd, ZoneStatus.ScorePendingGlucose];

interface ZoneStatsWithScoreProps {
  zone: UiZone;
  showChevron?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a meal did to glucose at a glance: the score, the verdict and two figures, or why there are none yet. */
export function ZoneStatsWithScore({ zone, showChevron = false, style }: ZoneStatsWithScoreProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const openGlucoseResponse = useOpenGlucoseResponse(zone.id);
  const { hasActiveGlucose } = useMemberGlucoseStatusValues();
  const hasRecentGlucose = useHasRecentGlucoseForPendingZoneScore();
  // While the newest reading is unknown, hasRecentGlucose is null and counts as a yes, so no text
  // claims a lack of glucose too early. The result is false only when the reading is known to be
  // missing or old and hasActiveGlucose is not set either.
  const canExpectGlucose = hasRecentGlucose !== false || hasActiveGlucose;

  const status = getZoneStatus(zone);
  const isPending = PENDING.includes(status);
  const hasGaps = status === ZoneStatus.ScoreWithheldDataGaps;
  // Gaps are blamed on missing data only where glucose could be expected. Otherwise the two
  // figures are shown in place of the notice.
  const lacksGlucose = hasGaps && canExpectGlucose;
  // Hidden for data gaps, and for a pending score once recent glucose is ruled out, where the
  // badge would be empty anyway. A pending zone without a recent reading but with hasActiveGlucose
  // thus keeps the "Calculating" notice and loses the badge.
  const hasBadge = !hasGaps && !(isPending && hasRecentGlucose === false);
  // The last argument follows the wider canExpectGlucose where a score is pending or has gaps, so
  // that the verdict agrees with the notice below it. Other statuses go by hasActiveGlucose alone.
  // An empty verdict leaves the title out.
  const verdict = getZoneReviewTitle(
    zone,
    // The phone's own zone of a new meal does not know yet that its score may come.
    isPending ? { ...zone.stats, mayUpdate: true } : zone.stats,
    someEntriesAreStrenuousExercise(zone.entries),
    someEntriesAreFood(zone.entries),
    isPending || hasGaps ? canExpectGlucose : hasActiveGlucose,
  );
  return (
    <View style={[styles.row, style]}>
      {hasBadge && (
        <OpacityButton
          accessibilityLabel={
            status === ZoneStatus.ScoreAvailable
              ? `Score ${formatZoneScore(zone)} of 10, glucose response`
              : 'Glucose response'
          }
          buttonId="MealReview.ScoreButton"
          onPress={status === ZoneStatus.ScoreWithheldStrenuousActivity ? undefined : openGlucoseResponse}>
          <SpinOnce>
            <ZoneOrEntryScore size="medium" zone={zone} />
          </SpinOnce>
        </OpacityButton>
      )}
      <ControlFace style={styles.texts}>
        {verdict && (
          <Title3 adjustsFontSizeToFit minimumFontScale={0.7} numberOfLines={1}>
            {verdict}
          </Title3>
        )}
        {isPending && canExpectGlucose ? (
          <Notice>Calculating your glucose response. Check back shortly.</Notice>
        ) : lacksGlucose ? (
          <Notice>Not enough glucose data was available to score this meal.</Notice>
        ) : (
          <ZoneStats zone={zone} />
        )}
      </ControlFace>
      {showChevron && (
        <HighlightableIcon
          defaultIconColor={theme.colors.text.secondary}
          highlight
          highlightIconColor={theme.colors.text.secondary}
          name="chevron-right"
        />
      )}
    </View>
  );
}

const Notice = ({ children }: { children: string }) => (
  <Caption1 color="tertiary" style={{ maxWidth: 220 }}>
    {children}
  </Caption1>
);

/**
 * The texts take the width that badge and chevron leave, which is what makes a long verdict shrink
 * instead of pushing the chevron out.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
}));
