/*
 * Makes the article on PCOS and insulin available as typed data, leading from the diagnosis
 * through the role of insulin to treatment and follow-up.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The "Women's health" tag is in double quotes because its apostrophe would end a single-quoted
 * string. perimenopauseAndGlucose uses the identical text, so rename both together. The diagnosis
 * needs two of the three listed signs; one alone isn't enough.
 */
export const pcosAndInsulin: PostSource = {
  slug: 'pcos-and-insulin',
  title: 'PCOS starts with insulin more often than you think',
  category: 'Hormones',
  tags: ['PCOS', 'Insulin', "Women's health"],
  published: '2022-02-28',
  description: 'The name speaks of ovaries. Much of the story takes place elsewhere.',
  text: `
About one woman in ten has polycystic ovary syndrome. Two of three signs are enough: irregular periods, male hormones that are high or show as acne or hair on the chin, and ovaries with many small follicles. Up to three quarters of these women are also insulin resistant, including many slim ones.

High insulin tells the ovaries to make more testosterone, and that disturbs ovulation. So whatever makes insulin work better helps at the root. For those with extra weight, losing five percent can bring periods back. Strength training helps at any weight. No special diet is better than the others, so choose one you like.

Metformin, the pill, and others treat different parts of it. Tell your doctor what bothers you most: skin, cycle or the wish for a child.

Ask for a glucose test every one to three years. And if you don't want to get pregnant, use protection. Irregular is not infertile.
`,
};
