import { EntryIcon } from '@/components/entries/EntryIcon';
import { GlucoseAnomalyIcon } from '@/components/entries/GlucoseAnomalyIcon';
import { LogTypes } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';
import { Sample } from '@/design-system/gallery/Sample';

import { ZoneOrEntryScore } from './ZoneOrEntryScore';

const SIZES = ['small', 'medium', 'large'] as const;
const TYPES = [...Object.keys(LogTypes), 'MINDFUL_TIME', 'INSIGHT', 'IGNORED_GLUCOSE'];

const zone = (score?: number, type = 'FOOD', isStrenuous = false): UiZone => ({
  id: String(score),
  userId: null,
  range: [0, 1],
  stats: { score },
  entries: [
    {
      id: 'log',
      type,
      payload: { isStrenuous },
      machineState: 'COMPLETE',
      state: 'active',
      timestamp: 0,
      endTimestamp: null,
      imageKey: null,
      isExcludedFromZone: false,
      isExcludedFromGlucoseStats: false,
      aiDetectionMealDescription: null,
    },
  ],
});
const SCORES = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100];
const STRENUOUS = zone(80, 'EXERCISE', true);

export const ZonesGallery = () => (
  <>
    <Sample name="ZoneOrEntryScore, 1 to 10" row>
      {SCORES.map((score) => (
        <ZoneOrEntryScore key={score} zone={zone(score)} />
      ))}
    </Sample>
    {SIZES.map((size) => (
      <Sample key={size} name={`ZoneOrEntryScore, ${size}: scored, strenuous, only notes`} row>
        <ZoneOrEntryScore size={size} zone={zone(100)} />
        <ZoneOrEntryScore size={size} zone={STRENUOUS} />
        <ZoneOrEntryScore size={size} zone={zone(undefined, 'NOTE')} />
      </Sample>
    ))}
    {SIZES.map((size) => (
      <Sample key={size} name={`EntryIcon and GlucoseAnomalyIcon, ${size}`} row>
        {TYPES.map((type) => (
          <EntryIcon key={type} size={size} type={type} />
        ))}
        <GlucoseAnomalyIcon size={size} />
      </Sample>
    ))}
  </>
);
