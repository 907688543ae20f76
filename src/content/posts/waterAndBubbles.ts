/*
 * Assembles a drinks post as static data that starts from thirst as the guide and then lists the
 * situations in which thirst misleads or the amount must differ.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The first paragraph is limited to healthy adults, and the next two hold its exceptions: endless
 * thirst calls for a glucose test, older people feel thirst less, and heart or kidney disease may
 * mean drinking less. Cutting those paragraphs would leave the thirst rule standing for everyone.
 */
export const waterAndBubbles: PostSource = {
  slug: 'water-and-bubbles',
  title: 'How much water do you need?',
  category: 'Foods',
  tags: ['Drinks', 'Hydration', 'Habits'],
  published: '2022-02-01',
  description: 'Eight glasses is a rule that nobody ever proved. Your body has a better one.',
  text: `
Thirst works well in healthy adults. The color of your urine confirms it: pale straw is fine, apple juice means drink. About a fifth of your water comes with food, more if you eat fruit, soup and vegetables.

Thirst that never ends, with many trips to the bathroom, is another matter: it can be diabetes, so have your glucose tested the same day.

You need more in heat, during sport, with a fever, and while breastfeeding. Older people feel thirst less and do well with a glass at fixed times. With heart or kidney disease the right amount may be lower, so follow what your doctor has set.

When you are short of water, the sugar in your blood is dissolved in less of it, and a sensor may read higher. A glass of water will not undo a large dessert, though.

Bubbles are as good as still water and do not harm your bones. Flavored kinds without sugar help those who miss soda. Plain ones are kindest to teeth.
`,
};
