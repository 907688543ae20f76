/*
 * Gives a member's conversations and stores changes to them in the world's written state. As long
 * as nothing is stored for a member, sample conversations are built anew at each call, with ids
 * and times that depend on the moment the world began and not on the current time. The first save
 * writes the samples along with the changed conversation, and from then on the stored list is
 * used.
 */
import type { Asker } from '../backend';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../sample/calendar';
import { isMeal } from '../sample/logRecord';
import type { StoredConversation, StoredMessage } from './StoredConversation';

type Owner = Pick<Asker, 'history' | 'member' | 'world'>;
type Line = [from: StoredMessage['from'], hoursAgo: number, body: string];

/** What a member of 90 days has written before the world began. */
function sampleConversations({ history, member, world }: Owner): StoredConversation[] {
  // A member without sensor days starts with no conversations.
  if (!member.daysWithSensor) return [];
  const { begun } = world.written;
  // The last titled meal from more than a day before the world began. If there is none, the
  // conversation about it says "dinner" and has no log id.
  const meal = history()
    .activeLogs()
    .findLast((log) => isMeal(log) && log.title && log.timestamp < begun - DAY_MS);
  // Builds a conversation from lines that are dated in hours before the world began, so the lines
  // have to be given from oldest to newest.
  const tell = (
    id: string,
    kind: StoredConversation['kind'],
    title: string,
    lines: Line[],
    more: Partial<StoredConversation> = {},
  ): StoredConversation => {
    const messages = lines.map(([from, hoursAgo, body], index) => ({
      id: `${id}-${index + 1}`,
      from,
      body,
      timestamp: begun - hoursAgo * HOUR_MS,
    }));
    // The conversation begins with its first line: for "team-1" that is 75 hours before the world
    // began.
    const createdAt = messages[0]?.timestamp ?? begun;
    // What `more` holds comes last, so it wins over the defaults. "team-1" moves `readAt` back by
    // 70 hours, so the team's line from 3 hours ago is later than the last reading.
    return { id, kind, title, createdAt, readAt: begun, isArchived: false, messages, ...more };
  };
  return [
    tell(
      'team-1',
      'care_team',
      'Your first months',
      [
        [
          'team',
          75,
          `Hi ${member.firstName}, this is Maya, your dietitian. How do you get on with your breakfasts?`,
        ],
        ['member', 74, 'Well! I have oatmeal less often now.'],
        ['team', 3, 'Good to hear. Shall we look at **dinners** next? Send me a question whenever you like.'],
      ],
      { readAt: begun - 70 * HOUR_MS },
    ),
    tell(
      'team-2',
      'care_team',
      `About your meal: ${meal?.title ?? 'dinner'}`,
      [
        ['team', 28, 'Thank you for logging it! A little more protein would carry you until the evening.'],
        ['member', 27, 'I will try it with two eggs.'],
      ],
      { logId: meal?.pubId },
    ),
    tell('coach-1', 'ai_coach', 'Snacks in the afternoon', [
      ['member', 50, 'What can I eat at 4 pm that keeps my glucose calm?'],
      ['assistant', 50, '**Hummus with carrots** hardly raises it. An apple with a few nuts comes next.'],
    ]),
    tell(
      'team-3',
      'care_team',
      'Welcome to Tidera',
      [
        [
          'team',
          (member.daysWithSensor - 1) * 24,
          'Welcome! Write to us here whenever something is unclear.',
        ],
      ],
      { isArchived: true },
    ),
  ];
}

export const conversationsOf = (owner: Owner): StoredConversation[] =>
  owner.world.written.conversations[owner.member.id] ?? sampleConversations(owner);

/** Changes one conversation, or adds it. */
export function saveConversation(owner: Owner, changed: StoredConversation): void {
  // Taken before the change, because on a first save this still yields the samples, which would
  // otherwise be lost. Dropping the same id keeps a changed conversation from appearing twice, and
  // it moves to the front.
  const others = conversationsOf(owner).filter(({ id }) => id !== changed.id);
  owner.world.change(({ conversations }) => (conversations[owner.member.id] = [changed, ...others]));
}

/**
 * This is 15 seconds. The reply is made together with the message and merely dated ahead, so no
 * timer is needed.
 */
const REPLY_AFTER_MS = MINUTE_MS / 4;

/** The care team answers after a while. */
export const withTeamReply = (message: StoredMessage): StoredMessage[] => [
  message,
  {
    id: `${message.id}-reply`,
    from: 'team',
    body: 'Thank you for your message! I will look at your days and come back to you this afternoon. Maya',
    timestamp: message.timestamp + REPLY_AFTER_MS,
  },
];
