/*
 * Provides the chickpea post, whose body mixes paragraphs with a Markdown list inside a single
 * template literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Title and description both count the ideas, one quick and two slower, so adding or dropping a
 * list item means changing them too. List lines start at the margin because a template literal
 * keeps indentation, and leading spaces would become part of the text.
 */
export const chickpeasThreeWays: PostSource = {
  slug: 'chickpeas-three-ways',
  title: 'Chickpeas, three ways',
  category: 'Foods',
  tags: ['Legumes', 'Snacks', 'Fiber'],
  published: '2023-04-03',
  description: 'From the can to the plate in five minutes, and two slower ideas.',
  text: `
A can of chickpeas is one of the few convenience foods that improve a meal. Drain it and rinse it, which washes off about a third of the salt.

- **Cold.** Toss them with cucumber, tomato, parsley, lemon and olive oil. The salad gets better overnight.
- **Crisp.** Dry them well, add oil and smoked paprika, and roast them at 400 °F for half an hour. They replace chips in front of a film.
- **Smooth.** Blend them with tahini, lemon and a spoon of ice water. With carrots as a spoon this is a snack, with bread it is a meal.

Half a cup holds 6 to 7 grams of protein and as much fiber as three slices of whole-grain bread. Blending breaks some of that structure, so hummus acts a little faster than whole chickpeas, but the tahini and oil make up for it. Compare the two on your own line.
`,
};
