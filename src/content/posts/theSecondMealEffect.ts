/*
 * Returns nothing at run time but the post object on how one meal affects the next, with the
 * finding, its causes, the reverse case and a use.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The Toronto comparison holds because carbs at breakfast and the later lunch were the same,
 * leaving the kind of breakfast as the difference. In the reverse case, over a third more means a
 * rise of 60 would pass 80. Both effects concern glucose after lunch, not after breakfast.
 */
export const theSecondMealEffect: PostSource = {
  slug: 'the-second-meal-effect',
  title: 'Breakfast can steer your lunch',
  category: 'Nutrition',
  tags: ['Spikes', 'Science', 'Meals'],
  published: '2022-09-05',
  description: 'What you ate at eight still has a say at noon.',
  text: `
In the 1980s a team in Toronto gave people lentils or bread for breakfast, with the same amount of carbs, and then everyone the same lunch. Glucose after lunch rose clearly less in those who had eaten lentils. This was named the second-meal effect, and it has been seen many times since, even from dinner to the next breakfast.

Two things explain it. A slow meal keeps the fats in your blood low until the next one, which lets insulin work better. And bacteria turn its fiber into short fatty acids that tell the body to handle sugar well.

A skipped breakfast does the reverse. In people with type 2 diabetes, leaving it out made glucose after an identical lunch rise by over a third more.

So if you know that a big lunch is coming, a wedding, say, or a pizza with the team, start the day with beans, oats or eggs and rye bread.
`,
};
