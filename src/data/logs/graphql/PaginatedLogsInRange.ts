/*
 * Asks the backend for the logs between two dates, with all the fields a pull takes over.
 * `syncLogsQuery` turns the two moments into dates and adds the supported types; the caller
 * chooses the direction and the schema version. Neither a cursor nor a page size is sent, so a
 * caller that wants further logs has to move the dates.
 */
import { addDays } from 'date-fns/addDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import { HealthLogType, type LookupDirection } from '@/data/gql/enums';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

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

/**
 * Goes out with each pull as the types this phone can take. A new type has to be added here to be
 * asked for.
 */
const SUPPORTED_TYPES = [
  HealthLogType.Exercise,
  HealthLogType.Food,
  HealthLogType.FoodWithMacros,
  HealthLogType.Lifestyle,
  HealthLogType.MindfulTime,
  HealthLogType.Note,
  HealthLogType.Sleep,
  HealthLogType.Reproductive,
  HealthLogType.WaterIntake,
  HealthLogType.Weight,
];

export function syncLogsQuery(from: Date, to: Date, lookupDirection: LookupDirection, schemaVersion: number) {
  // The upper date goes out one day later than asked: for a pull of 18 June, with `to` at the end
  // of that day, `toDate` is 19 June. The line in the log shows this later date too.
  const range = { fromDate: formatDate(from), toDate: formatDate(addDays(to, 1)) };
  logger.debug(`[syncLogsQuery] Syncing logs ${lookupDirection} - from ${range.fromDate} to ${range.toDate}`);
  return graphqlRequestClient.request(PaginatedLogsInRange, {
    ...range,
    lookupDirection,
    schemaVersion,
    supportedTypes: SUPPORTED_TYPES,
  });
}
