/*
 * Exports the article on making habits pleasant at once, filed under the category that several
 * other posts use merely as a tag.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Declaring it const stops the name from being reassigned, but the object and its tags array stay
 * mutable at run time. Importers share this one instance, so code that sorts or extends the tags
 * should work on a copy, or the change shows up everywhere.
 */
export const rewardsThatWork: PostSource = {
  slug: 'rewards-that-work',
  title: 'Rewards that do not undo the work',
  category: 'Habits',
  tags: ['Motivation', 'Behavior', 'Fun'],
  published: '2023-01-23',
  description: 'A brain repeats what felt good at once. In ten years is too late.',
  text: `
The benefits of a walk come in decades. Those of the sofa come now. To win, a habit needs something pleasant in the same minute.

Put a pleasure into it. Save a podcast that you love for the treadmill, and listen to it nowhere else. In an experiment at a university gym, people who could hear their audiobooks only there came half again as often, at least at first. Walk to the good bakery instead of to the near one. Cook with music.

Then mark it. A cross on a calendar, a closed ring or a short "yes!" are tiny celebrations, and they do teach the brain.

Be careful with food as a prize. It says that the good thing was the cake, and the run was the price. Money saved for a trip, an hour alone, or new socks say something else.

After some months you won't need it. The run itself will feel odd to miss.
`,
};
