/*
 * Makes a Sleep & Stress post available as a typed constant, arguing first from pooled studies and
 * then turning to small, repeated meetings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The phrase half again as likely means 1.5 times the odds of being alive later, not half the
 * odds, so take care when rewording it. The claim concerns good relationships, and the next
 * paragraph guards against reading it as a count of contacts: one person to call at night is
 * enough.
 */
export const friendsAreHealth: PostSource = {
  slug: 'friends-are-health',
  title: 'Friends belong on the list',
  category: 'Sleep & Stress',
  tags: ['Social life', 'Health', 'Loneliness'],
  published: '2023-03-06',
  description: 'We track steps and fiber. Nobody tracks dinners with people we like.',
  text: `
When researchers put together 148 studies with 300,000 people, those with good relationships were half again as likely to be alive years later as those without. That is a difference like the one between smoking and not smoking. Loneliness keeps the body on alert: more stress hormones, more inflammation, lighter sleep.

Numbers do not matter much. One person whom you could call at night is worth more than an address book.

Friendship needs repetition more than big events. Fix something small, like coffee on the first Saturday, or a walk each Thursday, and leave it in the calendar so that nobody has to organize it. Combine it with what you do anyway. Cooking for two is no more work than for one, and a hill is shorter when you talk.

If you have nobody to ask, choose a place where the same people meet every week: a choir, a class, a garden. Go six times before you decide.
`,
};
