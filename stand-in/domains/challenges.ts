/*
 * Answers which challenges the member has joined, may join or has completed, and records joining
 * and leaving. The queries derive their answers from challengesOf at each call, while the
 * mutations only set a flag per challenge in the member's diary.
 */
import type { Asker } from '../backend';
import { challengesOf, type MemberChallenge } from '../sample/challenges';
import type { Resolvers } from '../types';

/**
 * Both ends count: 1 to 14 May overlaps 14 to 27 May, but not 15 to 28 May.
 */
const overlaps = ({ challenge: one }: MemberChallenge, { challenge: other }: MemberChallenge) =>
  one.startDate <= other.endDate && other.startDate <= one.endDate;

/**
 * Leaving stores false instead of removing the entry, so the diary still tells that a choice was
 * made.
 */
function choose({ member, world }: Asker, challengeId: string, isJoined: boolean): boolean {
  world.change(() => (world.diary(member.id).challenges[challengeId] = isJoined));
  return true;
}

export const challenges: Resolvers = {
  Query: {
    getUserChallengeEnrollments(_, _input, asker) {
      const joined = challengesOf(asker).filter(({ isJoined }) => isJoined);
      // Where several joined challenges have the same status, the last in the order of
      // challengesOf wins.
      const last = (wanted: string) => joined.findLast(({ status }) => status === wanted)?.challenge ?? null;
      return {
        activeChallenge: last('active'),
        upcomingChallenge: last('upcoming'),
        completedChallenge: last('completed'),
      };
    },
    getChallengeAdherenceById: (_, { input }, asker) =>
      challengesOf(asker).find(({ challenge }) => challenge.challengeId === input.challengeId)?.challenge ??
      null,
    getChallengeAdherence: (_, { input: { date } }, asker) =>
      challengesOf(asker).find(
        ({ challenge: { endDate, startDate }, isJoined }) => isJoined && startDate <= date && date <= endDate,
      )?.challenge ?? null,
    getAllPastChallenges(_, { input }, asker) {
      const past = challengesOf(asker)
        .filter(({ isJoined, status }) => isJoined && status === 'completed')
        .map(({ challenge }) => challenge)
        .toReversed();
      // Of five past challenges, offset 2 and limit 2 give the third and fourth, and hasMore is
      // true since 4 < 5. Without a limit the page runs to the end.
      const offset = input?.offset ?? 0;
      const page = past.slice(offset, offset + (input?.limit ?? past.length));
      return { challenges: page, totalCount: past.length, hasMore: offset + page.length < past.length };
    },
    getAvailableChallenges(_, _input, asker) {
      const all = challengesOf(asker).filter(({ status }) => status !== 'completed');
      return all.map((offer) => {
        // Only joined challenges bar an offer. The comparison by identity keeps a joined one from
        // barring itself, which works because both loops walk the same array.
        const isBarred = all.some((other) => other !== offer && other.isJoined && overlaps(offer, other));
        return {
          challenge: offer.challenge,
          requirement: 'A lab result with ApoB of the last three months',
          type: 'LAB',
          isMet: asker.member.daysWithSensor > 0,
          ineligibleReason: isBarred ? 'OVERLAPS_OTHER_CHALLENGE' : null,
        };
      });
    },
  },
  Mutation: {
    joinChallenge: (_, { input: { challengeId } }, asker) => choose(asker, challengeId, true),
    abandonChallenge: (_, { input: { challengeId } }, asker) => choose(asker, challengeId, false),
  },
};
