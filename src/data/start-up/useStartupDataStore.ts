import type { GetStartupDataQuery } from '@/data/gql/graphql';
import { createMemberStore } from '@/lib/memberStore';

export type SensorStatus = NonNullable<GetStartupDataQuery['sensorStatus']>;

interface StartupDataState {
  /** The oldest version of the app that the backend still serves. */
  minAppVersion: string | null;
  sensorStatus: SensorStatus | null;
  /** When the backend last answered, also with nothing. */
  answeredAt: number;
  fetchStatus: { isFetching: boolean; hasError: boolean };
}

const emptyState = (): StartupDataState => ({
  minAppVersion: null,
  sensorStatus: null,
  answeredAt: 0,
  fetchStatus: { isFetching: false, hasError: false },
});

/** What the app must know of the backend as soon as a member is there. */
export const useStartupDataStore = createMemberStore('startupData', emptyState);
