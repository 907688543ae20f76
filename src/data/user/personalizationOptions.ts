/** The member's answers about themselves, by the ids under which the backend keeps them. */
export const USER_SEX = [
  { id: 'male', name: 'Male' },
  { id: 'female', name: 'Female' },
  { id: 'intersex', name: 'Intersex' },
  { id: 'noAnswer', name: 'Prefer not to say' },
] as const;

/**
 * The name can differ from what the id says: preventDiabetes reads "Avoid disease". Neither can be
 * derived from the other.
 */
const INTERESTS = [
  { id: 'weightLoss', name: 'Manage weight' },
  { id: 'preventDiabetes', name: 'Avoid disease' },
  { id: 'longevity', name: 'Slow aging' },
  { id: 'improveEnergy', name: 'Increase energy' },
  { id: 'optimizePerformance', name: 'Optimize athletic performance' },
] as const;

/**
 * These short ids share one map with those of the other lists, so no other list may use them for
 * something else.
 */
const WEIGHT_GOALS = [
  { id: 'lose', name: 'Lose weight' },
  { id: 'maintain', name: 'Maintain current weight' },
  { id: 'gain', name: 'Gain weight' },
] as const;

/**
 * Ids are looked up exactly as written, so the underscores here must stay, although the interests
 * are written without them.
 */
const OBSTACLES = [
  { id: 'busy_work_schedule', name: 'A busy schedule' },
  { id: 'kids_or_family_responsibilities', name: 'Kids and/or family responsibilities' },
  { id: 'stress_or_mental_health', name: 'Stress and/or mental health' },
  { id: 'medical_condition_or_injury', name: 'A medical condition or injury' },
  { id: 'loss_of_motivation', name: 'Lack of motivation' },
] as const;

/**
 * One map over all four lists: "lose" gives "Lose weight", and an unknown id gives undefined. If
 * two lists had the same id, the later one would win.
 */
const NAMES: ReadonlyMap<string, string> = new Map(
  [...USER_SEX, ...INTERESTS, ...WEIGHT_GOALS, ...OBSTACLES].map(({ id, name }) => [id, name]),
);

/** What a member reads for the id of an answer. */
export const getOnboardingOptionsMap = () => NAMES;
