/*
 * Holds a habits post as plain data, built as a formula, four examples of it, and then the two
 * conditions that make it work: a small second part and an exact anchor.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The hyphens of the list stand at the left margin because a template literal keeps leading
 * spaces. Indenting those lines to match the object would put the spaces into the text itself.
 */
export const tinyHabitsAfterMeals: PostSource = {
  slug: 'tiny-habits-after-meals',
  title: 'Tie a new habit to an old one',
  category: 'Habits',
  tags: ['Behavior', 'Planning', 'Walking'],
  published: '2022-06-15',
  description: 'You never forget to brush your teeth. Use that.',
  text: `
New habits fail because nothing reminds you at the right moment. An old one can do it. The formula is short: after I do this, I will do that.

- After I put my plate in the sink, I put on my shoes.
- After the coffee machine starts, I fill a glass of water.
- After I park the car, I take the stairs.
- After I turn off the lamp, I breathe out slowly, three times.

Make the second part so small that you could do it with a cold. Shoes on. Not a walk: shoes on. Most days the walk will follow.

The anchor must be exact. "After dinner" is half an hour long. "After I push in my chair" is one second.

In a study from London, a new daily habit needed 66 days on average until it ran by itself, with a range from 18 to 254. Missing a day made no difference. So the rule is simple: never miss twice.
`,
};
