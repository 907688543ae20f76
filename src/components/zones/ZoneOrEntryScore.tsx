/*
 * Chooses what the round badge of a zone shows from the zone's status, then draws it in one of
 * three sizes. A score becomes a coloured disc, a pending one a clock if there is recent glucose,
 * and a score withheld for lack of food or for strenuous activity an icon. What remains ends in
 * the caller's fallback, which is nothing by default.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { EntryIcon } from '@/components/log-icons/EntryIcon';
import type { UiZone } from '@/data/zones/UiZone';
import { formatZoneScore, getZoneStatus, labelForZone, ZoneStatus } from '@/data/zones/zoneScore';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Body } from '@/design-system/typography/Body';
import { FigmaFontWeight } from '@/design-system/typography/FigmaFontWeight';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Title1 } from '@/design-system/typography/Title1';

import { useHasRecentGlucoseForPendingZoneScore } from './useHasRecentGlucoseForPendingZoneScore';
import { zoneScoreBackgroundColor, zoneScoreTextColor } from './zoneScoreColors';

/**
 * Doubles as the small diameter in DIAMETERS, so a change here also resizes the small disc.
 */
export const ZONE_SCORE_BADGE_SMALL_SIZE = 32;

type Size = 'small' | 'medium' | 'large';

interface ZoneOrEntryScoreProps {
  zone: UiZone;
  size?: Size;
  style?: StyleProp<ViewStyle>;
  /** Stands in where the zone has nothing to show. */
  fallback?: ReactNode;
}

/** The round badge of a zone: its score, a clock while that may still come, or what the zone holds in place of a meal. */
export const ZoneOrEntryScore = memo(function ZoneOrEntryScore({
  zone,
  size = 'small',
  style,
  fallback = null,
}: ZoneOrEntryScoreProps) {
  switch (getZoneStatus(zone)) {
    case ZoneStatus.ScoreAvailable:
      return <Score score={formatZoneScore(zone)} size={size} style={style} />;
    case ZoneStatus.ScorePendingZoneEnd:
    case ZoneStatus.ScorePendingGlucose:
      return <PendingScore size={size} style={style} fallback={fallback} />;
    case ZoneStatus.ScoreWithheldNoFood:
    case ZoneStatus.ScoreWithheldStrenuousActivity: {
      // One entry that is not a note is enough for the exercise icon: a note and a run give
      // EXERCISE, two notes give NOTE. An empty list would also count as NOTE, since every holds
      // for it.
      const type = zone.entries.every((entry) => entry.type === 'NOTE') ? 'NOTE' : 'EXERCISE';
      return (
        <View style={style}>
          <EntryIcon showHeartForExercise size={size} type={type} />
        </View>
      );
    }
    default:
      return fallback;
  }
});

const DIAMETERS = { small: ZONE_SCORE_BADGE_SMALL_SIZE, medium: 52, large: 72 };

/**
 * The caller's style comes last in the list, so it can override the disc's colour and measures.
 */
function Score({ score, size, style }: { score: number; size: Size; style: StyleProp<ViewStyle> }) {
  const side = DIAMETERS[size];
  const disc = { backgroundColor: zoneScoreBackgroundColor(score), height: side, width: side };
  return (
    <View
      accessible
      accessibilityLabel={`Score ${score}, ${labelForZone(score)}`}
      style={[styles.disc, disc, style]}>
      <ScoreText formattedScore={score} size={size} />
    </View>
  );
}

const FIGURES = { small: Body, medium: Title1, large: LargeTitle };

function ScoreText({ formattedScore, size }: { formattedScore: number; size: Size }) {
  const Figure = FIGURES[size];
  return (
    <Figure
      color={zoneScoreTextColor(formattedScore)}
      fontWeight={FigmaFontWeight.demiBold}
      maxFontSizeMultiplier={1.2}>
      {formattedScore}
    </Figure>
  );
}

/**
 * These are larger than the discs at small and large because the clock's margin of -4 takes 8 off
 * the room it occupies: 38 leaves about 30.
 */
const CLOCKS = { small: 38, medium: 52, large: 78 };

/**
 * A component of its own, so that the glucose hook runs for pending zones alone. Both false and
 * null, the answer while it is still loading, lead to the fallback.
 */
function PendingScore({ size, style, fallback }: Omit<ZoneOrEntryScoreProps, 'zone'> & { size: Size }) {
  if (!useHasRecentGlucoseForPendingZoneScore()) return fallback;
  return (
    <View accessible accessibilityLabel="Score pending" style={style}>
      <TideraCommunityIcon name="clock" size={CLOCKS[size]} style={styles.clock} />
    </View>
  );
}

/**
 * The radius of 36 is half the large diameter of 72; on the smaller discs it exceeds half the
 * side, which still gives a circle.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', borderRadius: 36, justifyContent: 'center' },
  clock: { margin: -4 },
});
