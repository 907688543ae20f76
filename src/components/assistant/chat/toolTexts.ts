/*
 * Turns a tool part into the words that the chat shows for it: a status line while it runs, then a
 * title and one coloured sentence when it has ended. Title and sentence are both derived from the
 * part's output, and both use `countFound` to tell a search with hits from an empty one. In the
 * sentence, a message that came with the output goes before the fixed texts, which are fallbacks.
 */
import {
  getToolOutput,
  getToolQuery,
  getToolResult,
  textIn,
  type ToolPart,
} from '@/data/assistant/chatMessage';
import { FOOD_LOG_TOOL_NAMES, REDIRECT_TOOL_NAMES, TOOL_NAMES } from '@/data/assistant/toolNames';
import { countOf } from '@/lib/plural';

/** What a tool is doing while it runs. The others work in silence. */
export const STATUS_LINES: Partial<Record<string, string>> = {
  [TOOL_NAMES.CREATE_FOOD_LOG]: 'Logging your meal...',
  [TOOL_NAMES.UPDATE_FOOD_LOG]: 'Updating food log...',
  [TOOL_NAMES.DELETE_FOOD_LOG]: 'Removing food log...',
  [TOOL_NAMES.CREATE_EXERCISE_LOG]: 'Logging your exercise...',
  [TOOL_NAMES.UPDATE_EXERCISE_LOG]: 'Updating exercise log...',
  [TOOL_NAMES.DELETE_EXERCISE_LOG]: 'Removing exercise log...',
  [TOOL_NAMES.SEARCH_METABOLIC_HEALTH_CONTENT]: '🔍 Searching metabolic health articles...',
};

/**
 * Zero stands for a missing result and for data that is not an array as well as for an empty list,
 * so callers can simply test it for truth.
 */
const countFound = (part: ToolPart): number => {
  const data = getToolResult(part)?.data;
  return Array.isArray(data) ? data.length : 0;
};

/** The line of a tool that has ended. */
export function getToolTitle(part: ToolPart): string {
  const found = countFound(part);
  const query = getToolQuery(part);
  // With the query `sleep` the count is followed by `from Tidera blog about "sleep"`; without a
  // query the last part is left out. A search that found nothing falls through to the general
  // title below.
  if (found && part.type === TOOL_NAMES.SEARCH_METABOLIC_HEALTH_CONTENT)
    return `${countOf(found, 'source')} from Tidera blog${query ? ` about "${query}"` : ''}`;
  if (found && part.type === TOOL_NAMES.SEARCH_RECIPE_CONTENT)
    return `Found ${countOf(found, 'recipe')}${query ? ` for "${query}"` : ''}`;
  return getToolOutput(part).title || textIn(part.title) || 'Tool response';
}

type Color = 'negative' | 'primary' | 'secondary';
interface Words {
  done: string;
  /** Shown when the tool has failed or found nothing. */
  otherwise: string;
  color: Color;
}

const FOOD_LOG: Words = {
  done: 'Food log updated successfully.',
  otherwise: 'Failed to update food log. Please try again.',
  color: 'negative',
};
const WORDS: Partial<Record<string, Words>> = {
  [TOOL_NAMES.SEARCH_METABOLIC_HEALTH_CONTENT]: {
    done: 'Found articles about metabolic health.',
    otherwise: 'No articles found for this topic. Try rephrasing your question.',
    color: 'secondary',
  },
  [TOOL_NAMES.SEARCH_RECIPE_CONTENT]: {
    done: 'Found recipes for you.',
    otherwise: 'No recipes found for this search. Try rephrasing or using more general terms.',
    color: 'secondary',
  },
  [TOOL_NAMES.GRANULAR_GLUCOSE]: {
    done: 'Glucose data retrieved successfully.',
    otherwise: 'No glucose readings found for this time period.',
    color: 'secondary',
  },
  [TOOL_NAMES.DAILY_GLUCOSE]: {
    done: 'Daily glucose data retrieved successfully.',
    otherwise: 'No daily glucose data found for this period.',
    color: 'secondary',
  },
};

/** What came of a tool, in one sentence. */
export function getToolSentence(part: ToolPart): { text: string; color: Color } {
  const { type } = part;
  const output = getToolOutput(part);
  const isSearch =
    type === TOOL_NAMES.SEARCH_METABOLIC_HEALTH_CONTENT || type === TOOL_NAMES.SEARCH_RECIPE_CONTENT;
  // For a search, success alone is not enough: one that succeeded with no hits counts as not done
  // and takes the `otherwise` branch with its secondary colour.
  const isDone = Boolean(output.success) && (!isSearch || countFound(part) > 0);
  // This comes before the checks on the result, so a redirect shows its message whatever `success`
  // says, and an empty text if it has none.
  if (REDIRECT_TOOL_NAMES.has(type) && output.type === 'redirect_button')
    return { text: output.message ?? '', color: 'primary' };
  // The food log tools share one set of words. A tool that is in neither table leaves `words`
  // undefined and ends in one of the general texts.
  const words = FOOD_LOG_TOOL_NAMES.has(type) ? FOOD_LOG : WORDS[type];
  if (isDone)
    return { text: output.message || words?.done || 'Task completed successfully.', color: 'primary' };
  // `||` rather than `??`, so that an empty message also falls back to the fixed text.
  if (words) return { text: output.message || words.otherwise, color: words.color };
  // Only tools without words of their own get this far, so `errorText` is not read for a food log,
  // a search or a glucose tool.
  const reason = textIn(part.errorText) || 'Please try again.';
  return { text: `Sorry, I encountered an error. ${reason}`, color: 'negative' };
}
