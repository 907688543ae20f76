import type { ChatMessage } from './chatMessage';

/** How much of the newest reply there is to read. */
export const getReplyLength = (messages: ChatMessage[]): number => {
  const reply = messages.findLast(({ role }) => role === 'assistant');
  return (reply?.parts ?? []).reduce((sum, part) => sum + (part.type === 'text' ? part.text.length : 0), 0);
};

/** A second try that has brought less than the first does not take away what could already be read. */
export function keepLongerReply(before: ChatMessage[], after: ChatMessage[]): ChatMessage[] {
  const [old, latest] = [before.at(-1), after.at(-1)];
  if (old?.role !== 'assistant') return after;
  const isShorter =
    latest?.role !== 'assistant' ||
    (after.length === before.length && getReplyLength(after) < getReplyLength(before));
  return isShorter ? before : after;
}
