import type { ResultOf } from '@graphql-typed-document-node/core';

import type { GetConversation } from './graphql/GetConversation';

type Stored = NonNullable<ResultOf<typeof GetConversation>['getConversation']>;
type StoredMessage = Stored['messages'][number];
/** Only whoever reads a whole conversation gets these. */
type Reply = 'langfuseTraceId' | 'messageParts';

export type ConversationMessage = Omit<StoredMessage, Reply> & Partial<Pick<StoredMessage, Reply>>;

/** What the member has written with the care team, or with the assistant. */
export type Conversation = Omit<Stored, 'lastMessage' | 'messages'> & {
  lastMessage?: ConversationMessage | null;
  /** The oldest first. */
  messages: ConversationMessage[];
};

/** Any other conversation is with the care team. */
export const isWithAssistant = ({ type }: Pick<Conversation, 'type'>): boolean => type === 'ai_coach';

export const isFromMember = ({ sender }: Pick<ConversationMessage, 'sender'>): boolean =>
  sender.type === 'member';
