import { createMemberStore } from '@/lib/memberStore';

type Counts = Readonly<Record<string, number | undefined>>;
type Sources = Readonly<Record<string, Counts | undefined>>;

interface UnreadCounts {
  /** For each tab what each feature has counted. */
  notificationSources: Sources;
  /** The sums, of those tabs that have something unread. */
  unreads: Counts;
  setUnreadsForTab: (tab: string, source: string, count: number) => void;
}

const calculateTabTotal = (counts: Counts = {}): number =>
  Object.values(counts).reduce<number>((total, count) => total + (count ?? 0), 0);

const computeUnreads = (sources: Sources): Counts =>
  Object.fromEntries(
    Object.entries(sources)
      .map(([tab, counts]) => [tab, calculateTabTotal(counts)] as const)
      .filter(([, total]) => total > 0),
  );

const useUnreadCounts = createMemberStore<UnreadCounts>('unreadCounts', (set) => ({
  notificationSources: {},
  unreads: {},
  setUnreadsForTab: (tab, source, count) =>
    set(({ notificationSources: before }) => {
      const notificationSources = { ...before, [tab]: { ...before[tab], [source]: count } };
      return { notificationSources, unreads: computeUnreads(notificationSources) };
    }),
}));

/** Each feature reports its own count for a tab; the tab shows the sum. */
export const useSetUnreadCountForTab = () => useUnreadCounts((state) => state.setUnreadsForTab);
export const useUnreadCountForTab = (tab: string): number =>
  useUnreadCounts((state) => state.unreads[tab] ?? 0);
export const useUnreadCountForTabSource = (tab: string, source: string): number =>
  useUnreadCounts((state) => state.notificationSources[tab]?.[source] ?? 0);
