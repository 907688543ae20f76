/*
 * Supplies the article on why one meal gives different curves, first between people and then
 * within one person.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The closing advice changes one thing at a time, since with two changes a reader could not tell
 * which one moved the line.
 */
export const sameMealDifferentResponse: ArticleSource = {
  slug: 'same-meal-different-response',
  title: 'Same meal, different response',
  published: '2024-08-15T16:48:17.904Z',
  date: '2023-06-30 00:00',
  uuid: '8ffc95d2-41b9-42be-8e66-e576d00cb8a2',
  screens: ['MY-DATA-SPIKE_DURATION'],
  text: `
## Between people

Genes, muscles, gut bacteria and age all play a part. That is why lists of good and bad foods help only so far.

## In yourself

Time of day, sleep, stress, the order in which you eat and a walk change the response to one and the same meal.

## Find out

Repeat a meal and change one thing. [Read more](post:what-your-spikes-tell).
`,
};
