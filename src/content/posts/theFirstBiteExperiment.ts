/*
 * Lays out a post of paired self-experiments, followed by the rules for keeping a comparison fair.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title, the opening sentence and the numbered list agree on five, so they change together. An
 * experiment is one pair of meals that differ in a single thing, and a visible difference calls
 * for one more pair, which makes four meals. Adding a second change to an item would break that
 * rule.
 */
export const theFirstBiteExperiment: PostSource = {
  slug: 'the-first-bite-experiment',
  title: 'Five experiments for your next sensor',
  category: 'Nutrition',
  tags: ['Spikes', 'Experiments', 'Habits'],
  published: '2024-12-04',
  description: 'One change at a time, and the same meal twice. That is all the science you need.',
  text: `
A sensor is most useful when you ask it a question. Here are five good ones.

1. **Order.** Eat your usual dinner, and the next day the same with vegetables first.
2. **Dress.** Plain toast today, tomorrow toast with egg and avocado.
3. **Clock.** The same pasta at noon and at eight in the evening.
4. **Legs.** Sit after lunch, then walk fifteen minutes after the same lunch.
5. **Half.** A full cup of rice against half a cup with more vegetables.

Keep the rest alike: time, portion, sleep, and what you did before. Log both meals with the same name, so that you can lay the lines side by side.

If the two look different, repeat it once more. A single pair can be chance. When the answer holds, you have a rule that was made for you, and you can stop testing and eat.
`,
};
