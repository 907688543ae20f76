import type { GetChallengeAdherenceByIdQuery } from '@/data/gql/graphql';

/** Some days on which a member wants to meet the same requirements. Both its first and its last day count. */
export type Challenge = NonNullable<GetChallengeAdherenceByIdQuery['getChallengeAdherenceById']>;

export type ChallengeDayAdherence = NonNullable<Challenge['dailyAdherenceByDay']>[number];

export type ChallengeStatus = 'upcoming' | 'active' | 'completed';
