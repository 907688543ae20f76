/*
 * Shows the cards of single entries in the gallery with fixed data: a generic card, meals with and
 * without a zone, and entries as they look inside a zone's card. The samples are built from one
 * template entry and one template zone, so that each differs just in what it is meant to show.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { Sample } from '@/design-system/gallery/Sample';

import { EntryForZoneCard } from './EntryForZoneCard';
import { MealCard } from './MealCard';

/**
 * Months count from 0, so this is 20 May 2026 at 8:30 in local time.
 */
const MORNING = new Date(2026, 4, 20, 8, 30).getTime();

/**
 * The given fields are spread last and win over the defaults, which describe a finished, active
 * food log.
 */
const entry = (fields: Partial<UiEntry>): UiEntry => ({
  id: 'log',
  type: 'FOOD',
  machineState: 'COMPLETE',
  state: 'active',
  timestamp: MORNING,
  endTimestamp: null,
  imageKey: null,
  isExcludedFromZone: false,
  isExcludedFromGlucoseStats: false,
  aiDetectionMealDescription: null,
  ...fields,
});
const MEAL = entry({ title: 'Oatmeal with blueberries and walnuts' });
/**
 * Lasts 65 minutes, from 8:30 to 9:35, so the card has an end time to show.
 */
const RUN = entry({
  type: 'EXERCISE',
  title: 'Running',
  endTimestamp: MORNING + 65 * 60_000,
  payload: { icon: 'directions-run', isStrenuous: true },
  isExcludedFromZone: true,
});
/**
 * Scores are stored in tens of what is displayed: 90 stands for the 9 in the sample's name, 30 for
 * the 3.
 */
const zone = (score: number): UiZone => ({
  id: String(score),
  userId: null,
  range: [MORNING, MORNING + 1],
  stats: { score },
  entries: [MEAL],
});
const doNothing = () => {};

export const EntryCardsGallery = () => (
  <>
    <Sample name="GenericCard">
      <GenericCard
        icon={<EntryIcon type="WATER_INTAKE" />}
        onPress={doNothing}
        pressableId="gallery.water"
        primaryText="Water - 16 fl oz"
        secondaryText="8:30 AM"
      />
    </Sample>
    <Sample name="MealCard, with the scores 9 and 3, without a zone, excluded from it">
      <MealCard entry={MEAL} isWithinZoneCard={false} onPress={doNothing} zone={zone(90)} />
      <MealCard entry={MEAL} isWithinZoneCard={false} onPress={doNothing} zone={zone(30)} />
      <MealCard entry={MEAL} isWithinZoneCard={false} onPress={doNothing} />
      <MealCard
        entry={{ ...MEAL, isExcludedFromZone: true }}
        isWithinZoneCard={false}
        onPress={doNothing}
        zone={zone(70)}
      />
    </Sample>
    <Sample name="EntryForZoneCard">
      <EntryForZoneCard entry={RUN} isWithinZoneCard onPress={doNothing} />
      <EntryForZoneCard entry={entry({ type: 'NOTE', note: 'Slept badly' })} isWithinZoneCard />
    </Sample>
  </>
);
