/*
 * Gives reasons why two people's glucose curves differ after the same meal, in a static record
 * with tags and other metadata beside the text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One tag stands in double quotes because it contains an apostrophe, which would end a
 * single-quoted string. The muscle argument is about load per body: 60 grams are 0.46 grams a
 * pound at 130 pounds, but 0.33 at 180.
 */
export const womenMenGlucose: PostSource = {
  slug: 'women-men-glucose',
  title: 'Why his line is calmer than hers',
  category: 'Metabolic Health',
  tags: ["Women's health", 'Cycle', 'Glucose'],
  published: '2023-02-01',
  description: 'Same dinner, same table, two stories.',
  text: `
Couples who both wear a sensor often begin to compare, and it is rarely fair. Muscle is the first reason. On average men have about a third more of it, so the same bowl of pasta is a smaller load. For a woman of 130 pounds, 60 grams of carbs are simply more.

Hormones are the second. In the days before a period, many women see higher values for the same food, since progesterone makes cells less willing. In the week after it they see the opposite. Pregnancy, birth control pills and menopause move the line as well.

The third is the way they ate. Who had the salad first? Who sat down hungry, and who had tasted the sauce for an hour?

If you want to compare, compare yourself with yourself, in the same week of your cycle. As a couple, share the walk instead of the curve. It works for both, though never by the same number of points.
`,
};
