/*
 * Chooses the words and the icon of the today card. getTodayCopy builds the fallback for the
 * treatment state and week, then lets each field of the backend's summary take precedence over it.
 * The insight, from whichever source, passes through prepareInsight before it is shown.
 */
import type { GLP1TreatmentState } from '@/data/glp1/treatmentStates';
import type { GLP1ActionId, GLP1TodaySummaryData } from '@/data/glp1/useGLP1TodaySummary';
import { capitalise } from '@/lib/stringUtils';

interface TodayCopy {
  headline: string;
  insight: string;
  nextStep: string;
}

/** What the card says until the backend has something of its own. */
const COPIES: Readonly<Record<GLP1TreatmentState, (week: number) => TodayCopy>> = {
  considering: (week) => ({
    headline: 'Getting oriented',
    insight: `You're in week ${week}. Finish setup whenever you're ready and we'll tailor today's plan around it.`,
    nextStep: 'Keep one steady habit in view today',
  }),
  prescribed_not_started: (week) => ({
    headline: 'Almost ready',
    insight: `Week ${week} is a good time to prep your dose-day rhythm so your first dose feels routine.`,
    nextStep: 'Confirm your dose schedule',
  }),
  starting: (week) => ({
    headline: `Week ${week}`,
    insight: 'You’re finding a steady starting rhythm. Consistency now matters more than perfection.',
    nextStep: 'Log food and stay consistent',
  }),
  already_taking: (week) => ({
    headline: `Week ${week}`,
    insight: 'You’re in a groove. Keep noticing what feels sustainable and lean into it.',
    nextStep: 'Keep today’s check-ins current',
  }),
  maintenance: (week) => ({
    headline: 'Maintenance mode',
    insight: `You’re in week ${week} and protecting what’s working. Small, repeatable habits carry you here.`,
    nextStep: 'Repeat one habit you can keep',
  }),
  tapering_or_stopped: (week) => ({
    headline: 'Routine shift',
    insight: `Week ${week} is about keeping the next step small while your routine changes.`,
    nextStep: 'Track hunger, weight, and habits',
  }),
  not_set: () => ({
    headline: 'Program ready',
    insight: 'Finish your treatment setup and today’s card becomes more specific to where you are.',
    nextStep: 'Set your GLP-1 status',
  }),
};

/** Several insights in one become a sentence: "protein · water" reads "Protein, and water." */
function prepareInsight(text: string): string {
  // Text without a "·" is only trimmed: it gets no capital and no full stop.
  const insight = text.trim();
  if (!insight.includes('·')) return insight;
  // The empty array makes flatMap drop blank pieces, so "protein · · water" gives two pieces, not
  // three.
  const pieces = insight.split('·').flatMap((piece) => piece.trim() || []);
  const last = pieces.at(-1);
  // Nothing but separators and spaces leaves no piece, hence no sentence.
  if (!last) return '';
  // "protein · water · sleep" becomes "protein, water, and sleep", while "protein ·" stays the
  // single word "protein".
  const sentence = pieces.length > 1 ? `${pieces.slice(0, -1).join(', ')}, and ${last}` : last;
  // A last piece that brings its own ".", "!" or "?" does not get a second mark.
  const ending = /[.!?]$/.test(sentence) ? '' : '.';
  return capitalise(sentence) + ending;
}

/**
 * Each field falls back by itself, so a summary that has only a headline keeps it and takes the
 * other two from COPIES. Only null and undefined fall back; an empty text from the backend stays.
 */
export function getTodayCopy(
  summary: GLP1TodaySummaryData | undefined,
  state: GLP1TreatmentState,
  week: number,
): TodayCopy {
  const copy = COPIES[state](week);
  return {
    headline: summary?.headline ?? copy.headline,
    insight: prepareInsight(summary?.insight ?? copy.insight),
    nextStep: summary?.nextStep ?? copy.nextStep,
  };
}

export const getNextStepIcon = (action: GLP1ActionId) =>
  ({ log_glp1_dose: 'needle', weigh_in: 'scale-bathroom', log_food: 'silverware-fork-knife' } as const)[
    action
  ];
