import { registerMemberData } from '@/lib/memberData';

const dismissed = new Set<number>();

/** Visits by their time, for whose age the member needs no further word until the app starts anew. */
export const dismissVisit = (visitTimestamp: number): void => void dismissed.add(visitTimestamp);
export const isVisitDismissed = (visitTimestamp: number): boolean => dismissed.has(visitTimestamp);

registerMemberData('dismissedLabVisits', () => dismissed.clear());
