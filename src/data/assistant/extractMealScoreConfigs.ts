import { isRecord } from '@/lib/isRecord';

import { type ChatMessagePart, getToolResult, isToolPart } from './chatMessage';
import { convertMealToConfig, getMealsToDisplay, type MealScoreConfig } from './mealScores';
import { TOOL_NAMES } from './toolNames';

/** The meals that a reply has looked up, in the order in which it did. */
export const extractMealScoreConfigs = (parts: ChatMessagePart[]): MealScoreConfig[] =>
  parts.flatMap((part) => {
    const data =
      isToolPart(part) && part.type === TOOL_NAMES.NUTRITION ? getToolResult(part)?.data : undefined;
    return isRecord(data) ? getMealsToDisplay(data).map(convertMealToConfig) : [];
  });
