import { replaceEqualDeep } from '@tanstack/react-query';

import { isBeta } from '@/constants/environment';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { GetStartupDataQuery } from '@/data/gql/graphql';
import { getOnboardingTasksQuery } from '@/data/onboarding-tasks/getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { PROGRAM_DEFINITIONS_QUERY } from '@/data/programs/getAllProgramDefinitionsQuery';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { createMemberMap } from '@/lib/memberStore';
import { attemptRequestWithRetries } from '@/lib/network/attemptRequestWithRetries';
import { untilOnlineAgain } from '@/lib/network/untilOnlineAgain';

import { GetStartupData } from './graphql/GetStartupData';
import { useStartupDataStore } from './useStartupDataStore';

const QUERY_KEY = ['startupData'];
const FRESH_MS = 15 * MINUTE_MS;
const AGAIN_AFTER_MS = 30 * SECOND_MS;

const fetchStartupData = tracer.wrap('StartupDataFetcher.fetchStartupData', () =>
  graphqlRequestClient.request(GetStartupData),
);

const reasonOf = (error: unknown) => (error instanceof Error ? error.message : error);

function updateStoreData({ getMobileAppVersions: versions, sensorStatus }: GetStartupDataQuery): void {
  const minAppVersion = isBeta() ? versions?.minAppVersionForBeta : versions?.minAppVersionForProd;
  useStartupDataStore.setState((before) => ({
    minAppVersion: minAppVersion ?? null,
    sensorStatus: replaceEqualDeep(before.sensorStatus, sensorStatus ?? null),
    answeredAt: queryClient.getQueryState(QUERY_KEY)?.dataUpdatedAt,
  }));
}

/** The first screens that need these find them there. */
function prefetch(): void {
  const warn = (what: string) => (error: unknown) =>
    logger.warn(`[StartupDataManager] Failed to prefetch ${what}`, { error: reasonOf(error) });
  queryClient.fetchQuery(PROGRAM_DEFINITIONS_QUERY).catch(warn('program definitions'));
  queryClient
    .fetchQuery({ queryKey: ONBOARDING_TASKS_QUERY_KEY, queryFn: getOnboardingTasksQuery })
    .catch(warn('onboarding tasks'));
}

/** An answer for a member who has left is dropped. */
async function loadDataFromServer(forceReload: boolean): Promise<void> {
  const { fetchStatus } = useStartupDataStore.getState();
  const isStillSignedIn = watchSignOut();
  const setFetchStatus = (next: typeof fetchStatus) => useStartupDataStore.setState({ fetchStatus: next });

  setFetchStatus({ ...fetchStatus, isFetching: true });
  logger.debug('[StartupDataManager.loadDataFromServer] Loading startup data', { forceReload });
  try {
    const data = await queryClient.fetchQuery({
      queryKey: QUERY_KEY,
      queryFn: () => attemptRequestWithRetries(fetchStartupData, isStillSignedIn),
      staleTime: forceReload ? 0 : FRESH_MS,
      gcTime: Infinity, // the next start shows it
    });
    if (!isStillSignedIn()) return;
    updateStoreData(data);
    prefetch();
    setFetchStatus({ isFetching: false, hasError: false });
  } catch (error) {
    if (!isStillSignedIn()) return;
    logger.error("[StartupDataManager.loadDataFromServer] Couldn't load data from server", {
      error: reasonOf(error),
    });
    setFetchStatus({ isFetching: false, hasError: true });
    loadAgainLater();
  }
}

/** The load that runs, the one that follows it, and the wait after a failure. */
const loads = createMemberMap<'running' | 'next' | 'again', Promise<void>>('startupLoads');

/** Where the kept status shows nothing is missing, so no screen would ask again. */
function loadAgainLater(): void {
  if (loads.has('again')) return;
  const isStillSignedIn = watchSignOut();
  const wait = untilOnlineAgain(AGAIN_AFTER_MS).then(() => {
    if (!isStillSignedIn()) return;
    loads.delete('again');
    StartupDataManager.loadIfUnknown();
  });
  loads.set('again', wait);
}

function load(forceReload: boolean): Promise<void> {
  const running = loadDataFromServer(forceReload).finally(() => {
    if (loads.get('running') === running) loads.delete('running');
  });
  loads.set('running', running);
  return running;
}

export const StartupDataManager = {
  /** Until the backend has answered, the sensor is as it was when the app last ran. For before the first screen. */
  showKeptSensor(): void {
    const kept = queryClient.getQueryData<GetStartupDataQuery>(QUERY_KEY);
    if (kept && useStartupDataStore.getState().answeredAt === 0)
      useStartupDataStore.setState({ sensorStatus: kept.sensorStatus ?? null });
  },
  /** For a screen that misses something. When the backend has just said that there is none, nothing is asked. */
  loadIfUnknown(): void {
    const { answeredAt } = useStartupDataStore.getState();
    if (!loads.has('running') && Date.now() - answeredAt >= FRESH_MS) void load(false);
  },
  /** For after a change to the member's sensor or its readings. A load that runs may not know of it yet. */
  reloadStartupData(): Promise<void> {
    const running = loads.get('running');
    if (!running) return load(true);
    const isStillSignedIn = watchSignOut();
    const next =
      loads.get('next') ??
      running.then(() => {
        if (!isStillSignedIn()) return;
        loads.delete('next');
        return load(true);
      });
    loads.set('next', next);
    return next;
  },
};
