import type { GetGlp1AdherenceSummaryQuery } from '@/data/gql/graphql';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import type { GLP1NextDose } from './glp1NextDose';

type BackendSummary = NonNullable<GetGlp1AdherenceSummaryQuery['glp1AdherenceSummary']>;
type BackendBehavior = BackendSummary['behaviors'][number];
type BackendTrend = NonNullable<BackendBehavior['trend']>;

export type GLP1BehaviorKind = 'food_logging' | 'medication_doses' | 'weigh_ins';

/** How the member keeps up one thing that the program asks for. */
export interface GLP1AdherenceBehavior extends Omit<
  BackendBehavior,
  'kind' | 'cadence' | 'streakUnit' | 'trend'
> {
  kind: GLP1BehaviorKind;
  cadence: 'daily' | 'weekly';
  streakUnit: 'days' | 'doses' | 'weigh_ins';
  trend: (Omit<BackendTrend, 'direction'> & { direction: 'improving' | 'steady' | 'declining' }) | null;
}

export interface GLP1AdherenceSummary extends Omit<BackendSummary, 'behaviors' | 'nextDose'> {
  behaviors: GLP1AdherenceBehavior[];
  nextDose: GLP1NextDose | null;
}

/** The backend writes the app's words in capitals. One that the app does not know reads as the last. */
const oneOf = <Word extends string>(word: string, known: readonly Word[], other: Word): Word =>
  known.find((candidate) => candidate === word.toLowerCase()) ?? other;

/**
 * The last day that does not lie ahead is read as today. Between two weekly doses there is none: without an entry that
 * says nothing, last week's dose would be today's.
 */
function withToday(cells: BackendBehavior['cells']) {
  const today = getTodaysDateFormatted();
  const next = cells.findLastIndex(({ status }) => status !== 'future') + 1;
  const last = cells[next - 1];
  if (!last || last.status === 'pending' || last.date >= today) return cells;
  return cells.toSpliced(next, 0, { date: today, status: 'not_expected', intensity: 0, eventCount: 0 });
}

const toBehavior = ({ kind, cadence, streakUnit, trend, cells, ...rest }: BackendBehavior) => ({
  ...rest,
  kind: oneOf(kind, ['medication_doses', 'weigh_ins'], 'food_logging'),
  cadence: oneOf(cadence, ['daily'], 'weekly'),
  streakUnit: oneOf(streakUnit, ['days', 'doses'], 'weigh_ins'),
  trend: trend && {
    ...trend,
    direction: oneOf(trend.direction, ['improving', 'declining'], 'steady'),
  },
  cells: withToday(cells.map((cell) => ({ ...cell, status: cell.status.toLowerCase() }))),
});

export const toAdherenceSummary = ({
  behaviors,
  nextDose,
  ...rest
}: BackendSummary): GLP1AdherenceSummary => ({
  ...rest,
  behaviors: behaviors.map(toBehavior),
  nextDose: nextDose && { ...nextDose, status: nextDose.status.toLowerCase() },
});
