import type { Asker } from '../backend';
import { HOUR_MS, MINUTE_MS } from '../sample/calendar';
import { findFoods } from '../sample/describedFoods';
import { foodItem } from '../sample/foodItems';
import { sumOf } from '../sample/logRecord';
import { createLog } from '../writeLogs';
import type { Facts } from './facts';
import {
  glucoseOfDay,
  numbersOfDays,
  nutritionOf,
  programOf,
  redirect,
  searchArticles,
  type ToolCall,
} from './tools';

interface Question {
  text: string;
  facts: Facts;
  asker: Asker;
  /** The log that the member has before them. */
  logId?: string;
}

/** Text to write, or something to look up or do in between. */
export type Piece = string | ToolCall;

interface Topic {
  asks: RegExp;
  answer: (question: Question) => Piece[];
  next: string[];
}

const count = (number: number, name: string) => `${number} ${name}${number === 1 ? '' : 's'}`;
const inHours = (minutes: number) => `${Math.floor(minutes / 60)} h ${Math.round(minutes % 60)} min`;
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

const weekdayOf = (date: string) =>
  new Date(date).toLocaleDateString('en-US', { timeZone: 'UTC', weekday: 'long' });

const dayIn = (text: string, { today, yesterday }: Facts) =>
  /yesterday/i.test(text) ? { date: yesterday, name: 'Yesterday' } : { date: today, name: 'Today' };

function describeGlucose({ text, facts }: Question): Piece[] {
  const { date, name } = dayIn(text, facts);
  const readings = facts.glucoseOf(date);
  const [first] = readings;
  if (!first) return [`There are no glucose readings for ${name.toLowerCase()}. Is your sensor connected?`];
  const values = readings.map(({ value }) => value);
  const highest = readings.reduce((top, reading) => (reading.value > top.value ? reading : top), first);
  const inTarget = Math.round(mean(values.map((value) => (value >= 70 && value <= 140 ? 100 : 0))));
  const cause = facts
    .mealsOf(date)
    .findLast(({ timestamp }) => timestamp <= highest.time && highest.time - timestamp < 2.5 * HOUR_MS);
  return [
    'Let me look at your readings. ',
    glucoseOfDay(facts, date),
    `${name} your glucose averaged **${Math.round(mean(values))} mg/dL**, and it was between 70 and 140 for **${inTarget}%** of the time.\n\n`,
    `The highest point was **${highest.value} mg/dL** at ${facts.clock(highest.time)}${cause ? `, after *${cause.name}*` : ''}.\n\n`,
    highest.value > 140
      ? '- A ten-minute walk after that meal would soften the rise.\n- So would vegetables or protein before the carbs.'
      : 'That is a calm day. Whatever you are doing, it works for you.',
  ];
}

function describeMeals({ text, facts }: Question): Piece[] {
  const { date, name } = dayIn(text, facts);
  const meals = facts.mealsOf(date);
  if (!meals.length)
    return [
      nutritionOf(facts, date),
      `You have not logged a meal ${name.toLowerCase()} yet. Tell me what you ate, and I will log it.`,
    ];
  const total = (nutrient: string) =>
    Math.round(meals.reduce((sum, { macros }) => sum + (macros[nutrient] ?? 0), 0));
  const [best] = meals
    .filter(({ glucoseScore }) => glucoseScore)
    .sort((one, other) => (other.glucoseScore ?? 0) - (one.glucoseScore ?? 0));
  return [
    nutritionOf(facts, date),
    `${name} you logged **${count(meals.length, 'meal')}** with ${total('calories')} calories, ${total('protein')} g of protein and ${total('fiber')} g of fiber.\n\n`,
    best
      ? `*${best.name}* was the best for your glucose, with a score of **${best.glucoseScore}**.`
      : 'Their scores come two hours after each meal.',
  ];
}

function describeSleep({ facts }: Question): Piece[] {
  const nights = facts.statsOfLast(7).flatMap(({ sleepDurationMinutes }) => sleepDurationMinutes || []);
  const last = nights.at(-1);
  if (!last) return ['I know of no sleep in the last week. Connect your health app, and I can see it.'];
  return [
    numbersOfDays(facts, 'sleepDurationMinutes', 7),
    `Last night you slept **${inHours(last)}**. Your average of the week is ${inHours(mean(nights))}.\n\n`,
    last < mean(nights)
      ? 'After a shorter night the same breakfast raises glucose more, so begin today with protein.'
      : 'That is a good night for you, and your glucose will thank you for it.',
  ];
}

function describeExercise({ facts }: Question): Piece[] {
  const minutes = facts.statsOfLast(7).map(({ exerciseDurationMinutes }) => exerciseDurationMinutes);
  const days = minutes.filter(Boolean).length;
  if (!days) return ['You have logged no exercise this week. A walk after dinner is an easy start.'];
  const sum = Math.round(minutes.reduce((total, value) => total + value, 0));
  return [
    numbersOfDays(facts, 'exerciseDurationMinutes', 7),
    `In the last 7 days you exercised on **${count(days, 'day')}**, ${sum} minutes in all.`,
  ];
}

function describeWeek({ facts }: Question): Piece[] {
  const days = facts.statsOfLast(7).filter(({ glucoseAvg }) => glucoseAvg);
  if (!days.length) return ['There are no glucose readings in the last week.'];
  const rows = days.map(
    ({ clientDate, glucoseAvg, percentTimeInTarget, spikeCount }) =>
      `| ${weekdayOf(clientDate)} | ${Math.round(glucoseAvg ?? 0)} | ${Math.round(percentTimeInTarget ?? 0)}% | ${spikeCount} |`,
  );
  return [
    numbersOfDays(facts, 'glucoseAvg', 7),
    'This is your week:\n\n',
    `| Day | Average | In target | Spikes |\n|---|---|---|---|\n${rows.join('\n')}\n\n`,
    `Your average was **${Math.round(mean(days.map(({ glucoseAvg }) => glucoseAvg ?? 0)))} mg/dL**.`,
  ];
}

function logMeal({ text, asker }: Question): Piece[] {
  const description = text.replace(/^.*?\b(log|ate|had|add)\b\s*/i, '').replace(/[.!?\s]+$/, '');
  const found = findFoods(description);
  const title = found.map(({ name }) => name).join(' and ');
  function run() {
    const timestamp = asker.now();
    const log = createLog(asker, { type: 'FOOD_WITH_MACROS', title, timestamp }, (logId) => ({
      foods: found.map(({ food, name, servings }) => foodItem(logId, name, food, servings)),
    }));
    const amount = (nutrient: string) => Math.round(sumOf(nutrient, [log]));
    const totalMacros = {
      calories: amount('calories'),
      protein: amount('protein'),
      carbs: amount('carbs'),
      fat: amount('fat'),
    };
    return { success: true, title, data: { logId: log.pubId, title, timestamp, totalMacros } };
  }
  return [
    { tool: 'createFoodLog', input: { description }, run },
    `I have logged **${title}** for you. Its score comes in two hours.`,
  ];
}

function logExercise({ text, asker }: Question): Piece[] {
  const durationMinutes = Number(/\d+/.exec(text)?.[0] ?? 30);
  const title = /\b(ran|run)/i.test(text) ? 'Run' : /\b(cycl|bike)/i.test(text) ? 'Cycling' : 'Walk';
  const isStrenuous = title === 'Run';
  function run() {
    const endTimestamp = asker.now();
    const timestamp = endTimestamp - durationMinutes * MINUTE_MS;
    const payload = { isStrenuous };
    const log = createLog(asker, { type: 'EXERCISE', title, note: title, timestamp, endTimestamp, payload });
    const data = { logId: log.pubId, title, timestamp, durationMinutes, isStrenuous };
    return { success: true, title, data };
  }
  return [
    { tool: 'createExerciseLog', input: { title, durationMinutes }, run },
    `Well done! I have logged **${durationMinutes} minutes** for you.`,
  ];
}

const describeThisMeal = ({ facts, logId }: Question): Piece[] => {
  const log = facts.logs().find(({ pubId }) => pubId === logId);
  const meal =
    log && facts.mealsOf(facts.localIso(log.timestamp).slice(0, 10)).find(({ id }) => id === logId);
  if (!meal) return ['I cannot find that meal any more.'];
  const { carbs = 0, fiber = 0, protein = 0 } = meal.macros;
  return [
    `*${meal.name}* had ${Math.round(carbs)} g of carbs, ${Math.round(fiber)} g of fiber and ${Math.round(protein)} g of protein. `,
    meal.rise === undefined
      ? 'Its effect on your glucose is not known yet.'
      : `Your glucose rose by **${meal.rise} mg/dL**.`,
    '\n\nTo soften the rise next time, eat the protein first, or walk for ten minutes afterwards.',
  ];
};

const FOLLOW_UPS = ['How was my week?', 'How did I sleep?', 'Which of my meals were best?'];

/** What the assistant can talk about. The first that fits answers. */
export const TOPICS: Topic[] = [
  {
    asks: /\b(log|add)\b.*\b(walk|run|ride|cycling|workout)|\bI (walked|ran|cycled|biked)\b/i,
    answer: logExercise,
    next: ['How much did I move this week?'],
  },
  {
    asks: /^\s*(please )?(log|add)\b|\bI (just )?(ate|had)\b/i,
    answer: logMeal,
    next: ['What else did I eat today?'],
  },
  {
    asks: /\b(support|help with the app|sensor (fell|broke|is)|refund)\b/i,
    answer: ({ text }) => [
      'Our support team can solve that with you. ',
      redirect('redirectToSupport', 'open_support', 'Contact support', { searchQuery: text.slice(0, 60) }),
    ],
    next: [],
  },
  {
    asks: /\breview\b.*\bday\b|\bday review\b/i,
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
    answer: ({ text, asker }) => [
      searchArticles(text.replace(/\?$/, ''), `${asker.address}/blog/`),
      'These three explain it well. In short: **what you eat, in which order, and what you do afterwards** all change how your glucose answers.\n\n',
      `Would you like to know [how a sensor works](${asker.address}/learn/how-a-sensor-works) too?`,
    ],
    next: ['How was my glucose today?'],
  },
  {
    asks: /\b(program|habits?|loops?)\b/i,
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
    answer: (question) => (question.logId ? describeThisMeal(question) : describeMeals(question)),
    next: ['How was my glucose today?'],
  },
  { asks: /./s, answer: describeGlucose, next: FOLLOW_UPS },
];
