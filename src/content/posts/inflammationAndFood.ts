/*
 * Sets out the article on eating patterns and lasting inflammation, combining its text with its
 * tags and category.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Turmeric has a tag of its own, but the text grants it just "perhaps a little more" and credits
 * the fall in CRP to the whole eating pattern. Edits should keep that ranking, with weight loss,
 * walking and dental care named as the stronger steps, so the tag doesn't turn into a
 * recommendation.
 */
export const inflammationAndFood: PostSource = {
  slug: 'inflammation-and-food',
  title: 'Can you eat against inflammation?',
  category: 'Heart Health',
  tags: ['Inflammation', 'Meals', 'Science', 'Turmeric'],
  published: '2021-11-02',
  description: 'There is no single food for it. There is a way of eating that shows up in the blood.',
  text: `
A red, warm finger is good inflammation: it comes, heals and goes. The other kind smolders in the walls of vessels for years. It is fed by belly fat, smoking, bad teeth, poor sleep and too much sugar.

When people eat in the Mediterranean way for some months, CRP and other markers fall. The effect belongs to the whole pattern, with vegetables, olive oil, fish, nuts and beans. Turmeric, ginger and berries add taste and perhaps a little more. Golden milk on top of fast food is still fast food.

Nobody needs to fear tomatoes or peppers. There is no evidence that nightshades cause inflammation in healthy people.

What helps most may surprise you: losing weight, if there is weight to lose. Fat tissue sends out signals, and fewer cells send fewer. After that come walking and your dentist. Bleeding gums are a wound the size of your palm.
`,
};
