import { createMemberStore } from '@/lib/memberStore';

interface DoseSheetRequest {
  /** Some screen wants the sheet for today's dose. The day's check-ins open it. */
  pendingRequest: boolean;
  requestOpen: () => void;
  clearRequest: () => void;
}

export const useGLP1DoseSheetRequestStore = createMemberStore<DoseSheetRequest>(
  'glp1DoseSheetRequest',
  (set) => ({
    pendingRequest: false,
    requestOpen: () => set({ pendingRequest: true }),
    clearRequest: () => set({ pendingRequest: false }),
  }),
);
