import type { UiZone } from './UiZone';
import { getZoneStatus, ZoneStatus } from './zoneScore';

type GlucoseResponseCardState = 'score' | 'pending' | 'withheld' | 'unavailable' | 'hidden';

/** Without glucose of the last 24 hours no score can come, so what waits for one is hidden. Null is not known yet. */
export function getMealReviewGlucoseResponseCardState(
  zone: Pick<UiZone, 'entries' | 'stats'>,
  hasRecentGlucose: boolean | null,
): GlucoseResponseCardState {
  const mayComeOr = (state: GlucoseResponseCardState) => (hasRecentGlucose === false ? 'hidden' : state);
  switch (getZoneStatus(zone)) {
    case ZoneStatus.ScoreAvailable:
      return 'score';
    case ZoneStatus.ScorePendingZoneEnd:
    case ZoneStatus.ScorePendingGlucose:
      return mayComeOr('pending');
    case ZoneStatus.ScoreWithheldNoFood:
    case ZoneStatus.ScoreWithheldStrenuousActivity:
      return 'withheld';
    default:
      return mayComeOr('unavailable');
  }
}
