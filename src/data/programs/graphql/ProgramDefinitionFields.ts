/*
 * Shared by the queries for the active program, a day's program and all definitions, so each gets
 * the same fields.
 */
import { graphql } from '@/data/gql';

export const ProgramDefinitionFields = graphql(`
  fragment ProgramDefinitionFields on ProgramDefinition {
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
`);
