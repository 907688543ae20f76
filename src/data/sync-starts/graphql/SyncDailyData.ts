/*
 * Asks in one request for glucose readings, glucose states, anomalies, exclusions and steps of a
 * range of days, and for day statistics over a range of their own. Both ranges end with toDate and
 * differ in where they begin.
 */
import { graphql } from '@/data/gql';

/**
 * Glucose and steps come from the same field with another type, so they need aliases, and
 * syncDailyData.ts reads the answer by these names. The day statistics ask for schema version 1,
 * whatever $schemaVersion is.
 */
export const SyncDailyData = graphql(`
  query SyncDailyData($fromDate: Date!, $toDate: Date!, $dayStatsFromDate: Date!, $schemaVersion: Int!) {
    paginatedGlucoseInRange: paginatedHealthMetricsInRange(
      input: { type: GLUCOSE, fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      metrics {
        time
        value
        type
        kind
      }
    }
    paginatedGlucoseStatesInRange(
      input: { fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      glucoseStates {
        ...GlucoseStateFields
      }
    }
    paginatedAnomaliesInRange(
      input: { fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      anomalies {
        id
        type
        startTime
        endTime
      }
    }
    paginatedGlucoseExclusionsInRange(input: { fromDate: $fromDate, toDate: $toDate }) {
      exclusions {
        id
        type
        startTime
        endTime
        childOfHealthLogId
      }
    }
    paginatedStepsInRange: paginatedHealthMetricsInRange(
      input: { type: STEPS, fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      metrics {
        time
        value
        type
        kind
      }
    }
    paginatedDayStatsInRange(input: { fromDate: $dayStatsFromDate, toDate: $toDate, schemaVersion: 1 }) {
      paginatedDayStatsInRange {
        ...DayStatFields
      }
    }
  }
`);
