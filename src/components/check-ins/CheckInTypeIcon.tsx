/*
 * Picks the icon that stands for a type of check-in. A missing or null type, or one without a case
 * here, gets the general check-ins icon.
 */
import { CheckInType } from '@/data/gql/enums';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { CheckInsIcon, EnergyCheckInIcon, SupplementIcon, WeightIcon } from './checkInIcons';

export function CheckInTypeIcon({ type, size = 24 }: { type?: CheckInType | null; size?: number }) {
  switch (type) {
    case CheckInType.Energy:
      return <EnergyCheckInIcon size={size} />;
    case CheckInType.Supplement:
      return <SupplementIcon size={size} />;
    // Water has no component in `checkInIcons`, so its colour and glyph are set here.
    case CheckInType.Water:
      return <TideraIcon color="interactiveTint" name="water-drop" size={size} />;
    case CheckInType.Weight:
      return <WeightIcon size={size} />;
    default:
      return <CheckInsIcon size={size} />;
  }
}
