/*
 * Introduces lentils to newcomers, with their nutrients first, then the effect on the next meal,
 * and finally how to start.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The starting portion is half of the cup used for the nutrients, so it brings about 9 grams of
 * protein and 7.5 of fiber. It is small because the gut needs about two weeks to adapt; a larger
 * first portion would go against the last sentence.
 */
export const lentilsForBeginners: PostSource = {
  slug: 'lentils-for-beginners',
  title: 'Lentils for beginners',
  category: 'Foods',
  tags: ['Legumes', 'Fiber', 'Protein', 'Soup'],
  published: '2024-11-18',
  description: 'They cook in twenty minutes, cost little and keep lunch quiet until dinner.',
  text: `
Few foods do as many things at once. A cup of cooked lentils holds about 18 grams of protein and 15 grams of fiber, half of what most people need in a day. The carbs that come with them are wrapped in cell walls and leave the stomach slowly.

There is even a second-meal effect: in several studies, glucose rose less at the meal after the one with legumes, hours later. Bacteria that ferment the fiber are the likely reason.

Start with red lentils if you are new to them. They need no soaking and melt into a soup or a tomato sauce, so nobody at the table has to know. Green and black ones hold their shape for salads.

Begin with half a cup every other day. A gut that has lived on white bread needs two weeks to grow the helpers it lacks, and until then it may complain.
`,
};
