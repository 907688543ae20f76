/*
 * Stores an article on lowering LDL through food, ordered from trial results to the largest
 * change, smaller ones and a retest.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The four foods of the description are oats with barley, soy, nuts, and margarine with sterols.
 * "Almost as much" compares 29 percent with 31. For an LDL of 150, the supplied diet would mean
 * about 107 and the 13 percent reached at home about 131, so the two results should stay side by
 * side.
 */
export const ldlAndSaturatedFat: PostSource = {
  slug: 'ldl-and-saturated-fat',
  title: 'How to lower LDL with a fork',
  category: 'Heart Health',
  tags: ['Cholesterol', 'Fat', 'Fiber', 'LDL'],
  published: '2024-11-28',
  description: 'Four foods together can do almost as much as an old statin.',
  text: `
In Toronto, people ate a diet with oats and barley, soy, nuts, and margarine with plant sterols, all of it low in saturated fat. Within a month their LDL fell by 29 percent. With a statin of that time it was 31. At home, without free meals, people still managed 13 percent.

The greatest lever is a swap. Replace butter, fatty meat and coconut oil by olive oil, nuts and fish. Cutting out fat and eating white bread instead does nothing for your heart.

Next comes soluble fiber. A bowl of oats, half a cup of beans and a spoon of psyllium a day bring LDL down by 5 to 10 percent.

Eggs matter less than was thought. Coffee from a press matters more: it contains cafestol, which raises LDL, and a paper filter holds it back.

Test before, and six to eight weeks after. Should nothing happen, your genes may be stronger than your fork, and that is what medicines are for.
`,
};
