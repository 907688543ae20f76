/*
 * Publishes the article on how many daily steps are worthwhile, as a constant without logic.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * A thousand steps in ten minutes assumes a pace of 100 a minute. Going up by that amount every
 * two weeks, someone at 3,000 walks 4,000 for the first two weeks and 5,000 from the third, which
 * covers the part of the curve with the largest gain.
 */
export const howManySteps: PostSource = {
  slug: 'how-many-steps',
  title: 'Do you need 10,000 steps?',
  category: 'Exercise',
  tags: ['Walking', 'Heart', 'Science'],
  published: '2022-04-06',
  description: 'The number came from an advertisement. The real one is lower and depends on your age.',
  text: `
In 1965 a Japanese company sold a step counter called the "10,000-step meter". The name was catchy, and it stayed. Much later, scientists counted. When they combined 15 studies with some 47,000 adults, the risk of dying fell with every extra thousand steps and leveled off at 6,000 to 8,000 for people over sixty, and at 8,000 to 10,000 for younger ones.

The steepest part of the curve lies at the bottom. Going from 3,000 to 5,000 does more for you than going from 8,000 to 10,000.

So look at your average in the app and add 1,000. That is ten minutes. Stay there for two weeks, then add the next. If you cannot walk, wheeling, swimming and arm exercises count just the same. Hearts do not know what a step is.
`,
};
