import { memo } from 'react';
import { View } from 'react-native';

import { ZoneOrEntryScore } from '@/components/zones/ZoneOrEntryScore';
import type { UiZone } from '@/data/zones/UiZone';
import { TideraText } from '@/design-system/typography/TideraText';

const SIZES = {
  small: { side: 32, fontSize: 16 },
  medium: { side: 52, fontSize: 20 },
  large: { side: 72, fontSize: 24 },
};

interface MealScoreBadgeProps {
  /** Null for a meal without a score. */
  zone: UiZone | null;
  size?: keyof typeof SIZES;
}

export const MealScoreBadge = memo(function MealScoreBadge({ zone, size = 'small' }: MealScoreBadgeProps) {
  if (zone) return <ZoneOrEntryScore size={size} zone={zone} />;
  const { side, fontSize } = SIZES[size];
  return (
    <View style={{ alignItems: 'center', height: side, justifyContent: 'center', width: side }}>
      <TideraText color="tertiary" style={{ fontSize, lineHeight: fontSize }}>
        —
      </TideraText>
    </View>
  );
});
