/*
 * Defines the article on time spent in nature as a typed constant, its four paragraphs separated
 * by blank lines inside the template literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The twenty minutes in the title are the lower end of the 20 to 30 minute span in which cortisol
 * fell fastest. The two hours a week further down are a separate measure, which six visits of 20
 * minutes would reach.
 */
export const aWalkInTheWoods: PostSource = {
  slug: 'a-walk-in-the-woods',
  title: 'Twenty minutes among trees',
  category: 'Sleep & Stress',
  tags: ['Nature', 'Stress', 'Walking'],
  published: '2023-11-29',
  description: 'The cheapest medicine for a full head has leaves.',
  text: `
In a study from Michigan, city people went outside three times a week, wherever they felt close to nature, without a phone or a book. Their saliva was tested for cortisol before and after. It fell fastest between 20 and 30 minutes. After that, more time helped only a little more.

You don't need a forest. A park with old trees will do, or a river, or a bench in a garden. Looking at something that is complicated and asks nothing of you seems to be the point. Screens are the reverse.

In Britain, people who spent at least two hours a week in nature were more likely to say that they felt well, no matter whether it was one long visit or many short ones.

Take your lunch outside on Wednesdays. If you add ten minutes of walking, you have dealt with the sandwich as well. In winter, a coat changes everything.
`,
};
