import { type ChatMessage, isToolPart, type ToolPart } from './chatMessage';
import { HEALTH_LOG_TOOL_NAMES } from './toolNames';

const isOver = ({ state }: ToolPart) => state === 'output-available' || state === 'output-error';

/** What the assistant has logged in a reply, or was about to log when it broke off. */
export const getLoggedParts = (reply?: ChatMessage): ToolPart[] =>
  reply?.role === 'assistant'
    ? reply.parts.filter(isToolPart).filter(({ type }) => HEALTH_LOG_TOOL_NAMES.has(type))
    : [];

/** The reply, beginning with the logs that another try at it has written. */
export function keepLoggedParts(reply: ChatMessage, other?: ChatMessage): ChatMessage {
  const known = new Set(getLoggedParts(reply).map(({ toolCallId }) => toolCallId));
  const missing = getLoggedParts(other).filter((part) => isOver(part) && !known.has(part.toolCallId));
  return missing.length ? { ...reply, parts: [...missing, ...reply.parts] } : reply;
}

/** Without a result a service could not go on from a tool that it had called when the line was cut. */
export const endBrokenCalls = (messages: ChatMessage[]): ChatMessage[] =>
  messages.map((message) => ({
    ...message,
    parts: message.parts.map((part) =>
      isToolPart(part) && !isOver(part)
        ? {
            type: part.type,
            toolCallId: part.toolCallId,
            state: 'output-error',
            input: part.input,
            errorText:
              'The connection broke off before the result arrived. Look whether the log exists before you write it.',
          }
        : part,
    ),
  }));
