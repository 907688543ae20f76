/*
 * Stores a short article that helps readers tell hunger from habit, as a typed object.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title has a typographic apostrophe, which can stand in a single-quoted string, whereas a
 * straight one would end it early. The body is free to use straight ones because it sits between
 * backticks.
 */
export const hungerOrHabit: PostSource = {
  slug: 'hunger-or-habit',
  title: 'Am I hungry, or is it four o’clock?',
  category: 'Nutrition',
  tags: ['Appetite', 'Habits', 'Stress'],
  published: '2024-05-08',
  description: 'A short test, and what to do with the result.',
  text: `
Imagine a plate of plain scrambled eggs. Would you eat it now? If yes, you are hungry. Eat something that deserves the name of food. If only a cookie will do, it is probably not hunger.

What else could it be? Look at the hour before. Four o'clock often follows a lunch that was mostly starch: glucose dropped quickly, and the brain asks for a refill. Or there was a dull task, a quarrel, a short night, or a bowl of candy in plain view. What stands within reach gets eaten, hungry or not.

For a dip after lunch, change the lunch. For boredom, stand up and talk to somebody. For the jar, move the jar. And sometimes a cookie is just what you want. Sit down with it, then, and give it all of your attention.
`,
};
