import { createMemberStore } from '@/lib/memberStore';

/** Somebody wants the member to see the day's check-ins. Today serves it as soon as it is there. */
export const useCheckInWidgetRequest = createMemberStore('checkInWidgetRequest', () => ({
  isPending: false,
}));

export const forceExpandCheckIns = (): void => useCheckInWidgetRequest.setState({ isPending: true });

export const endCheckInWidgetRequest = (): void => useCheckInWidgetRequest.setState({ isPending: false });
