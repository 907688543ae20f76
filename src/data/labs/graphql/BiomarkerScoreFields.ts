/*
 * Holds the fields of one biomarker score, which the score query spreads in three places.
 */
import { graphql } from '@/data/gql';

export const BiomarkerScoreFields = graphql(`
  fragment BiomarkerScoreFields on LabBiomarkerScore {
    biomarkerKey
    biomarkerName
    value
    unit
    score
    label
    letterGrade
    resultId
    visitId
    visitDate
    visitTypeLabel
    isGenetic
    clinicalNote
  }
`);
