/*
 * Asks in one request for the minimum app versions and the sensor's status, which
 * StartupDataManager puts into its store.
 */
import { graphql } from '@/data/gql';

export const GetStartupData = graphql(`
  query GetStartupData {
    getMobileAppVersions {
      minAppVersionForBeta
      minAppVersionForProd
    }
    sensorStatus {
      active
      isConnected
      vendor
      lastKnownData
      lastScrapeAttempt
      nextScheduledScrape
      mostRecentValue
    }
  }
`);
