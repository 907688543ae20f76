/*
 * Makes the article on recognizing added sugar in ingredient lists available as a plain object.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Splitting sugar works because the list is sorted by weight per ingredient: with 30 grams of oats
 * and three sugars of 12 grams each, oats come first, though the sugars add up to 36. That is why
 * the text points to the total for added sugars instead.
 */
export const hiddenSugarNames: PostSource = {
  slug: 'hidden-sugar-names',
  title: 'Sixty names for sugar',
  category: 'Nutrition',
  tags: ['Sugar', 'Labels', 'Shopping'],
  published: '2025-02-11',
  description: 'How to find what a label hides.',
  text: `
Sugar likes to travel under other names. Many of them end in -ose: dextrose, maltose, sucrose. Not all that does is sugar, though: cellulose is a fiber, sucralose a sweetener. Syrups are sugar, from rice, corn, agave or maple. So are juice concentrate, barley malt, nectar, molasses, honey, and "evaporated cane juice", which is a poem about sugar.

Ingredients are listed by weight. A maker who uses three kinds can place each of them far down the list, behind the oats, although together they would stand first.

You need not learn sixty names. One line of the label has done the sum for you: "Includes added sugars". Under 5 grams a serving is a good rule for anything that isn't dessert. Then check how large they think a serving is.

Places where hardly anybody looks: bread, salad dressing, pasta sauce, smoked salmon, flavored oatmeal, and cough drops.
`,
};
