/*
 * Captures the kitchen post, the text being kept exactly as typed between the backticks.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The blank lines around the list are part of the string and let Markdown tell it apart from the
 * paragraphs. Each bullet changes how easily something is seen or reached, in line with the
 * opening finding that people with good self-control met fewer temptations; a tip that asks for
 * resistance would contradict it.
 */
export const environmentBeatsWillpower: PostSource = {
  slug: 'environment-beats-willpower',
  title: 'Let the kitchen decide',
  category: 'Habits',
  tags: ['Behavior', 'Home', 'Appetite'],
  published: '2023-02-07',
  description: 'People with strong will seem to have one secret. They seldom need it.',
  text: `
When psychologists followed people through their day, those with good self-control did not resist more temptations. They met fewer. They had arranged their lives in that way.

Walk through your kitchen with the eyes of a guest. What do you see first? If it is a bowl of fruit, you will eat fruit. If it is an open box of crackers, well.

Spend half an hour once:

- Good things at eye level, in glass. Cut vegetables in front.
- Treats up high, in something you can't look into.
- Smaller plates within reach, the large ones behind.
- The water jug on the table, soda in the garage.

Do the same outside. Sneakers by the door, the bike in front of the car, the book on the pillow, the phone in the hall.

It isn't a test of character, so don't make it one. The best decision is the one you took last Sunday.
`,
};
