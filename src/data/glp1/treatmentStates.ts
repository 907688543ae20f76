/** Where a member can stand in her treatment. The backend writes the same words in capitals. */
export const GLP1_TREATMENT_STATES = [
  'not_set',
  'considering',
  'prescribed_not_started',
  'starting',
  'already_taking',
  'maintenance',
  'tapering_or_stopped',
] as const;
export type GLP1TreatmentState = (typeof GLP1_TREATMENT_STATES)[number];

/** A state that the app does not know counts as none. */
export const graphQLTreatmentStateToLocal = (state: string): GLP1TreatmentState =>
  GLP1_TREATMENT_STATES.find((known) => known === state.toLowerCase()) ?? 'not_set';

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
