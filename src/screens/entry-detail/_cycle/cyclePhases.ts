/*
 * Turns an average cycle length into a day range for each of four phases, and holds the texts that
 * describe them. The length is rounded once, then one of two layouts places the phases as first
 * and last day, and the ranges become text at the very end. Both layouts give adjoining ranges
 * that start on day 1, so a change to one boundary must move its neighbour too.
 */
import type { ReproductivePhase } from '@/data/entries/reproductivePhase';

/**
 * Also the base that short cycles are scaled against.
 */
export const USUAL_CYCLE_DAYS = 28;
const LUTEAL_DAYS = 14;
const MENSTRUAL_DAYS = 5;

export const PHASES: readonly { key: ReproductivePhase; name: string; description: string }[] = [
  {
    key: 'menstrual',
    name: 'Menstrual',
    description:
      'Your period. Estrogen and progesterone are at their lowest levels. Monitor blood sugar levels as hormonal fluctuations can influence glucose metabolism.',
  },
  {
    key: 'follicular',
    name: 'Follicular',
    description:
      'After your period ends. Estrogen rises as your body prepares to ovulate. Enhanced insulin sensitivity makes this an optimal time for intermittent fasting or adjusting carbohydrate intake.',
  },
  {
    key: 'ovulation',
    name: 'Ovulation',
    description:
      'Mid-cycle when an egg is released. Estrogen peaks and energy is highest. Strength training may be particularly effective during this period due to favorable hormonal conditions.',
  },
  {
    key: 'luteal',
    name: 'Luteal',
    description:
      'After ovulation. Progesterone rises and you may experience PMS symptoms. Reduced insulin sensitivity may cause higher blood sugar, so focus on low-glycemic foods and be mindful of carbohydrate intake.',
  },
];

/**
 * Both ends count. A first day after the last means that the phase is empty.
 */
type Days = readonly [first: number, last: number];

/** Below three weeks all phases shrink alike. */
function shortCycle(length: number): Record<ReproductivePhase, Days> {
  // No phase is rounded away to nothing: 20 days give 5 * 20 / 28 = 3.57, so 4 menstrual days, and
  // 2 * 20 / 28 = 1.43, so 1 day of ovulation.
  const scaled = (days: number) => Math.max(1, Math.round((days * length) / USUAL_CYCLE_DAYS));
  const menstrual = scaled(MENSTRUAL_DAYS);
  const ovulation = scaled(2);
  // The follicular phase takes what the rounded others leave, at least one day: for 20 days 20 - 4
  // - 1 - 10 = 5, so it ends on day 9.
  const beforeOvulation = menstrual + Math.max(1, length - menstrual - ovulation - scaled(LUTEAL_DAYS));
  return {
    menstrual: [1, menstrual],
    follicular: [menstrual + 1, beforeOvulation],
    ovulation: [beforeOvulation + 1, beforeOvulation + ovulation],
    luteal: [beforeOvulation + ovulation + 1, length],
  };
}

/** From three weeks on the last two weeks are always luteal, and what comes before grows. */
function usualCycle(length: number): Record<ReproductivePhase, Days> {
  // Counted back from the end: 28 - 14 = 14.
  const lastOfOvulation = length - LUTEAL_DAYS;
  // Ovulation takes two days but may not reach into the menstrual ones. At 21 days it starts on
  // day 6, which leaves the follicular range as 6 to 5, an empty one.
  const firstOfOvulation = Math.max(MENSTRUAL_DAYS + 1, lastOfOvulation - 1);
  return {
    menstrual: [1, MENSTRUAL_DAYS],
    follicular: [MENSTRUAL_DAYS + 1, firstOfOvulation - 1],
    ovulation: [firstOfOvulation, lastOfOvulation],
    luteal: [lastOfOvulation + 1, length],
  };
}

/** "Days 6-12", "Day 10", or nothing for a phase that a cycle of this length has no room for. An average can be broken. */
export function getPhaseDays(averageLength: number): Record<ReproductivePhase, string> {
  // Rounding comes before the choice of layout, so 20.5 counts as 21 and every boundary is a whole
  // day.
  const length = Math.round(averageLength);
  const days = length < 21 ? shortCycle(length) : usualCycle(length);
  const text = ([first, last]: Days) => {
    if (first > last) return '';
    return first === last ? `Day ${first}` : `Days ${first}-${last}`;
  };
  return {
    menstrual: text(days.menstrual),
    follicular: text(days.follicular),
    ovulation: text(days.ovulation),
    luteal: text(days.luteal),
  };
}
