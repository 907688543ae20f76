/*
 * Lays out a starter strength routine as a numbered list, framed by the reasons for it and the
 * signs of progress.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * List items one to five follow the order of push, pull, squat, hinge and carry in the opening
 * sentence, and the description counts five as well, so adding an item means editing all three.
 * Three rounds of ten make 30 repetitions of an exercise per session.
 */
export const liftingForBeginners: PostSource = {
  slug: 'lifting-for-beginners',
  title: 'Your first month of lifting',
  category: 'Exercise',
  tags: ['Strength', 'Beginners', 'Muscle', 'Weights'],
  published: '2024-09-25',
  description: 'Five movements, two days a week, and no mirror needed.',
  text: `
A body needs to push, pull, squat, hinge and carry. Everything else in a gym is decoration. At home you can begin with:

1. Push-ups against the kitchen counter.
2. Rows with a heavy bag, one hand on a chair.
3. Sitting down on a chair and standing up, slowly.
4. Hip hinges: push your seat back to touch the wall behind you.
5. Two full shopping bags, carried up and down the hallway.

Do each of them ten times, or for half a minute, and go round three times. You are at the right weight when the last two are hard and still tidy. When twelve feel easy, take more.

Sore muscles on the second day are normal, sharp pain in a joint is not. In the first weeks your nerves learn more than your muscles grow, so you get stronger before you look it. Stay for eight weeks. Then it shows.
`,
};
