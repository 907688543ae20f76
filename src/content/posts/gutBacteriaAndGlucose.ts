/*
 * Provides the article on why the same food gives different people different glucose curves, as
 * static data with no logic of its own.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description and the body share one study, so their figures have to stay in step: 47,000
 * meals over 800 people is about 59 each, or roughly eight a day across the week of recording.
 */
export const gutBacteriaAndGlucose: PostSource = {
  slug: 'gut-bacteria-and-glucose',
  title: 'Why your neighbor can eat the rice',
  category: 'Nutrition',
  tags: ['Gut', 'Science', 'Spikes'],
  published: '2024-08-29',
  description: 'Eight hundred people, nearly 47,000 meals, and no two lines alike.',
  text: `
In 2015 a team in Israel gave 800 adults a sensor for a week and recorded all that they ate. The same food led to very different curves. One woman's glucose soared after tomatoes. Some did badly with bread and well with ice cream.

The bacteria in their gut helped to explain it. When the researchers fed all the data into a computer, it could predict how someone would respond to a meal that they had never eaten in the study, and diets built on it gave calmer lines.

We are still far from reading your stool and writing your menu. But you can do the practical part today: test your own standard meals, two or three times each, since one curve can mislead. And feed the bacteria well. People who eat thirty different plants a week have more kinds of them than people who eat ten.
`,
};
