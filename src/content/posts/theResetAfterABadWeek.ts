/*
 * Forms the post on starting again after a bad week, from the discouraging thought to the sums and
 * a plain restart.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description uses a curly apostrophe, which does not end a single-quoted string; a straight
 * one there would need a backslash. The sums change units midway: 7 of 365 days is about 2
 * percent, then 45 decent weeks plus 7 awful ones make the 52 of a year.
 */
export const theResetAfterABadWeek: PostSource = {
  slug: 'the-reset-after-a-bad-week',
  title: 'After a bad week',
  category: 'Habits',
  tags: ['Mindset', 'Recovery', 'Behavior'],
  published: '2023-08-14',
  description: 'The next meal is not a punishment. It’s just the next meal.',
  text: `
You had guests, a fever, a deadline. Your log is empty, and your line looks like the Alps. Now comes the dangerous thought: "I have ruined it, so it doesn't matter." Psychologists have a name for it, the what-the-hell effect. It does more harm than the week did.

Do the sums. Seven days are two percent of a year. If 45 weeks are decent, seven awful ones disappear in the average.

Start again in the middle. Not on Monday, not with a fast, not with a juice. Drink some water, eat a normal dinner with a lot of vegetables, walk, and go to bed early. That's all. Tomorrow you'll see a calmer line and remember that you know how.

Then be curious for two minutes. What went first, sleep or food? Next time you'll protect that one.

Talk to yourself as you would to a friend. It isn't softness. People who do so get back on their feet sooner.
`,
};
