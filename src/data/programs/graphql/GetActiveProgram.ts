import { graphql } from '@/data/gql';

export const GetActiveProgram = graphql(`
  query GetActiveProgram {
    activeProgram {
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
      habitConfigs {
        metricType
        recommendedValue
        defaultValue
        min
        max
      }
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
