/** Where a member can stand in her treatment. The backend writes the same words in capitals. */
const GLP1_TREATMENT_STATES = [
  'not_set',
  'considering',
  'prescribed_not_started',
  'starting',
  'already_taking',
  'maintenance',
  'tapering_or_stopped',
] as const;
export type GLP1TreatmentState = (typeof GLP1_TREATMENT_STATES)[number];

export const GLP1_TREATMENT_STATE_LABELS: Readonly<Record<GLP1TreatmentState, string>> = {
  not_set: 'Not set',
  considering: 'Considering GLP-1s',
  prescribed_not_started: 'Prescribed, not started',
  starting: 'Starting',
  already_taking: 'Already taking',
  maintenance: 'Maintenance',
  tapering_or_stopped: 'Tapering or stopped',
};
export const GLP1_TREATMENT_STATE_HELP: Readonly<Record<GLP1TreatmentState, string>> = {
  not_set: 'Choose your current GLP-1 status to tailor your program.',
  considering: 'Set a baseline and prepare questions for your clinician.',
  prescribed_not_started: 'Get dose-day reminders ready before your first dose.',
  starting: 'Focus on consistency, hydration, protein, fiber, and how you feel.',
  already_taking: 'Keep medication tracking, weight, and habits in one routine.',
  maintenance: 'Watch trends and keep the habits that protect your results.',
  tapering_or_stopped: 'Track hunger, weight, glucose, and habit consistency.',
};
/** What a member can choose. The others come from elsewhere. */
export const GLP1_TREATMENT_STATE_CHOICES: readonly GLP1TreatmentState[] = GLP1_TREATMENT_STATES.slice(2);

/** A state that the app does not know counts as none. */
export const graphQLTreatmentStateToLocal = (state?: string | null): GLP1TreatmentState =>
  GLP1_TREATMENT_STATES.find((known) => known === state?.toLowerCase()) ?? 'not_set';

export const localTreatmentStateToGraphQL = (state: GLP1TreatmentState): string => state.toUpperCase();

/** Before the first dose there is neither a medication nor a schedule. */
export const shouldShowGLP1MedicationDetails = (state?: GLP1TreatmentState): boolean =>
  !!state && !['not_set', 'considering', 'prescribed_not_started'].includes(state);

export const GLP1_MEDICATION_OPTIONS: readonly string[] = [
  'Zepbound®',
  'Foundayo®',
  'Mounjaro®',
  'Wegovy® pen',
  'Wegovy® pill',
  'Ozempic®',
  'Saxenda®',
  'Rybelsus®',
  'Trulicity®',
  'Victoza®',
];
/** Chosen in place of a name. */
export const GLP1_MEDICATION_OTHER_OPTION = 'Not sure / other';

export const isKnownGLP1MedicationName = (name?: string | null): boolean =>
  !!name && GLP1_MEDICATION_OPTIONS.includes(name);

/** A medication as texts name it, perhaps with its dose. The answer in place of a name is none. */
export const withoutOtherOption = (medication?: string | null): string =>
  medication?.replace(GLP1_MEDICATION_OTHER_OPTION, '').trim() ?? '';

/** The name that the member has entered herself, if any. */
export const getOwnGLP1MedicationName = (name: string | null): string =>
  isKnownGLP1MedicationName(name) ? '' : withoutOtherOption(name);
