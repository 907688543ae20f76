import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import type { ConfiguredCheckInFragmentFragment } from '@/data/gql/graphql';

/** One occurrence of a check-in on a day: due from `activeAt`, gone after `expiresAt`. */
export type ConfiguredCheckIn = ConfiguredCheckInFragmentFragment;

/** An occurrence without a set time begins with the day. */
export const isAnytime = ({ activeAt }: Pick<ConfiguredCheckIn, 'activeAt'>): boolean =>
  startOfDay(activeAt).getTime() === activeAt;

/** The moment for which an answer of now counts. Past midnight it still belongs to the day of its check-in. */
export const getAnswerTime = ({ activeAt }: Pick<ConfiguredCheckIn, 'activeAt'>): number =>
  Math.min(Date.now(), endOfDay(activeAt).getTime());
