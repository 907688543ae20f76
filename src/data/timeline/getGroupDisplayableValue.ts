import { formatEntryDuration, getEntryMinutes } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getTotalWaterVolumeInFluidOunces } from '@/data/water/waterVolumes';
import { roundToDecimals } from '@/lib/roundToDecimals';

/** What logs of one kind make together: "16.9 fl oz", or "1 hr 5 min" of those that have an end. */
export function getGroupDisplayableValue(
  groupType: 'WATER_INTAKE' | 'MINDFUL_TIME',
  entries: readonly UiEntry[],
): string {
  if (groupType === 'WATER_INTAKE')
    return `${roundToDecimals(getTotalWaterVolumeInFluidOunces(entries), 1)} fl oz`;
  return formatEntryDuration(entries.reduce((minutes, entry) => minutes + getEntryMinutes(entry), 0));
}
