/*
 * Stores the commuting post, one of several in the Exercise category.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 40 percent is a relative figure: where 10 in 1,000 drivers fell ill, fewer than 6 cyclists
 * would have. It comes from observing people, which is why the sentence about their being
 * healthier to begin with has to stay beside it.
 */
export const cyclingToWork: PostSource = {
  slug: 'cycling-to-work',
  title: 'The commute that trains you',
  category: 'Exercise',
  tags: ['Cycling', 'Work', 'Habits'],
  published: '2024-03-21',
  description: 'You have to get there anyway.',
  text: `
In Britain, researchers looked at a quarter of a million commuters. Those who cycled to work had over 40 percent less heart disease and cancer over the next five years than those who drove or took the train. They may have been healthier to begin with, but the gap stayed when age, weight and diet were accounted for.

Not everyone lives two miles from the office. Park halfway and ride the rest. Take the bike along on the train. Get off a stop early and walk. An electric bike counts as well: you still reach moderate effort, and you ride farther and more often because hills have stopped mattering.

Try the route on a Sunday, without traffic or hurry. Keep a shirt at work. And begin with one day a week, the one with the best weather. People who promise themselves five days have usually sold the bike by spring.
`,
};
