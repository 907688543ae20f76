/*
 * Decides by patterns what a member's message is about and answers it. The topics are tried in
 * order, so narrow ones stand before broad ones: logging exercise comes before logging food, or
 * "log a run" would become a meal, and the last pattern takes any text that is left. Answers are
 * lists of texts and tool calls. Those that write a log put the work into `run`, so building an
 * answer changes nothing yet.
 */
import { MINUTE_MS } from '../sample/calendar';
import { findFoods } from '../sample/describedFoods';
import { foodItem } from '../sample/foodItems';
import { sumOf } from '../sample/logRecord';
import { createLog } from '../writeLogs';
import { describeGlucose, describeWeek } from './describeGlucose';
import { describeExercise, describeSleep } from './describeHabits';
import { describeMeals, describeThisMeal } from './describeMeals';
import type { Piece, Question } from './Question';
import { count, dayIn } from './texts';
import { programOf, redirect, searchArticles } from './tools';

interface Topic {
  asks: RegExp;
  answer: (question: Question) => Piece[];
  next: string[];
}

function logMeal({ text, asker, facts }: Question): Piece[] {
  const description = text.replace(/^.*?\b(log|ate|had|add)\b\s*/i, '').replace(/[.!?\s]+$/, '');
  const found = findFoods(description);
  const title = found.map(({ name }) => name).join(' and ');
  // The time is read when the reply gets here, not when the answer is built, so the log is dated
  // to the moment it is written.
  function run() {
    const timestamp = asker.now();
    // The foods are made in a callback because each needs the id of the log, which does not exist
    // before.
    const log = createLog(asker, { type: 'FOOD_WITH_MACROS', title, timestamp }, (logId) => ({
      foods: found.map(({ food, name, servings }) => foodItem(logId, name, food, servings)),
    }));
    // Summed from the stored log, so the totals reported match what was kept.
    const amount = (nutrient: string) => Math.round(sumOf(nutrient, [log]));
    const totalMacros = {
      calories: amount('calories'),
      protein: amount('protein'),
      carbs: amount('carbs'),
      fat: amount('fat'),
    };
    return { success: true, title, data: { logId: log.pubId, title, timestamp, totalMacros } };
  }
  // A score is promised only if a reading has come in within the last hour, because without the
  // sensor there would be none.
  return [
    { tool: 'createFoodLog', input: { description }, run },
    `I have logged **${title}** for you.${facts.newestGlucose() ? ' Its score comes in two hours.' : ''}`,
  ];
}

/** "20 min", or the "20 m" of "1 h 20 m". Metres are written with an "m", too. */
const MINUTES = /\d+(?=[\s-]*(?:mins?|minutes?)\b)|(?<=\d\s?h\s?)\d+(?=\s?m\b)/i;

/** "1.5 hours", "an hour", "1 h 20 min". Other numbers can be miles, steps or a time of the day. */
function findMinutes(text: string): number | undefined {
  // "half an" stands before "half" and "an", so that "half an hour" is taken whole and not as one
  // hour.
  const [, hours] = /([\d.]+|\bhalf an?|\bhalf|\ban|\bone)[\s-]*(?:h|hrs?|hours?)\b/i.exec(text) ?? [];
  const [minutes] = MINUTES.exec(text) ?? [];
  // "an" and "one" are not numbers, so NaN falls through to 1. "1.5" stays 1.5.
  const inHours = !hours ? 0 : /half/i.test(hours) ? 0.5 : Number(hours) || 1;
  // "1 h 20 min" gives 60 + 20 = 80. If neither part is found the sum is 0, which becomes
  // undefined, so the caller can tell a stated length from none.
  return Math.round(60 * inHours + Number(minutes ?? 0)) || undefined;
}

const USUAL_MINUTES = 30;

function logExercise({ text, asker }: Question): Piece[] {
  // Kept apart from the length in use, because the reply asks for a correction only when the usual
  // 30 minutes were assumed.
  const known = findMinutes(text);
  const durationMinutes = known ?? USUAL_MINUTES;
  // The patterns have no word boundary at the end, so "running" and "cycling" fit too. Whatever
  // names neither counts as a walk.
  const title = /\b(ran|run)/i.test(text) ? 'Run' : /\b(cycl|bike)/i.test(text) ? 'Cycling' : 'Walk';
  const isStrenuous = title === 'Run';
  function run() {
    const endTimestamp = asker.now();
    // The exercise is taken to have just ended: 30 minutes logged at 12:00 start at 11:30.
    const timestamp = endTimestamp - durationMinutes * MINUTE_MS;
    const payload = { isStrenuous };
    const log = createLog(asker, { type: 'EXERCISE', title, note: title, timestamp, endTimestamp, payload });
    const data = { logId: log.pubId, title, timestamp, durationMinutes, isStrenuous };
    return { success: true, title, data };
  }
  return [
    { tool: 'createExerciseLog', input: { title, durationMinutes }, run },
    `Well done! I have logged **${count(durationMinutes, 'minute')}** for you.${known ? '' : ' Change it if it took longer or shorter.'}`,
  ];
}

/**
 * Offered after the catch-all topic. Each of them is caught by a topic of its own, so none leads
 * back to the same answer.
 */
const FOLLOW_UPS = ['How was my week?', 'How did I sleep?', 'Which of my meals were best?'];

/** What the assistant can talk about. The first that fits answers. */
export const TOPICS: Topic[] = [
  {
    asks: /\b(log|add)\b.*\b(walk|run|ride|cycling|workout)|\bI (walked|ran|cycled|biked)\b/i,
    answer: logExercise,
    next: ['How much did I move this week?'],
  },
  {
    // "I had a low" tells of no food, "I had a low-fat yogurt" does.
    asks: /^\s*(please )?(log|add)\b|\bI (just )?(ate|had)\b(?! (an? )?(\w+ )?(lows?|highs?|spikes?|nights?|days?)\b(?![- ](fat|carb|sugar|protein|fiber)))/i,
    answer: logMeal,
    next: ['What else did I eat today?'],
  },
  {
    asks: /\b(support|help with the app|sensor (fell|broke|is)|refund)\b/i,
    // The message itself becomes the search text, cut to 60 characters.
    answer: ({ text }) => [
      'Our support team can solve that with you. ',
      redirect('redirectToSupport', 'open_support', 'Contact support', { searchQuery: text.slice(0, 60) }),
    ],
    next: [],
  },
  {
    asks: /\breview\b.*\bday\b|\bday review\b/i,
    // The date travels with the button, so the review opens on the day the text names, yesterday
    // or today.
    answer: ({ text, facts }) => {
      const { date, name } = dayIn(text, facts);
      const data = { date };
      return [
        `${name} is ready to look back on. `,
        redirect('redirectToDayReview', 'navigate_to_day_review', 'Open the day review', data),
      ];
    },
    next: [],
  },
  {
    asks: /\b(article|read|learn|why (do|does|is))\b/i,
    // A question mark is removed only at the very end. The slash after "blog" is needed because
    // the slugs are appended to it.
    answer: ({ text, asker }) => [
      searchArticles(text.replace(/\?$/, ''), `${asker.address}/blog/`),
      'These three explain it well. In short: **what you eat, in which order, and what you do afterwards** all change how your glucose answers.\n\n',
      `Would you like to know [how a sensor works](${asker.address}/learn/how-a-sensor-works) too?`,
    ],
    next: ['How was my glucose today?'],
  },
  {
    asks: /\b(program|habits?|loops?)\b/i,
    // Any day but yesterday counts as today, here as in the other answers about a day.
    answer: ({ text, facts }) => {
      const { date, name } = dayIn(text, facts);
      return [
        programOf(date),
        `${name} in your program. A walk after dinner helps with most of these habits.`,
      ];
    },
    next: ['How much did I move this week?'],
  },
  { asks: /\b(sleep|slept|night)\b/i, answer: describeSleep, next: ['How was my week?'] },
  {
    asks: /\b(exercise|workout|move|active|steps)\b/i,
    answer: describeExercise,
    next: ['Why does a walk help?'],
  },
  { asks: /\b(week|trend|pattern)/i, answer: describeWeek, next: ['Which of my meals were best?'] },
  {
    asks: /\b(meals?|eat|eaten|ate|breakfast|lunch|dinner|food|nutrition|protein|calories|fiber)\b/i,
    // With a log open, a question about food is about that meal. Topics further up still win, so a
    // question about sleep is answered as such even then.
    answer: (question) => (question.logId ? describeThisMeal(question) : describeMeals(question)),
    next: ['How was my glucose today?'],
  },
  { asks: /./s, answer: describeGlucose, next: FOLLOW_UPS },
];
