/*
 * Carries the article that separates whole carbohydrate foods from sweets, as a constant with no
 * behavior.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Half of their calories" is a share and not an amount: at 2,000 calories a day it means 1,000
 * from carbs, or about 250 grams at four calories per gram. The three questions count together, so
 * a food needs a yes to each one.
 */
export const healthyCarbsExist: PostSource = {
  slug: 'healthy-carbs-exist',
  title: 'In defense of carbs',
  category: 'Nutrition',
  tags: ['Carbs', 'Fiber', 'Energy'],
  published: '2024-08-02',
  description: 'The word covers both lentils and lollipops. That is the whole confusion.',
  text: `
Carbohydrate is a family name. One cousin is a candy that melts on the tongue, another is a black bean that needs hours. Judging them together is like judging "liquids" by what happened with the whiskey.

In a study that followed 15,000 Americans for 25 years, people lived longest on about half of their calories from carbs. Those who ate far more or far less died earlier. The ones who cut carbs and took plants instead did well, and those who took meat instead did not.

Three questions sort the family: Can you still see the plant? Does it have fiber? Would you eat it without sugar on top? With three times yes, it belongs on most plates.

How much of it depends on you. Two people can eat the same rice and draw two different lines. That is why you wear a sensor and not a rule.
`,
};
