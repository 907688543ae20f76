/*
 * Stores a Nutrition post on raising fiber gradually, with the body following the order of its
 * description: pace, then water, then variety.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The step is five grams a day, held for a week, so the second week runs ten above the start. The
 * boiling time is a safety rule and not a matter of taste, as half-cooked kidney beans are
 * poisonous. A month of symptoms means a doctor; blood, fever or weight loss shortens that to this
 * week.
 */
export const fiberWithoutTheBloat: PostSource = {
  slug: 'fiber-without-the-bloat',
  title: 'More fiber without the bloat',
  category: 'Nutrition',
  tags: ['Fiber', 'Gut', 'Beans'],
  published: '2025-10-07',
  description: 'Go slowly, drink enough, and mix your sources.',
  text: `
Everyone tells you to eat more fiber. Nobody tells you about Thursday.

Gas is a sign that bacteria have found something to eat. If there is suddenly much more of it than there are helpers, they make a party of it. So add five grams a day for one week, then the next five. A cup of raspberries or half a can of beans is more than one step.

Some tricks from people who cook beans every day: soak them overnight, pour the water away, and boil them in fresh water for at least half an hour, since half-cooked kidney beans are poisonous. Rinse canned ones. Begin with red lentils, which are the mildest. Chew. Drink a glass of water with each meal, since dry fiber is a cork.

Spread it over the day, and mix the sources, because each feeds other bacteria.

If pain, diarrhea or bloating stay for more than a month, see a doctor. With blood in the stool, fever or lost weight, go this week. It may be something that no bean has caused.
`,
};
