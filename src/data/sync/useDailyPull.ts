import { createMemberStore } from '@/lib/memberStore';

/** Whether the newest days have come from the backend since the app was started. Until then they only seem to lack something. */
export const useDailyPull = createMemberStore('dailyPull', () => ({ hasArrived: false }));
