import type { Asker } from '../backend';
import type { Challenge, ChallengeDayAdherence } from '../types';
import { addDays, dayOf, daysBetween, startOfDay } from './calendar';
import { isMeal } from './logRecord';

interface PlannedChallenge {
  challengeId: string;
  challengeName: string;
  /** Days from the one on which the world began. */
  begins: number;
  days: number;
  daysRequired: number;
  steps: number;
  incentives: string[];
  /** Whether the sample member is in it from the beginning. */
  isJoined: boolean;
}

const CHALLENGES: PlannedChallenge[] = [
  {
    challengeId: 'autumn-steps',
    challengeName: 'Autumn Steps',
    begins: -52,
    days: 28,
    daysRequired: 14,
    steps: 4000,
    incentives: ['$20 off your next lab panel'],
    isJoined: true,
  },
  {
    challengeId: 'apob-challenge',
    challengeName: 'ApoB Challenge',
    begins: -10,
    days: 30,
    daysRequired: 18,
    steps: 4000,
    incentives: ['$30 off your next lab panel', 'A free month of psyllium husk'],
    isJoined: true,
  },
  {
    challengeId: 'heart-month',
    challengeName: 'Heart Month',
    begins: 26,
    days: 28,
    daysRequired: 20,
    steps: 6000,
    incentives: ['$30 off your next lab panel'],
    isJoined: false,
  },
];

/** The result of each day so far follows from the member's own logs and steps. */
function resultsOf(asker: Asker, { steps: goal }: PlannedChallenge, days: string[]): ChallengeDayAdherence[] {
  const { activeLogs, steps, zone } = asker.history();
  const meals = activeLogs().filter(isMeal);
  return days.map((dateKey) => {
    const [start, end] = [startOfDay(dateKey, zone), startOfDay(addDays(dateKey, 1), zone)];
    const isOfDay = (time: number) => start <= time && time < end;
    const walked = steps()
      .filter(({ time }) => isOfDay(time))
      .reduce((sum, { value }) => sum + value, 0);
    const logged = meals.filter(({ timestamp }) => isOfDay(timestamp)).length;
    const requirements = [
      { requirement: 'Log three meals', achieved: logged >= 3 },
      { requirement: `Walk ${goal.toLocaleString('en')} steps`, achieved: walked >= goal },
    ];
    return { dateKey, adherence: { achieved: requirements.every(({ achieved }) => achieved), requirements } };
  });
}

export type MemberChallenge = ReturnType<typeof challengesOf>[number];

/** All challenges as they stand for the member, the oldest first. */
export function challengesOf(asker: Asker) {
  const { member, now, world } = asker;
  const { zone } = asker.history();
  const today = dayOf(now(), zone);
  const begun = dayOf(world.written.begun, zone);
  const { challenges: chosen } = world.diary(member.id);
  return CHALLENGES.map((planned) => {
    const startDate = addDays(begun, planned.begins);
    const endDate = addDays(startDate, planned.days - 1);
    const isJoined = chosen[planned.challengeId] ?? (planned.isJoined && member.daysWithSensor > 0);
    const { challengeId, challengeName, daysRequired, incentives, steps } = planned;
    const dailyAdherenceByDay = isJoined
      ? resultsOf(asker, planned, daysBetween(startDate, endDate < today ? endDate : today))
      : [];
    const daysMet = dailyAdherenceByDay.filter(({ adherence }) => adherence?.achieved).length;
    const status = endDate < today ? 'completed' : startDate > today ? 'upcoming' : 'active';
    const challenge: Challenge = {
      challengeId,
      challengeName,
      goal: 'IMPROVE_BIOMARKER_APOB',
      startDate,
      endDate,
      incentives,
      dailyRequirements: ['Log three meals', `Walk ${steps.toLocaleString('en')} steps`],
      dailyAdherenceByDay,
      daysMet,
      daysRequired,
      promoCode: status === 'completed' && daysMet >= daysRequired ? 'STEADY20' : null,
      wasAbandoned: chosen[challengeId] === false,
    };
    return { challenge, isJoined, status };
  });
}
