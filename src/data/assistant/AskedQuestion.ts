import { type ChatMessage, getTextOfMessage } from './chatMessage';

/** A question that has no whole answer, with all that it takes to look for one later on. */
export interface AskedQuestion {
  id: string;
  text: string;
  askedAt: number;
  /** Unknown when the line was cut before the service had said where it stores a new chat. */
  conversationId: string | null;
  /** So many earlier questions of the chat had the same words, and an answer. */
  answeredBefore: number;
}

/** The member's last question in a chat. */
export function getLastQuestion(
  messages: ChatMessage[],
  asked: Pick<AskedQuestion, 'askedAt' | 'conversationId'>,
): AskedQuestion | undefined {
  const place = messages.findLastIndex(({ role }) => role === 'user');
  const question = messages[place];
  if (!question) return undefined;
  const text = getTextOfMessage(question);
  const equal = messages.filter(
    (message, index) =>
      index < place &&
      message.role === 'user' &&
      messages[index + 1]?.role === 'assistant' &&
      getTextOfMessage(message) === text,
  );
  return { ...asked, id: question.id, text, answeredBefore: equal.length };
}
