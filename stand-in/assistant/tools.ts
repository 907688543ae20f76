/*
 * Builds the tool calls that stand among the texts of an answer. Those that look something up read
 * the facts at once and carry a finished output, with the metadata a chart needs to label and
 * format it. The others here list articles or offer a button that leads elsewhere in the app.
 */
import type { Facts } from './facts';

/** Something that the assistant looks up or does while it answers. */
export interface ToolCall {
  /**
   * The name tells the receiver which shape the output has, so the two have to change together.
   */
  tool: string;
  /**
   * Calls that offer a button have none.
   */
  input?: Record<string, unknown>;
  /**
   * Known when the call is built, unlike what `run` gives.
   */
  output?: unknown;
  /** Gives the output of what changes something. It runs once, when the reply has come to it. */
  run?: () => unknown;
  /** In place of an output. */
  errorText?: string;
}

/**
 * What `more` holds is spread last, so it can replace the plain rounding: sleep is kept in
 * minutes, and with a divisor of 60 and one decimal 450 becomes 7.5h.
 */
const inUnit = (displayName: string, unit: string, primaryField: string, more: object = {}) => ({
  displayName,
  unit,
  formatValue: '',
  primaryField,
  formatParams: { type: 'round', suffix: ` ${unit}` },
  keywords: [],
  ...more,
});

export function glucoseOfDay(facts: Facts, date: string): ToolCall {
  // Times are written in the member's local time with its offset, so the chart's hours match the
  // ones in the text.
  const glucoseReadings = facts
    .glucoseOf(date)
    .map(({ time, value }) => ({ time: facts.localIso(time), glucose: value }));
  return {
    tool: 'getGranularGlucoseData',
    input: { date },
    output: {
      success: true,
      title: 'Glucose Readings',
      data: { glucoseReadings },
      chartMetadata: inUnit('Glucose', 'mg/dL', 'glucose', {
        chartType: 'granular',
        range: { min: 60, max: 180 },
      }),
    },
  };
}

/**
 * Each name is both a field of the daily records and a key of the table below, and the type makes
 * the compiler ask for an entry when a name is added.
 */
type DayNumber = 'exerciseDurationMinutes' | 'glucoseAvg' | 'sleepDurationMinutes' | 'weightAvg';

const OF_DAYS: Record<DayNumber, { tool: string; metadata: object }> = {
  glucoseAvg: { tool: 'getDailyGlucoseData', metadata: inUnit('Average glucose', 'mg/dL', 'value') },
  sleepDurationMinutes: {
    tool: 'getSleepData',
    metadata: inUnit('Sleep', 'h', 'value', {
      formatParams: { type: 'hours', divisor: 60, decimals: 1, suffix: 'h' },
    }),
  },
  exerciseDurationMinutes: { tool: 'getExerciseData', metadata: inUnit('Exercise', 'min', 'value') },
  weightAvg: {
    tool: 'getWeightData',
    metadata: inUnit('Weight', 'lb', 'value', {
      formatParams: { type: 'decimal', decimals: 1, suffix: ' lb' },
    }),
  },
};

export function numbersOfDays(facts: Facts, field: DayNumber, days: number): ToolCall {
  // A day whose number is missing or 0 gets no point, so a week with exercise on two days gives
  // two points, not seven.
  const chartData = facts
    .statsOfLast(days)
    .flatMap((stat) => (stat[field] ? [{ date: stat.clientDate, value: stat[field] }] : []));
  const { tool, metadata } = OF_DAYS[field];
  return {
    tool,
    input: { days },
    output: { success: true, data: { chartData }, chartMetadata: { ...metadata, chartType: 'daily' } },
  };
}

/**
 * The summaries are the same meals that the text describes. On a day without meals the list is
 * empty, yet the call still succeeds.
 */
export const nutritionOf = (facts: Facts, date: string): ToolCall => ({
  tool: 'getNutritionData',
  input: { date },
  output: {
    success: true,
    title: 'Nutrition Data',
    data: { nutritionData: [{ date, foodLogSummaries: facts.mealsOf(date) }], chartData: [] },
    chartMetadata: null,
  },
});

/**
 * The record holds just the date, which is enough to say which day is meant.
 */
export const programOf = (date: string): ToolCall => ({
  tool: 'getProgramData',
  input: { date },
  output: { success: true, data: { programData: [{ date }] }, chartMetadata: null },
});

/**
 * The first title contains an HTML entity, so it has to be decoded before it is shown as plain
 * text.
 */
const ARTICLES = [
  {
    id: 1,
    slug: 'a-walk-after-meals',
    title: 'A walk after meals &amp; what it does',
    description: 'Ten minutes on your feet take the top off the rise.',
    categories: 'Exercise',
  },
  {
    id: 2,
    slug: 'vegetables-first',
    title: 'Vegetables first',
    description: 'The order in which you eat a meal changes your glucose.',
    categories: 'Nutrition',
  },
  {
    id: 3,
    slug: 'sleep',
    title: 'Sleep and your glucose',
    description: 'Why the same breakfast raises it more after a short night.',
    categories: 'Sleep',
  },
];

/**
 * The query is passed along as input and does not narrow the list. The answer speaks of "these
 * three", so it has to change if an article is added. The slug is appended directly, so `blogUrl`
 * must end with a slash.
 */
export const searchArticles = (query: string, blogUrl: string): ToolCall => ({
  tool: 'searchMetabolicHealthContent',
  input: { query },
  output: { success: true, data: ARTICLES.map((article) => ({ ...article, url: blogUrl + article.slug })) },
});

export const redirect = (tool: string, action: string, buttonText: string, data: object): ToolCall => ({
  tool,
  output: { success: true, type: 'redirect_button', action, buttonText, data },
});
