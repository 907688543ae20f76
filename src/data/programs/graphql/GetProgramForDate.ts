import { graphql } from '@/data/gql';

export const GetProgramForDate = graphql(`
  query GetProgramForDate($date: Date!) {
    programForDate(date: $date) {
      type
      definition {
        id
        type
        title
        description
        longDescription
        requiredHabits
        recommendedHabits
        requiredIntakeData
        goalMeasurementInfo {
          label
          unit
          needsRetest
          measurementLogs
          summaryMeasurement
        }
      }
      startDate
      endDate
      goal {
        id
        type
        startDate
        endDate
        targetValue
        isActive
      }
    }
  }
`);
