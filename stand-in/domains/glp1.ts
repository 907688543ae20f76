/*
 * Keeps the member's GLP-1 profile and derives from it her adherence and one piece of advice for
 * today. The start date in the profile feeds the adherence, whose cells and next dose then decide
 * the advice by fixed rules. Only the profile is stored; summaries are worked out anew at each
 * query.
 */
import type { Asker } from '../backend';
import { addDays, dayOf } from '../sample/calendar';
import { glp1Adherence } from '../sample/glp1Adherence';
import { listOf } from '../sample/listNutrients';
import { DAYS_ON_GLP1 } from '../sample/programs';
import type { Glp1AdherenceCell, Glp1ProgramProfile, Glp1TodaySummary, Resolvers } from '../types';

/**
 * A stored profile wins over the sample. The sample start date counts back from the beginning of
 * the world and not from now, so it does not move as days pass.
 */
function profileOf({ member, world }: Asker): Glp1ProgramProfile {
  const stored = world.diary(member.id).glp1Profile;
  if (stored) return stored;
  if (!member.takesGLP1) return { treatmentState: 'NOT_SET' };
  return {
    treatmentState: 'ALREADY_TAKING',
    medicationName: 'Zepbound®',
    medicationStartDate: addDays(dayOf(world.written.begun, member.zone), -DAYS_ON_GLP1),
    doseAmount: '5 mg',
    doseFrequency: 'WEEKLY',
  };
}

/**
 * Leaves out what is missing: "Zepbound® 5 mg" with both, the name alone without a dose, and empty
 * text with neither.
 */
const labelOf = ({ doseAmount, medicationName }: Glp1ProgramProfile) =>
  [medicationName, doseAmount].filter(Boolean).join(' ');

/** Pills of which little reaches the blood when there is food or much water in the stomach. */
const NEEDS_EMPTY_STOMACH = /rybelsus|wegovy.*pill/i;
const WEEK = 7;

const LOGGED = { FOOD_LOGGING: 'food', MEDICATION_DOSES: 'your dose', WEIGH_INS: 'your weight' };

/** Names the one thing that helps most today. */
function adviceFor(asker: Asker): Pick<Glp1TodaySummary, 'headline' | 'insight' | 'nextStep' | 'actionId'> {
  const { medicationName, medicationStartDate } = profileOf(asker);
  const { behaviors, nextDose } = glp1Adherence(asker, medicationStartDate ?? null);
  const today = dayOf(asker.now(), asker.history().zone);
  // Both ends of the range count. Without a third argument it covers today alone.
  const has = (kind: string, wanted: Glp1AdherenceCell['status'], since = today) =>
    behaviors.some(
      (behavior) =>
        behavior.kind === kind &&
        behavior.cells.some(({ date, status }) => since <= date && date <= today && status === wanted),
    );
  const isOpen = (kind: string) => has(kind, 'PENDING');
  // The order of the checks is the order of importance: a dose that is due hides open food, and
  // open food hides an open weigh-in. Each return ends the search, so a later rule may rely on the
  // earlier ones not having applied.
  if (nextDose && ['DUE', 'OVERDUE'].includes(nextDose.status))
    return {
      headline: 'It’s dose day',
      insight: NEEDS_EMPTY_STOMACH.test(medicationName ?? '')
        ? 'your pill on an empty stomach with a sip of water · nothing else for half an hour · then a meal with protein'
        : 'protein at every meal · enough water through the day · a light dinner tonight',
      nextStep: 'Log today’s dose',
      actionId: 'LOG_GLP1_DOSE',
    };
  if (isOpen('FOOD_LOGGING'))
    return {
      headline: 'Start with protein',
      insight: has('MEDICATION_DOSES', 'COMPLETED', addDays(today, 1 - WEEK))
        ? 'Your appetite may be smaller this week. A protein-first meal protects your muscles.'
        : 'A protein-first meal keeps you full and protects your muscles.',
      nextStep: 'Log your next meal',
      actionId: 'LOG_FOOD',
    };
  if (isOpen('WEIGH_INS'))
    return {
      headline: 'One thing left',
      insight: 'You have logged food today. A quick weigh-in completes the picture.',
      nextStep: 'Step on the scale',
      actionId: 'WEIGH_IN',
    };
  // Reached when neither food nor weigh-in is pending, but a dose may still be absent, so only
  // completed kinds are named. They come in the order of LOGGED.
  const logged = Object.entries(LOGGED).flatMap(([kind, name]) => (has(kind, 'COMPLETED') ? name : []));
  return {
    headline: 'All caught up',
    insight: `You have logged ${listOf(logged)} today. Drink enough and rest well.`,
    nextStep: 'Take a short walk after dinner',
    actionId: null,
  };
}

export const glp1: Resolvers = {
  Query: {
    glp1ProgramProfile: (_, _input, asker) => profileOf(asker),
    glp1TodaySummary(_, _input, asker) {
      const { now, history } = asker;
      const advice = adviceFor(asker);
      return {
        date: dayOf(now(), history().zone),
        ...advice,
        actionFingerprint: advice.actionId ?? 'none',
        source: 'rules',
        generatedAt: new Date(now()).toISOString(),
      };
    },
    glp1AdherenceSummary(_, _input, asker) {
      const profile = profileOf(asker);
      // The next dose is taken out to add the label, which the adherence cannot know as it gets
      // only the start date.
      const { nextDose, ...summary } = glp1Adherence(asker, profile.medicationStartDate ?? null);
      return { ...summary, nextDose: nextDose ? { ...nextDose, medicationLabel: labelOf(profile) } : null };
    },
  },
  Mutation: {
    setGLP1ProgramProfile(_, { input }, asker) {
      // Input lies over the current profile, so fields it does not mention keep their values. The
      // first change thereby stores the sample values too, and from then on profileOf returns the
      // stored profile. A treatment state of null becomes NOT_SET.
      const { treatmentState, ...rest } = { ...profileOf(asker), ...input };
      const profile = { ...rest, treatmentState: treatmentState ?? 'NOT_SET' };
      asker.world.change(() => (asker.world.diary(asker.member.id).glp1Profile = profile));
      return profile;
    },
  },
};
