/**
 * First parts of the query keys under which messaging answers are cached and invalidated.
 */
export const CONVERSATIONS_QUERY_KEY = 'conversations';
export const CONVERSATION_QUERY_KEY = 'conversation';
export const CONVERSATION_BY_REFERENCE_QUERY_KEY = 'conversationByReference';
export const UNREAD_BADGE_QUERY_KEY = 'unread-conversations-badge';
