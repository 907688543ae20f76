import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { useSetCheckInConfigurationMutation } from '@/data/check-ins/useSetCheckInConfigurationMutation';
import { PaginatedDayStatsInRange } from '@/data/dayStats/graphql/PaginatedDayStatsInRange';
import { ProgramType, UserRecommendationStatus } from '@/data/gql/enums';
import { GetHealthProfileValues } from '@/data/health-profile/graphql/GetHealthProfileValues';
import { useHealthProfileValuesQuery } from '@/data/health-profile/useHealthProfileValuesQuery';
import { useSetHealthProfileValuesMutation } from '@/data/health-profile/useSetHealthProfileValuesMutation';
import { interactionMutations } from '@/data/library/interactionMutations';
import { listConversationsQuery } from '@/data/messaging/conversationQueries';
import { useMarkAllConversationsRead } from '@/data/messaging/useMarkAllConversationsRead';
import { useSetConversationArchived } from '@/data/messaging/useSetConversationArchived';
import { useChangeProgramMutation } from '@/data/programs/useChangeProgramMutation';
import { getRecommendationsQuery } from '@/data/recommendations/getRecommendationsQuery';
import { useRecommendations } from '@/data/recommendations/useRecommendations';
import { useUpdateRecommendationStatus } from '@/data/recommendations/useUpdateRecommendationStatus';
import {
  useUpdateUserSleepPrioritiesMutation,
  useUserSleepSourcePriorities,
} from '@/data/sleep/sleepSources';
import { doLogin } from '@/data/start-up/doLogin';
import { getDemographicsQuery } from '@/data/user/getDemographicsQuery';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { withStandIn } from '@test/withStandIn';

import { graphqlRequestClient } from './graphqlRequestClient';
import { queryClient } from './queryClient';

const standIn = withStandIn();
const flags = { ...flagFallbacks, mobile_recommendations_habits_enabled_release_20251111: true };
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <FlagsContext value={flags}>{children}</FlagsContext>
  </QueryClientProvider>
);

/**
 * The value is undefined while its query loads, which the test takes as the sign to wait. The
 * change is made anew with each render.
 */
type Shown = readonly [value: string | null | undefined, change: () => unknown];

/** What is shown, and a way to change it. */
const CHANGES: Readonly<Record<string, () => Shown>> = {
  UpdateUserDemographics() {
    const { mutateAsync } = useSetDemographicsMutation();
    const { data } = useGetDemographicsQuery();
    return [data?.activityLevel, () => mutateAsync({ activityLevel: 'very_active' })];
  },
  UpdateHealthHistoryGoalsProfile() {
    const { mutateAsync } = useSetHealthProfileValuesMutation();
    const { data } = useHealthProfileValuesQuery();
    // Without the check for data, String would turn the missing value into the text "undefined",
    // and the test would take that for a loaded one.
    return [data && String(data.stressLevel), () => mutateAsync({ stressLevel: 'high' })];
  },
  UpdateRecommendationStatus() {
    const { mutateAsync } = useUpdateRecommendationStatus();
    const [first] = useRecommendations().data;
    // The empty id only satisfies the type before the list has loaded. The test calls the change
    // from a render in which a first recommendation exists.
    const change = () => mutateAsync({ id: first?.id ?? '', status: UserRecommendationStatus.Dismissed });
    return [first?.status, change];
  },
  WeightCheckInImportMutation() {
    const { mutateAsync } = useUpdateUserCurrentWeight();
    const latest = useMostRecentWeightData();
    return [String(latest?.value), () => mutateAsync({ timestamp: Date.now(), value: 150 })];
  },
};

beforeAll(() => doLogin('ann@example.com', 'sample-password'));

test.each(Object.entries(CHANGES))(
  'what %s has changed shows, though its answer was lost',
  async (on, useChange) => {
    const { result } = renderHook(useChange, { wrapper });
    await waitFor(() => expect(result.current[0]).toBeDefined());
    // Both come from the same render, since a change may hold the id of the item that was shown
    // with the value.
    const [before, change] = result.current;
    standIn().fail({ on, afterWork: true, offline: true });
    // Whether the write rejects does not matter here, only what is shown afterwards.
    await act(() => Promise.resolve(change()).catch(() => undefined));
    await waitFor(() => expect(result.current[0]).not.toBe(before));
  },
);

/**
 * Each entry writes a numbered value and reads it back as the text of that number, apart from what
 * the hook shows, so that one test can compare them all.
 */
const ENTERED: Readonly<
  Record<string, () => readonly [enter: (value: number) => Promise<unknown>, stored: () => unknown]>
> = {
  UpdateUserDemographics() {
    const { mutateAsync } = useSetDemographicsMutation();
    return [
      (value) => mutateAsync({ activityLevel: `level ${value}`, medicalConditions: [`condition ${value}`] }),
      async () => (await getDemographicsQuery())?.activityLevel?.at(-1),
    ];
  },
  UpdateHealthHistoryGoalsProfile() {
    const { mutateAsync } = useSetHealthProfileValuesMutation();
    return [
      (value) => mutateAsync({ medications: [`Metformin ${value}`] }),
      async () =>
        (
          await graphqlRequestClient.request(GetHealthProfileValues)
        ).healthHistoryGoalsProfile?.medications?.[0]?.at(-1),
    ];
  },
  WeightCheckInImportMutation() {
    const { mutateAsync } = useUpdateUserCurrentWeight();
    const day = getTodaysDateFormatted();
    return [
      (value) => mutateAsync({ timestamp: Date.now(), value: 150 + value }),
      async () => {
        const days = { fromDate: day, toDate: day };
        const answer = await graphqlRequestClient.request(PaginatedDayStatsInRange, days);
        // The weight is entered as 150 plus the number, so a stored average of 152 gives "2". A
        // day without a weight gives "-150", which matches no expected value. The average equals
        // the last entry only if that entry replaces the earlier ones of the day.
        return String((answer.paginatedDayStatsInRange.paginatedDayStatsInRange[0]?.weightAvg ?? 0) - 150);
      },
    ];
  },
};

test.each(Object.entries(ENTERED))(
  'the last value of %s stays, also when the first one is late; only a lost answer is no failure',
  async (on, useValue) => {
    const [enter, stored] = renderHook(useValue, { wrapper }).result.current;
    // Only the first write is held back. If both were simply sent at once, 1 would arrive after 2
    // and overwrite it.
    standIn().fail({ on, delayMs: 400 });
    await act(() => Promise.all([enter(1), enter(2)]));
    expect(await stored()).toBe('2');
    standIn().fail({ on, status: 502 });
    // This write is refused before any work is done, so the caller has to hear of it.
    await act(() => expect(enter(3)).rejects.toThrow('502'));
    standIn().fail({ on, status: 502, afterWork: true });
    // The status is the same 502, but the value was stored first. The write must resolve, and the
    // read below proves that 4 arrived.
    await act(() => enter(4));
    expect(await stored()).toBe('4');
  },
);

/**
 * The hook's function takes the height as an argument, while the table wants functions without
 * one.
 */
function useHeight() {
  const updateHeight = useUpdateUserHeight();
  return () => updateHeight(75);
}

/** What members hear of when it fails. */
const TOLD: Readonly<Record<string, () => () => Promise<unknown>>> = {
  MarkAllConversationsRead: () => useMarkAllConversationsRead().mutateAsync,
  SetConversationArchived() {
    const { mutateAsync } = useSetConversationArchived();
    return async () => {
      // The id is fetched when the write is called, before the failing operation is sent. The
      // failure set up by the test is for the write alone and leaves this read intact.
      const [first] = await listConversationsQuery();
      await mutateAsync({ conversationId: first!.id, archived: true });
    };
  },
  UpdateRecommendationStatus() {
    const { mutateAsync } = useUpdateRecommendationStatus();
    return async () => {
      const [first] = await getRecommendationsQuery(true, true);
      await mutateAsync({ id: first!.id, status: UserRecommendationStatus.Completed });
    };
  },
  SetCheckInConfiguration() {
    const { mutateAsync } = useSetCheckInConfigurationMutation();
    // The new configuration is worked out from the present one, which the hook passes in. Leaving
    // out the first entry makes it a real change: of three check-ins, the second and third are
    // sent.
    return () =>
      mutateAsync((present) =>
        present
          .slice(1)
          .map(({ checkIn, schedules }) => ({ checkInId: checkIn.id, scheduleUpdates: schedules })),
      );
  },
  SetProgram() {
    const { mutateAsync } = useChangeProgramMutation();
    return () =>
      mutateAsync({
        programType: ProgramType.GlucoseHealth,
        habitConfigurations: { total_fiber: 32.5, step_count: 8000 },
        secondaryHabits: [{ metricType: 'total_protein', targetValue: 90 }],
      });
  },
  SetUserSleepSourcePreferences() {
    const { refetch } = useUserSleepSourcePriorities();
    const { mutateAsync } = useUpdateUserSleepPrioritiesMutation();
    return async () => {
      // The list is loaded here because the hook's own data may still be missing on the first
      // render. Its reversal gives a new order whenever there are at least two different sources.
      const { data = [] } = await refetch();
      await mutateAsync(data.toReversed());
    };
  },
  importMetrics: useHeight,
  // This mutation is no hook, but is wrapped in two functions so that it fits the table and
  // renderHook can call it.
  upsertUserLibraryContentInteractionsRecordBookmark: () => () =>
    interactionMutations.upsertUserLibraryContentInteractionsRecordBookmark({ variables: { slug: 'sleep' } }),
};

test.each(Object.entries(TOLD))('%s fails only when it has not worked', async (on, useWrite) => {
  const { result } = renderHook(useWrite, { wrapper });
  standIn().fail({ on, status: 502 });
  await act(() => expect(result.current()).rejects.toThrow('502'));
  // The same write is made again, now carried out before the 502. It has to resolve although the
  // answer looks like the one that was rejected above.
  standIn().fail({ on, status: 502, afterWork: true });
  await act(() => result.current());
});
