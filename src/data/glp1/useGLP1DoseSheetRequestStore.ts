import { create } from 'zustand';

import { registerMemberData } from '@/lib/memberData';

interface DoseSheetRequest {
  /** Some screen wants the sheet for today's dose. The day's check-ins open it. */
  pendingRequest: boolean;
  requestOpen: () => void;
  clearRequest: () => void;
}

export const useGLP1DoseSheetRequestStore = create<DoseSheetRequest>((set) => ({
  pendingRequest: false,
  requestOpen: () => set({ pendingRequest: true }),
  clearRequest: () => set({ pendingRequest: false }),
}));

registerMemberData('glp1DoseSheetRequest', () => useGLP1DoseSheetRequestStore.getState().clearRequest());
