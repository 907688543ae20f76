import { graphql } from '@/data/gql';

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
        lowestBiomarkers {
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
      }
    }
  }
`);
