/*
 * Packages the article on the net carbs claim, whose body moves from the subtraction itself to the
 * two ways in which it misleads.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Single quotes around the title let its double quotes stand unescaped, and they are part of the
 * value. The sum, worked: 24 grams of carbs less 12 of fiber and 9 of maltitol gives 3 net, but
 * with maltitol counted for half it is 7.5.
 */
export const readingNetCarbs: PostSource = {
  slug: 'reading-net-carbs',
  title: 'What "3 g net carbs" does not tell you',
  category: 'Nutrition',
  tags: ['Labels', 'Carbs', 'Fiber'],
  published: '2022-04-28',
  description: 'The number is subtraction, and nobody checks what was subtracted.',
  text: `
Take the total carbs, take away fiber and sugar alcohols, and what remains is called net. The idea is sound for a carrot. For a wrapped bar it is advertising: the term is not defined by law, and each maker does its own sums.

Two things go wrong. Some added fibers are digested in part, as happened with an ingredient called IMO, which was sold as fiber until studies showed that it raised glucose. And not all sugar alcohols are alike: erythritol passes through, maltitol counts for half.

On whole foods, subtract the fiber and be happy. On packages, look at the total first. If the net number is tiny and the list of ingredients is long, let your sensor be the judge: eat the bar alone, two hours after a meal, and look at the next ninety minutes. Your own curve has no marketing department.
`,
};
