export interface StoredMessage {
  id: string;
  from: 'member' | 'assistant' | 'team';
  body: string;
  /** One that lies ahead is not written yet. */
  timestamp: number;
  traceId?: string;
  parts?: unknown[];
}

export interface StoredConversation {
  id: string;
  kind: 'ai_coach' | 'care_team';
  title: string;
  /** The log that it is about. */
  logId?: string;
  createdAt: number;
  readAt: number;
  isArchived: boolean;
  messages: StoredMessage[];
}
