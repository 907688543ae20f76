/**
 * Turns a day's score into the texts that the card and its modal show. The score is looked up in a
 * table of bands ordered from best to worst, and the first band whose lower bound it reaches
 * supplies the texts. A score below the lowest bound gets texts about missing data instead. For
 * the current day the long text also warns that the score can still change.
 */
interface StabilityScoreEvaluation {
  /** At most four short lines. */
  description: string;
  longDescription: string;
  funFact: string;
}

interface Band extends StabilityScoreEvaluation {
  /**
   * Lowest score that still belongs to the band, itself included. The upper end is not stored: it
   * follows from the band before.
   */
  from: number;
}

/** The score does not tell highs from lows, and fewer carbs are wrong for a low. */
const ABOUT_LOWS = 'If your glucose fell below 70, talk to your doctor, and do not cut carbs.';

/** The best one first. */
const BANDS: readonly Band[] = [
  {
    from: 90,
    description: 'Very steady. Your glucose moved gently for most of the day.',
    longDescription: `Your glucose stayed close to its average and hardly left your target range. Look at what you ate and when you moved: it is worth repeating. ${ABOUT_LOWS}`,
    funFact:
      'All the blood in your body holds only about a teaspoon of glucose. Your body keeps it there all day, whatever you eat.',
  },
  {
    from: 80,
    description: 'Steady, with few larger rises and falls.',
    longDescription: `Your glucose spent most of the day in your target range. If it rose after your largest meal, a short walk is often all that lies between a good day and a very good one. ${ABOUT_LOWS}`,
    funFact:
      'Working muscles take up glucose even without the help of insulin. That is why ten minutes on your feet after a meal count.',
  },
  {
    from: 60,
    description: 'Some larger swings. See when your glucose rose or fell most.',
    longDescription: `Your glucose moved more than on a steady day. After a high rise, try more protein or fewer refined carbs at that meal. ${ABOUT_LOWS}`,
    funFact:
      'The order on your plate matters. Vegetables and protein before the carbs make the rise after the same meal gentler.',
  },
  {
    from: 1,
    description: 'Often high or low, or slow to come back. See the chart.',
    longDescription: `Your glucose was often high or low, or took long to come back to your target range. Food is one reason. A short night, stress, an illness or a hard workout can do the same. ${ABOUT_LOWS} If you see many days like this, talk to your care team.`,
    funFact:
      'After one short night, the same breakfast can raise your glucose more than it did the day before.',
  },
];

const NEEDED = 'It needs at least 13 hours of glucose data in a day.';

/**
 * Whether the day is today changes the short text only: today a score can still come, while for a
 * past day the lack of data is final.
 */
const noScore = (isToday: boolean): StabilityScoreEvaluation => ({
  description: isToday ? 'Your score comes once there is enough glucose data.' : 'Too little glucose data.',
  longDescription: `The stability score tells how gently your glucose moved over a whole day. ${NEEDED}`,
  funFact:
    'Glucose can rise before you have eaten anything: in the early morning your liver releases some to get you going.',
});

/** What a day's score means, in words. 0 stands for a day without one. */
export function getStabilityScoreEvaluation({ score, isToday }: { score: number; isToday: boolean }) {
  // Relies on the falling order of the bands. 85 fails 90 and stops at 80; were the band from 1
  // listed first, it would catch each score from 1 up. 0 reaches no bound and gives undefined.
  const band = BANDS.find(({ from }) => score >= from);
  if (!band) return noScore(isToday);
  // Drops the bound, so that callers get the same three texts as from noScore.
  const { from: _, ...evaluation } = band;
  if (!isToday) return evaluation;
  // Builds a new object rather than changing the band, which is shared by all calls and would
  // otherwise collect the sentence again and again.
  return {
    ...evaluation,
    longDescription: `The day is not over, so your score can still change. ${evaluation.longDescription}`,
  };
}
