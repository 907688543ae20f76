import type { GetGlp1ProgramProfileQuery, SetGlp1ProgramProfileInput } from '@/data/gql/graphql';

import {
  type GLP1TreatmentState,
  graphQLTreatmentStateToLocal,
  localTreatmentStateToGraphQL,
} from './treatmentStates';

export type GLP1DoseFrequency = 'weekly' | 'daily';

/** What the member has told of her treatment. */
export interface GLP1ProgramProfile {
  treatmentState: GLP1TreatmentState;
  /** One of the known names, or what the member wrote. */
  medicationName: string | null;
  /** "yyyy-MM-dd" */
  medicationStartDate: string | null;
  /** As the member wrote it: "2.5 mg". */
  doseAmount: string | null;
  doseFrequency: GLP1DoseFrequency | null;
}

const FREQUENCIES: readonly GLP1DoseFrequency[] = ['weekly', 'daily'];

type BackendProfile = NonNullable<GetGlp1ProgramProfileQuery['glp1ProgramProfile']>;

export const toGLP1ProgramProfile = (profile: BackendProfile): GLP1ProgramProfile => ({
  treatmentState: graphQLTreatmentStateToLocal(profile.treatmentState),
  medicationName: profile.medicationName ?? null,
  medicationStartDate: profile.medicationStartDate ?? null,
  doseAmount: profile.doseAmount ?? null,
  doseFrequency: FREQUENCIES.find((known) => known === profile.doseFrequency?.toLowerCase()) ?? null,
});

/** Only what changes travels; null clears a field. */
export const toProfileInput = ({
  treatmentState,
  doseFrequency,
  ...others
}: Partial<GLP1ProgramProfile>): SetGlp1ProgramProfileInput => ({
  ...others,
  ...(treatmentState && { treatmentState: localTreatmentStateToGraphQL(treatmentState) }),
  ...(doseFrequency !== undefined && { doseFrequency: doseFrequency?.toUpperCase() ?? null }),
});
