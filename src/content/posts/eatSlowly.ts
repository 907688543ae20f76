/*
 * Bundles the slow eating post, including a bulleted list, into one constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The twenty minutes in the description explain the example in the body: a plate emptied in seven
 * leaves about thirteen in which fullness has not yet arrived. The title repeats the first bullet,
 * so rewording that tip would cut the link between them.
 */
export const eatSlowly: PostSource = {
  slug: 'eat-slowly',
  title: 'Put the fork down',
  category: 'Nutrition',
  tags: ['Appetite', 'Habits', 'Mindful eating'],
  published: '2022-08-08',
  description: 'Fullness takes the slow road. Give it twenty minutes.',
  text: `
Your stomach reports by nerve, your gut by hormone, and the hormones need a while to build up. Someone who empties a plate in seven minutes has finished before the message arrives.

In experiments, the same people eat less and feel just as full when they eat slowly. Fast eaters are also more likely to develop high blood pressure, a large waist and high glucose, though speed may not be the only reason.

"Eat mindfully" is hard advice at a loud table. These are easier:

- Put the fork down while you chew.
- Use chopsticks, if you are bad at it.
- Choose food that must be chewed: whole carrots, not grated ones.
- Let somebody else finish first. At every table one person eats slowest. Be that one tonight.

And never eat straight from the bag. A hand does not count, and a bowl has a bottom.
`,
};
