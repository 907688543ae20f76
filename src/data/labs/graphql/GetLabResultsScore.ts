/*
 * Asks for the scores of a lab visit on three levels: overall, by health area and by single
 * biomarker. The visit id is optional.
 */
import { graphql } from '@/data/gql';

/**
 * The fragment is spread by its name alone, without an import, so renaming `BiomarkerScoreFields`
 * means changing the three spreads here as well.
 */
export const GetLabResultsScore = graphql(`
  query GetLabResultsScore($visitId: String) {
    getLabResultsScore(visitId: $visitId) {
      userId
      visitId
      visitTimestamp
      demographics {
        gender
        age
        dateOfBirth
      }
      overallScore {
        score
        label
        letterGrade
        hasCriticalOutlier
        contributingAreas {
          area
          score
          label
          letterGrade
        }
        topPriorities {
          area
          score
          label
          letterGrade
        }
      }
      individualScores {
        ...BiomarkerScoreFields
      }
      healthAreaScores {
        area
        score
        label
        letterGrade
        incomplete
        incompleteMessage
        hasCriticalOutlier
        confidence
        confidenceReasons
        contributingBiomarkers {
          ...BiomarkerScoreFields
        }
        lowestBiomarkers {
          ...BiomarkerScoreFields
        }
      }
    }
  }
`);
