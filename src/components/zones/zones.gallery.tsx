/*
 * Lays out the zone components and their icons in the gallery, each across the values that change
 * its look: scores, bonuses, sizes and entry types. The data is fixed and built by one helper, so
 * no database or loading is needed to supply it. The zones hold a single entry each, whose type
 * and strenuous flag can be set apart from the score.
 */
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { ExerciseIcon } from '@/components/log-icons/ExerciseIcon';
import { GlucoseAnomalyIcon } from '@/components/log-icons/GlucoseAnomalyIcon';
import { LogTypes } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';
import { Sample } from '@/design-system/gallery/Sample';
import { scoreColors } from '@/design-system/theme/scoreColors';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { BonusSlider } from './BonusSlider';
import { ScoreBar } from './ScoreBar';
import { ZoneCardComponent } from './ZoneCardComponent';
import { ZoneOrEntryScore } from './ZoneOrEntryScore';
import { ZoneStats } from './ZoneStats';

const SIZES = ['small', 'medium', 'large'] as const;
/**
 * Each name also serves as a React key further down, so the three added here must not repeat a key
 * of LogTypes.
 */
const TYPES = [...Object.keys(LogTypes), 'MINDFUL_TIME', 'INSIGHT', 'IGNORED_GLUCOSE'];

/**
 * Called without a score it gives stats with an undefined score, as the sample with only notes
 * needs. The range of 0 to 1 puts the zone far in the past, so it is long over.
 */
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
/**
 * Stored scores run to 100 and are shown out of 10, so these ten steps cover the badges from 1 to
 * 10.
 */
const SCORES = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100];
/**
 * Has a score of 80 as well as strenuous exercise, so the sample shows which of the two the badge
 * follows.
 */
const STRENUOUS = zone(80, 'EXERCISE', true);

/**
 * Noon local time on 20 May 2026, as months count from 0.
 */
const NOON = new Date(2026, 4, 20, 12).getTime();
/**
 * Range and stats replace those of the helper as a whole. The time above target is 0 rather than
 * missing, so the figure has a real value to format.
 */
const MEAL_ZONE: UiZone = {
  ...zone(62),
  range: [NOON, NOON + 2 * HOUR_MS],
  stats: { score: 62, peak: 132, timeAboveRange: 0, avg: 110 },
};

/**
 * The zone card gets null for its logs and so appears as it does while they load. Its empty
 * onPress keeps a press on the head from navigating to an entry that does not exist.
 */
export const ZonesGallery = () => (
  <>
    <Sample name="ZoneCardComponent, with the legend of a dashed line">
      <ZoneCardComponent
        foodLogsWithFoodItems={null}
        legendColor={scoreColors.scoreFill9}
        legendColorDashed
        onPress={() => {}}
        zone={MEAL_ZONE}
      />
    </Sample>
    <Sample name="ZoneStats">
      <ZoneStats zone={MEAL_ZONE} />
    </Sample>
    <Sample name="ScoreBar, from 0 to 1">
      {[0, 0.31, 0.5, 0.75, 1].map((score) => (
        <ScoreBar height={8} key={score} score={score} style={{ marginBottom: 8 }} />
      ))}
    </Sample>
    <Sample name="BonusSlider">
      {[-0.1, 0.018, 0.1].map((bonus) => (
        <BonusSlider barHeight={15} bonus={bonus} key={bonus} style={{ marginBottom: 16 }} />
      ))}
    </Sample>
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
    <Sample name="EntryIcon within a zone; ExerciseIcon, strenuous" row>
      <EntryIcon type="FOOD" zoneIcon />
      <EntryIcon type="EXERCISE" zoneIcon />
      <ExerciseIcon name="directions-run" showStrenuousIcon size="large" />
    </Sample>
  </>
);
