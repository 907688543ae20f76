import { graphql } from '@/data/gql';

export const PaginatedLogsInRange = graphql(`
  query PaginatedLogsInRange(
    $fromDate: Date!
    $toDate: Date!
    $lookupDirection: LookupDirection!
    $schemaVersion: Int!
    $supportedTypes: [HealthLogType!]
  ) {
    paginatedLogsInRange(
      input: {
        fromDate: $fromDate
        toDate: $toDate
        lookupDirection: $lookupDirection
        schemaVersion: $schemaVersion
        supportedTypes: $supportedTypes
      }
    ) {
      logs {
        pubId
        state
        machineState
        type
        note
        title
        clientTime
        timestamp
        endTimestamp
        imageKey
        isExcludedFromZone
        isExcludedFromGlucoseStats
        payload {
          isStrenuous
          icon
          isImportedFromHealthApp
          userEditedTitle
          sleepMetadata {
            asleepDuration
            externalIds
            fellAsleepAt
            lastModifiedTime
            sleepType
            sources
            wokeUpAt
          }
          volume
          unit
          source
          metricStats {
            heartRate {
              discreteAverage
              discreteMin
              discreteMax
            }
            steps {
              cumulativeSum
            }
          }
          dayOfCycle
          phase
          averageCycleLength
          menstrualFlow {
            value
            description
            source
            firstDayOfCycle
          }
          bbt {
            value
            description
            source
            firstDayOfCycle
          }
        }
        connectedFeatureId
        updatedAt
      }
    }
  }
`);
