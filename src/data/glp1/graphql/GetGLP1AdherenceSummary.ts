/*
 * Query for the adherence summary: its date range, the behaviors with their streaks, rates, trend
 * and dated cells, and the next dose. The fields of nextDose carry the same names as those of
 * GLP1NextDose, which can also be built locally from a schedule.
 */
import { graphql } from '@/data/gql';

export const GetGLP1AdherenceSummary = graphql(`
  query GetGLP1AdherenceSummary {
    glp1AdherenceSummary {
      rangeStart
      rangeEnd
      generatedAt
      behaviors {
        kind
        isAvailable
        unavailableReason
        cadence
        streakCount
        longestStreakCount
        streakUnit
        streakStartDate
        nextOccurrenceDate
        completedCount
        expectedCount
        rate
        milestoneValues
        trend {
          currentRate
          previousRate
          direction
        }
        cells {
          date
          status
          intensity
          eventCount
        }
      }
      nextDose {
        scheduledAt
        scheduledDate
        status
        isActionable
        medicationLabel
        checkInId
      }
    }
  }
`);
