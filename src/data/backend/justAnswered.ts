import { type DocumentNode, getOperationAST } from 'graphql';

const SERVES_MS = 3000;

/** Sent by the app itself. What follows from them is asked for anew by whoever sends them. */
const REPORTS = ['RefreshSensorDataWithStatus', 'RegisterUserLastAppUsageDate', 'TrackMarketingEvent'];

let lastWrite = 0;

/** To be told of every operation that has ended: what was read before a write may be outdated. */
export function noteOperation(document: DocumentNode): void {
  const { name, operation } = getOperationAST(document) ?? {};
  if (operation === 'mutation' && !REPORTS.includes(name?.value ?? '')) lastWrite = Date.now();
}

/**
 * Views come one after another. What the backend has just answered to one of them serves the others, too, unless
 * something was written before: what comes soon after a write may have been read before it.
 */
export const isJustAnswered = (time: number): boolean =>
  time > lastWrite + SERVES_MS && Math.abs(Date.now() - time) < SERVES_MS; // the clock may have been set back

/** The same as the `staleTime` of queries. */
export const whileJustAnswered = ({ state }: { state: { dataUpdatedAt: number } }): number =>
  isJustAnswered(state.dataUpdatedAt) ? SERVES_MS : 0;
