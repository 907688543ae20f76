/*
 * Derives the lab types from the generated query results, so that they follow the selected fields,
 * and adds the enriched form that filters and counts work on.
 */
import type {
  GetAllBiomarkersQuery,
  GetAllVisitsWithResultsAvailableQuery,
  GetCategoriesWithBiomarkerKeysForUserQuery,
  GetLabResultsProgressQuery,
  GetResultsForUserQuery,
} from '@/data/gql/graphql';

/** One blood draw. */
export type LabVisit = GetAllVisitsWithResultsAvailableQuery['getAllVisitsWithResultsAvailable'][number];
/** One measured biomarker of one visit. */
export type BiomarkerResult = GetResultsForUserQuery['getResultsForUser'][number];
/** What the catalogue knows of a biomarker. */
export type BiomarkerDefinition = GetAllBiomarkersQuery['getAllBiomarkers'][number];
/**
 * Partial makes a lookup possibly undefined, so callers have to handle a key that the catalogue
 * lacks.
 */
export type BiomarkerDefinitions = Readonly<Partial<Record<string, BiomarkerDefinition>>>;
export type BiomarkerCategory =
  GetCategoriesWithBiomarkerKeysForUserQuery['getCategoriesWithBiomarkerKeysForUser'][number];
/**
 * The query may answer null; that case is taken out here and left to the users of the type.
 */
export type LabResultsProgress = NonNullable<GetLabResultsProgressQuery['getLabResultsProgress']>;
export type BiomarkerStatusFilter = 'all' | 'in-range' | 'out-of-range';

export interface EnrichedBiomarkerResult extends BiomarkerResult {
  definition: BiomarkerDefinition;
  displayName: string;
  /** Unknown without a lab range. */
  isInRange?: boolean;
  /**
   * False when the value is the -1 that stands for a text result, which must not be shown or
   * compared as a number.
   */
  hasNumericValue: boolean;
}
