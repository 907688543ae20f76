import type { GetLabResultsScoreQuery } from '@/data/gql/graphql';

/** How the backend rates the results of one visit. Scores run from 0 to 100, grades from "A+" to "F". */
export type LabResultsScore = NonNullable<GetLabResultsScoreQuery['getLabResultsScore']>;
export type LabOverallScore = NonNullable<LabResultsScore['overallScore']>;
export type SimplifiedHealthArea = LabOverallScore['contributingAreas'][number];
export type LabHealthCategoryScore = NonNullable<LabResultsScore['healthAreaScores']>[number];
export type LabBiomarkerScore = LabResultsScore['individualScores'][number];
export type HealthTrendDirection = 'improved' | 'declined' | 'unchanged';

/** A grade beside that of an earlier visit. */
export interface GradeTrend {
  gradeTrend: HealthTrendDirection;
  previousGrade: string;
}

export interface HealthScoreTrend extends GradeTrend {
  scoreTrend: HealthTrendDirection;
  previousScore: number | null;
}
