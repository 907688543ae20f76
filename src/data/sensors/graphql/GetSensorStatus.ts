/*
 * Reads whether the sensor account is linked, its newest value and the times of its scrapes.
 */
import { graphql } from '@/data/gql';

export const GetSensorStatus = graphql(`
  query GetSensorStatus {
    sensorStatus {
      isConnected
      vendor
      lastKnownData
      lastScrapeAttempt
      nextScheduledScrape
      mostRecentValue
    }
  }
`);
