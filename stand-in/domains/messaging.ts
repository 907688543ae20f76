/*
 * Lists, reads and changes a member's conversations with the team and the assistant. Stored
 * conversations become API conversations in toConversation, which works out the visible messages,
 * the unread state and the time of the last update at each reading. Mutations on a conversation go
 * through change, which finds it, edits a copy, saves that and converts it. Connected outside
 * assistants are a fixed list, less the ids noted as disconnected in the world.
 */
import { randomUUID } from 'node:crypto';

import { conversationsOf, saveConversation, withTeamReply } from '../assistant/conversations';
import type { StoredConversation, StoredMessage } from '../assistant/StoredConversation';
import type { Asker } from '../backend';
import { DAY_MS } from '../sample/calendar';
import type { Conversation, ConversationMessage, Resolvers } from '../types';

const NAMES = { assistant: 'Quorvi', team: 'Maya Lindqvist' };
/** The outside assistants that a member of 90 days has connected. */
const CONNECTIONS = [
  { id: 'connection-1', kind: 'CLAUDE', appName: 'Claude', appHost: 'claude.ai', status: 'CONNECTED' },
];
const MODELS = [
  { id: 'quick', name: 'Quick' },
  { id: 'thorough', name: 'Thorough' },
];

/**
 * A stored message knows its sender only as a role, so the id and name of a member come from the
 * asker. A role other than member needs an entry in NAMES.
 */
const toMessage = (
  { id, from, body, timestamp, traceId, parts }: StoredMessage,
  conversationId: string,
  { member }: Asker,
): ConversationMessage => ({
  id,
  conversationId,
  sender:
    from === 'member'
      ? { userId: member.id, type: 'member', name: member.firstName }
      : { userId: from, type: from === 'team' ? 'coach' : 'ai', name: NAMES[from] },
  recipientUserId: from === 'member' ? 'team' : member.id,
  body,
  timestamp,
  langfuseTraceId: traceId ?? null,
  messageParts: parts ?? null,
});

function toConversation(stored: StoredConversation, asker: Asker): Conversation {
  const { id, kind, title, logId, createdAt, readAt, isArchived } = stored;
  // A message can be stored ahead of its time. Until the clock reaches its timestamp it stays out
  // of the messages, and so out of lastMessage, updatedAt and the unread state as well.
  const messages = stored.messages
    .filter(({ timestamp }) => timestamp <= asker.now())
    .map((message) => toMessage(message, id, asker));
  // Takes the last in stored order without sorting, so messages have to be appended in order of
  // time.
  const lastMessage = messages.at(-1) ?? null;
  // Only a coach's message makes a conversation unread, and only as the last visible one. With
  // readAt at 100, a coach's message at 120 is unread and one at 100 is read.
  const isUnread = lastMessage?.sender.type === 'coach' && lastMessage.timestamp > readAt;
  // Archived takes precedence over unread, so a new reply in an archived conversation does not
  // bring it back among the unread.
  return {
    id,
    userId: asker.member.id,
    otherUserId: kind === 'ai_coach' ? 'assistant' : 'team',
    type: kind,
    title,
    userState: isArchived ? 'archived' : isUnread ? 'unread' : 'read',
    createdAt,
    updatedAt: lastMessage?.timestamp ?? createdAt,
    referenceType: logId ? 'HealthLogRecord' : null,
    referenceId: logId ?? null,
    lastMessage,
    messages,
  };
}

/**
 * An unknown id throws before anything is saved. The edit returns a new object, and the caller
 * gets the conversation as it stands after saving.
 */
function change(asker: Asker, id: string, edit: (stored: StoredConversation) => StoredConversation) {
  const stored = conversationsOf(asker).find((one) => one.id === id);
  if (!stored) throw new Error(`No conversation ${id}`);
  const changed = edit(stored);
  saveConversation(asker, changed);
  return toConversation(changed, asker);
}

const all = (asker: Asker) => conversationsOf(asker).map((stored) => toConversation(stored, asker));

export const messaging: Resolvers = {
  Query: {
    listConversations(_, { input: { filterByStatus, searchQuery } }, asker) {
      // The search ignores case and looks in the title and in the messages visible so far.
      const words = searchQuery?.toLowerCase() ?? '';
      // Any filter other than unread or archived, or none, lists all that is not archived, the
      // unread ones included.
      const isWanted = ({ userState }: Conversation) =>
        filterByStatus === 'unread' || filterByStatus === 'archived'
          ? userState === filterByStatus
          : userState !== 'archived';
      return all(asker)
        .filter(isWanted)
        .filter(({ title, messages }) =>
          [title ?? '', ...messages.map(({ body }) => body)].some((text) =>
            text.toLowerCase().includes(words),
          ),
        )
        .toSorted((one, other) => other.updatedAt - one.updatedAt);
    },
    getConversation: (_, { input: { conversationId } }, asker) =>
      all(asker).find(({ id }) => id === conversationId) ?? null,
    getConversationByReference: (_, { input: { referenceType, referenceId } }, asker) =>
      all(asker).find(
        (conversation) =>
          conversation.referenceType === referenceType && conversation.referenceId === referenceId,
      ) ?? null,
    aiAssistantServerUrl: () => 'https://mcp.tidera.test/connect',
    aiAssistantConnections: (_, _input, { member, world }) =>
      CONNECTIONS.filter(
        ({ id }) => member.daysWithSensor && !world.written.disconnectedAssistants.includes(id),
      ).map((connection) => ({
        ...connection,
        connectedAt: world.written.begun - 20 * DAY_MS,
        lastUsedAt: world.written.begun - DAY_MS,
      })),
    getTideraGuideModels: () => ({ availableModels: MODELS, defaultModel: 'quick' }),
  },
  Mutation: {
    sendMessage(_, { input: { conversationId, body } }, asker) {
      const message: StoredMessage = { id: randomUUID(), from: 'member', body, timestamp: asker.now() };
      // Sending also marks as read what came before. withTeamReply makes the list to append out of
      // the one message, and a coach's reply with a later timestamp turns the conversation unread
      // once it is due.
      change(asker, conversationId, (stored) => ({
        ...stored,
        readAt: asker.now(),
        messages: [...stored.messages, ...withTeamReply(message)],
      }));
      return toMessage(message, conversationId, asker);
    },
    markConversationRead: (_, { input: { conversationId } }, asker) =>
      change(asker, conversationId, (stored) => ({ ...stored, readAt: asker.now() })),
    markAllConversationsRead(_, _input, asker) {
      // Collected before the loop, since each change alters the state that this filter tests.
      // Archived conversations are not touched.
      const unread = all(asker).filter(({ userState }) => userState === 'unread');
      for (const { id } of unread) change(asker, id, (stored) => ({ ...stored, readAt: asker.now() }));
      return { updatedCount: unread.length };
    },
    // readAt stays as it was, so a conversation with an unseen coach's reply is unread again once
    // it leaves the archive.
    setConversationArchived: (_, { input: { conversationId, archived } }, asker) =>
      change(asker, conversationId, (stored) => ({ ...stored, isArchived: archived })),
    rateTideraGuideMessage: () => true,
    disconnectAiAssistant(_, { connectionId }, { world }) {
      // A second call adds the id again, which makes no difference to the includes test in
      // aiAssistantConnections.
      world.change(({ disconnectedAssistants }) => disconnectedAssistants.push(connectionId));
      return true;
    },
  },
};
