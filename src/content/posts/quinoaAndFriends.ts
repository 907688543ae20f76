/*
 * Supplies the article comparing barley, farro and quinoa as one constant object, with the listing
 * data first and the Markdown body last.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description promises three grains, and the body has three paragraphs that open with a bold
 * name, so a fourth grain means changing the description as well. Tags are plain strings kept by
 * hand: Farro has one of its own here, while barley and quinoa appear in the title only.
 */
export const quinoaAndFriends: PostSource = {
  slug: 'quinoa-and-friends',
  title: 'Quinoa, barley and farro',
  category: 'Foods',
  tags: ['Whole grains', 'Fiber', 'Carbs', 'Farro'],
  published: '2024-07-29',
  description: 'Three grains for people who are tired of rice.',
  text: `
**Barley** is the quiet champion. It has the soluble fiber that made oats famous, and more of it than any other grain. A cup of cooked pearl barley tends to raise glucose about half as much as a cup of white rice. Use it in soups, or cook it like risotto.

**Farro** is an old wheat with a chewy bite. It has 7 or 8 grams of protein a cup and keeps its shape in salads for days. It contains gluten, as barley does.

**Quinoa** is a seed, free of gluten, with all the amino acids you need. It is not low in carbs, though many believe so: 39 grams a cup, close to rice, but with 5 grams of fiber and 8 of protein.

Cook a whole pot of one of them on Sunday, freeze it flat in bags, and break off what you need. A grain that is ready in two minutes gets eaten. One that takes forty does not.
`,
};
