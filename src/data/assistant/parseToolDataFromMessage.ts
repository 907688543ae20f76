/*
 * Walks once through the parts of a reply and sorts the results of its tools into what is shown
 * beneath it. Parts that are no tools, still run or have failed are passed over. The checks for
 * each result do not exclude one another, so one tool can fill several fields. Log cards and
 * charts add up in the order of the parts, while single values are overwritten by later ones.
 * Texts come from a model, so fields are checked before they are used.
 */
import { isRecord } from '@/lib/isRecord';

import {
  type ChatMessage,
  getToolQuery,
  getToolResult,
  isToolPart,
  textIn,
  type ToolOutput,
} from './chatMessage';
import { extractMealScoreConfigs } from './extractMealScoreConfigs';
import type { MealScoreConfig } from './mealScores';
import { type ChartConfig, type ChartDiagnostic, parseChartToolData } from './parseChartToolData';
import {
  CONTENT_SEARCH_TOOL_NAMES,
  EXERCISE_LOG_TOOL_NAMES,
  HEALTH_LOG_TOOL_NAMES,
  REDIRECT_TOOL_NAMES,
  TOOL_NAMES,
} from './toolNames';

export interface RedirectAction {
  action: string;
  data?: Record<string, unknown>;
  buttonText: string;
}

/** One result of a search in the blog. Its texts may hold HTML entities. */
export interface ContentArticle {
  id?: number | string;
  title: string;
  description?: string;
  url: string;
  slug?: string;
  categories?: string;
  heroImage?: string;
}

export interface ArticleSearchResult {
  articles: ContentArticle[];
  query?: string;
}

/** A log that the assistant has written, changed or deleted. */
export interface HealthLogCardData {
  /**
   * Empty when the tool gave no id; the card is made all the same.
   */
  logId: string;
  action: 'created' | 'updated' | 'deleted';
  logType: 'food' | 'exercise';
  title: string;
  /** As it is shown. */
  timestamp: string;
  details?: string;
}

/** All that stands under a reply, from the results of its tools. */
export interface ParsedToolData {
  chartConfigs: ChartConfig[];
  chartDiagnostics: ChartDiagnostic[];
  mealScoreConfigs: MealScoreConfig[];
  programDate: string | null;
  redirectAction: RedirectAction | null;
  articles: ArticleSearchResult | null;
  healthLogCards: HealthLogCardData[];
}

const createToolData = (): ParsedToolData => ({
  chartConfigs: [],
  chartDiagnostics: [],
  mealScoreConfigs: [],
  programDate: null,
  redirectAction: null,
  articles: null,
  healthLogCards: [],
});
/**
 * One object shared by all who import it, so its lists must not be pushed into. The parser makes
 * fresh ones for each reply.
 */
export const NO_TOOL_DATA = createToolData();

type Data = Record<string, unknown>;

/** Without an address there is nothing to open. */
function readArticle(value: unknown): ContentArticle[] {
  // A missing title drops the article too. Other fields that are no text become an empty text, not
  // undefined.
  if (!isRecord(value) || !textIn(value.title) || !textIn(value.url)) return [];
  const { id, title, description, url, slug, categories, heroImage } = value;
  return [
    {
      id: typeof id === 'number' ? id : textIn(id),
      title: textIn(title),
      description: textIn(description),
      url: textIn(url),
      slug: textIn(slug),
      categories: textIn(categories),
      heroImage: textIn(heroImage),
    },
  ];
}

function formatTimestamp(value: unknown): string {
  // Null must not reach `Date`, which would read it as the start of 1970. The number 0 is let
  // through and does give that day.
  const date =
    typeof value === 'number' || (typeof value === 'string' && value) ? new Date(value) : undefined;
  // Written in the language and time zone of the device, so the same log can read differently
  // elsewhere.
  return date && !Number.isNaN(date.getTime())
    ? date.toLocaleString(undefined, { month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit' })
    : '';
}

const MACRO_WORDS = [
  ['calories', ' cal'],
  ['protein', 'g protein'],
  ['carbs', 'g carbs'],
  ['fat', 'g fat'],
] as const;

/** A number that the service left out is left out here too. */
function formatMacroDetails({ totalMacros }: Data): string | undefined {
  // Calories of 305.6 and protein of 21 become "306 cal · 21g protein". An amount of 0 is a number
  // and stays, as "0g fat". With no number at all the line is undefined, not empty.
  if (!isRecord(totalMacros)) return undefined;
  const words = MACRO_WORDS.flatMap(([name, unit]) => {
    const amount = totalMacros[name];
    return typeof amount === 'number' ? [Math.round(amount) + unit] : [];
  });
  return words.join(' · ') || undefined;
}

/**
 * Only a missing `isStrenuous` is left out; false has words of its own. 45 minutes and false give
 * "45 min · Light/Moderate".
 */
function formatExerciseDetails({ durationMinutes, isStrenuous }: Data): string | undefined {
  const words = [
    ...(typeof durationMinutes === 'number' ? [`${durationMinutes} min`] : []),
    ...(typeof isStrenuous === 'boolean' ? [isStrenuous ? 'Strenuous' : 'Light/Moderate'] : []),
  ];
  return words.join(' · ') || undefined;
}

/**
 * The action is read from the start of the tool's type, and whatever is neither create nor update
 * counts as deleted. A log tool with another kind of name would thus show as a deletion, and one
 * missing from the exercise set as food.
 */
function toHealthLogCard(type: string, output: ToolOutput, data: Data): HealthLogCardData {
  const isExercise = EXERCISE_LOG_TOOL_NAMES.has(type);
  return {
    logId: textIn(data.logId),
    action: type.startsWith('tool-create')
      ? 'created'
      : type.startsWith('tool-update')
        ? 'updated'
        : 'deleted',
    logType: isExercise ? 'exercise' : 'food',
    title: output.title || textIn(data.title) || (isExercise ? 'Exercise' : 'Food Log'),
    timestamp: formatTimestamp(data.timestamp),
    details: isExercise ? formatExerciseDetails(data) : formatMacroDetails(data),
  };
}

/** Gathers what the tools of a finished reply have brought. Of several redirects, searches or programs the last counts. */
export function parseToolDataFromMessage({ parts }: ChatMessage): ParsedToolData {
  // Meals come from a walk of their own over the same parts, and the loop below adds nothing to
  // them.
  const parsed = { ...createToolData(), mealScoreConfigs: extractMealScoreConfigs(parts) };
  parts.forEach((part, index) => {
    const output = isToolPart(part) ? getToolResult(part) : undefined;
    // The second look at `isToolPart` is for the compiler: it narrows `part` for the lines below,
    // which `output` alone can't do.
    if (!isToolPart(part) || !output) return;
    const { type } = part;
    // Undefined for a list, which is why the content search further down reads `output.data`
    // itself.
    const data = isRecord(output.data) ? output.data : undefined;

    if (HEALTH_LOG_TOOL_NAMES.has(type) && data)
      parsed.healthLogCards.push(toHealthLogCard(type, output, data));
    if (REDIRECT_TOOL_NAMES.has(type) && output.type === 'redirect_button')
      parsed.redirectAction = { action: output.action ?? '', data, buttonText: output.buttonText ?? '' };
    // An empty search leaves an earlier one standing. A search whose entries all prove unreadable
    // does replace it, with an empty list.
    if (CONTENT_SEARCH_TOOL_NAMES.has(type) && Array.isArray(output.data) && output.data.length)
      parsed.articles = { articles: output.data.flatMap(readArticle), query: getToolQuery(part) };

    // The index counts all parts, texts included. Since one part gives at most one chart or
    // diagnostic, the keys made from it differ within a reply.
    const chart = parseChartToolData(type, output, index);
    if (chart && 'chartConfig' in chart) parsed.chartConfigs.push(chart.chartConfig);
    if (chart && 'chartDiagnostic' in chart) parsed.chartDiagnostics.push(chart.chartDiagnostic);

    // The last entry of the list is taken as it stands, without comparing dates.
    const lastDay =
      type === TOOL_NAMES.PROGRAM && Array.isArray(data?.programData) && data.programData.at(-1);
    // An empty program keeps the date found before, but a last day without a date sets it back to
    // null.
    if (isRecord(lastDay)) parsed.programDate = textIn(lastDay.date) || null;
  });
  return parsed;
}
