/*
 * Keeps the pasta article as a constant object, explaining first the structure of the dough, then
 * the cooking time, and last the size of the portion.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Lines of the body start at the left margin because indentation inside a template literal would
 * become part of the string. Blank lines separate the paragraphs, so they need to survive
 * reformatting.
 */
export const pastaAlDente: PostSource = {
  slug: 'pasta-al-dente',
  title: 'Why pasta behaves better than bread',
  category: 'Foods',
  tags: ['Carbs', 'Cooking', 'Pasta'],
  published: '2022-11-24',
  description: 'A dense dough keeps its starch to itself, if you stop the pot in time.',
  text: `
Bread and pasta can come from the same sack of wheat, yet pasta usually raises glucose more slowly. Bread is full of air, so enzymes reach its starch from all sides. Pasta is pressed into a dense sheet in which protein wraps the starch.

That advantage softens with every minute in the water. Pasta with a bite left in it is digested more slowly than pasta that falls apart on the fork. Set the timer for a minute less than the packet says, and let it finish in the sauce.

Portion is the other half. A restaurant plate can hold three servings. At home, weigh 60 to 80 grams of dry pasta once, to learn what it looks like, and let the vegetables and the protein fill the plate. Pasta made from lentils or chickpeas brings twice the protein and is worth a try, above all in salads.
`,
};
