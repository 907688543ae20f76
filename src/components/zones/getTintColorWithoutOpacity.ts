import type { UiZone } from '@/data/zones/UiZone';
import { formatZoneScore } from '@/data/zones/zoneScore';
import type { Theme } from '@/design-system/theme/Theme';

import { zoneScoreBackgroundColor } from './zoneScoreColors';

/** The colour of a zone's card: that of its score, or a neutral one. */
export function getTintColorWithoutOpacity(zone: Pick<UiZone, 'stats'>, { colors, dark }: Theme): string {
  if (zone.stats.score) return zoneScoreBackgroundColor(formatZoneScore(zone));
  return dark ? colors.text.secondary : colors.text.interactive;
}
