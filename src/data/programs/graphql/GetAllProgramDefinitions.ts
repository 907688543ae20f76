import { graphql } from '@/data/gql';

export const GetAllProgramDefinitions = graphql(`
  query GetAllProgramDefinitions {
    allProgramDefinitions {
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
  }
`);
