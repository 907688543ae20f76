import { isRecord } from '@/lib/isRecord';

import { type ChatMessage, getToolResult, isToolPart } from './chatMessage';
import { TOOL_NAMES } from './toolNames';

const CHANGES: ReadonlySet<string> = new Set([TOOL_NAMES.UPDATE_FOOD_LOG, TOOL_NAMES.DELETE_FOOD_LOG]);

const getOwnChanges = ({ parts }: ChatMessage): string[] =>
  parts.flatMap((part) => {
    const data = isToolPart(part) && CHANGES.has(part.type) ? getToolResult(part)?.data : undefined;
    return isRecord(data) && typeof data.logId === 'string' ? [data.logId] : [];
  });

/** For each message, the meals that were changed or deleted in it or after it: what it tells of them is out of date. */
export function getModifiedLogIds(messages: ChatMessage[]): string[][] {
  let later: string[] = [];
  return messages
    .toReversed()
    .map((message) => (later = [...getOwnChanges(message), ...later]))
    .toReversed();
}
