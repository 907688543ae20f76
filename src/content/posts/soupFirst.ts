/*
 * Sets out the idea of soup before lunch, with the evidence, the choice of soup and a basic recipe
 * in one post.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The fifth that is saved already includes the soup: a lunch of 600 calories would come to about
 * 480, bowl and all. The body also begins and ends with a line break, since the backticks stand
 * apart from the prose.
 */
export const soupFirst: PostSource = {
  slug: 'soup-first',
  title: 'Soup as a first course',
  category: 'Foods',
  tags: ['Vegetables', 'Appetite', 'Cooking'],
  published: '2023-06-05',
  description: 'A bowl of something warm makes the rest of the meal smaller, without any effort.',
  text: `
In a well-known set of experiments, people who began lunch with a bowl of vegetable soup ate about a fifth fewer calories in the whole meal, soup included. It worked whether the soup was chunky or smooth. Water drunk beside the food did not do the same. Water within the food did.

The best starters are thin: broth, vegetables, perhaps some beans. Cream soups bring the calories you hoped to save, and canned ones the salt. Look for less than 400 milligrams of sodium a serving, or dilute the can with water and add frozen spinach.

A pot for the week: soften onion, carrot and celery in olive oil, add a can of tomatoes, a liter of low-salt broth and whatever vegetables are growing old. Simmer for 25 minutes. A splash of vinegar at the end replaces half the salt.
`,
};
