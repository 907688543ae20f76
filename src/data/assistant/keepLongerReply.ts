import { type ChatMessage, getTextOfMessage } from './chatMessage';
import { keepLoggedParts } from './keepLoggedParts';

/** How much of the newest reply there is to read. */
export const getReplyLength = (messages: ChatMessage[]): number => {
  const reply = messages.findLast(({ role }) => role === 'assistant');
  return reply ? getTextOfMessage(reply).length : 0;
};

/**
 * A second try that broke off earlier than the first does not take away what could already be read. What either has
 * logged stays in any case.
 */
export function keepLongerReply(
  before: ChatMessage[],
  after: ChatMessage[],
  isWhole: boolean,
): ChatMessage[] {
  const [old, latest] = [before.at(-1), after.at(-1)];
  if (old?.role !== 'assistant') return after;
  if (latest?.role !== 'assistant') return before;
  const isLonger = isWhole || getReplyLength([latest]) >= getReplyLength([old]);
  return [...after.slice(0, -1), isLonger ? keepLoggedParts(latest, old) : keepLoggedParts(old, latest)];
}
