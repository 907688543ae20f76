import { capitalise } from '@/lib/stringUtils';
import { EXERCISE_TYPES } from '@/platform/health-store/healthConnect';

const HEALTHKIT_ACTIVITIES = new Set(
  `americanFootball archery australianFootball badminton barre baseball basketball bowling boxing cardioDance
  climbing cooldown coreTraining cricket crossCountrySkiing crossTraining curling cycling dance
  danceInspiredTraining discSports downhillSkiing elliptical equestrianSports fencing fishing flexibility
  fitnessGaming functionalStrengthTraining golf gymnastics handCycling handball highIntensityIntervalTraining
  hiking hockey hunting jumpRope kickboxing lacrosse martialArts mindAndBody mixedCardio
  mixedMetabolicCardioTraining other paddleSports pickleball pilates play preparationAndRecovery racquetball
  rowing rugby running sailing skatingSports snowboarding snowSports soccer socialDance softball squash
  stairClimbing stairs stepTraining surfingSports swimBikeRun swimming tableTennis taiChi tennis trackAndField
  traditionalStrengthTraining transition underwaterDiving volleyball walking waterFitness waterPolo waterSports
  wheelchairRunPace wheelchairWalkPace wrestling yoga`.split(/\s+/),
);
const OWN_NAMES: Record<string, string> = {
  danceInspiredTraining: 'Dance-inspired Training',
  highIntensityIntervalTraining: 'HIIT',
  swimBikeRun: 'Triathlon (Swim, Bike, Run)',
  transition: 'Triathlon (Transition)',
  wheelchairRunPace: 'Wheelchair (Run Pace)',
  wheelchairWalkPace: 'Wheelchair (Walk Pace)',
};

/** The words of HealthKit's own name: "mindAndBody" is "Mind And Body". */
export function getActivityTypeString(activity: string): string {
  if (!HEALTHKIT_ACTIVITIES.has(activity)) return 'Unknown';
  const words = activity.replace(/[A-Z]/g, ' $&');
  return OWN_NAMES[activity] ?? capitalise(words);
}

/** Health Connect's name of an exercise, such as "ROCK_CLIMBING". */
export const getExerciseTypeString = (code: number): string =>
  Object.entries(EXERCISE_TYPES).find(([, known]) => known === code)?.[0] ?? '';

/** By HealthKit's values for a part of a night. */
const SLEEP_TYPES = ['INBED', 'ASLEEP', 'AWAKE', 'ASLEEP', 'ASLEEP', 'ASLEEP'];
export const getSleepTypeString = (value: number): string => SLEEP_TYPES[value] ?? 'Unknown';

const APOSTROPHES = /['’]/g;
/** Only of Latin letters: elsewhere a mark is as much of a word as its letters. */
const ACCENTS = /([a-z])[\u0300-\u036f]+/gi;
const WORD = /\p{Lu}?\p{Ll}+|\p{Lu}+(?!\p{Ll})|[\p{Lo}\p{Lm}\p{M}]+|\p{N}+/gu;

/** "EVENING_WALK" and "Evening Walk" are both "Evening walk". */
export function toActivityName(text: string): string {
  const plain = text.replace(APOSTROPHES, '').normalize('NFD').replace(ACCENTS, '$1').normalize('NFC');
  const words = (plain.match(WORD) ?? []).join(' ');
  return capitalise(words.toLowerCase());
}
