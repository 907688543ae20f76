/*
 * Supplies the cheese post as one typed constant, metadata and body together, with no logic of its
 * own.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body first clears cheese on glucose and LDL, then limits it. The limit rests on one figure:
 * an ounce is about 110 calories, so eight dice instead of four already make 220. The last words
 * of the description depend on that paragraph, so change the two together.
 */
export const cheeseHonestly: PostSource = {
  slug: 'cheese-honestly',
  title: 'Cheese, honestly',
  category: 'Foods',
  tags: ['Dairy', 'Fat', 'Heart'],
  published: '2022-12-20',
  description: 'It does little to glucose and less to the heart than we once feared. Portions still count.',
  text: `
Cheese has almost no carbs, so your glucose line stays where it was. The old worry was its saturated fat. When researchers compare cheese with butter that has the same amount of fat, LDL cholesterol rises less after the cheese. The calcium, the protein and the structure in which the fat is packed seem to change what the body takes up.

That makes it a sensible part of a plate, not a free food. An ounce, the size of four dice, has about 110 calories and a tenth of a day's salt. Few people stop at four dice.

Strong kinds help, because less of them tastes of more. Shave Parmesan over vegetables instead of melting a cup of mild cheddar on top. And if your LDL is high, ask for a second measurement after a month with less of it. Some people respond much more than others.
`,
};
