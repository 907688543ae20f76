/*
 * Supplies the evening-routine article as static data, with short metadata fields beside a body
 * held in one template literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The fifteen minutes in the title are the sum of three blocks in the body: 5 for the house, 5 for
 * the head and 5 for washing and stretching. Lengthening one block breaks the title.
 */
export const aShortWindDown: PostSource = {
  slug: 'a-short-wind-down',
  title: 'A wind-down in fifteen minutes',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Habits', 'Evening'],
  published: '2025-05-27',
  description: 'Small steps that tell your body the day is over.',
  text: `
A body can't stop like a car. It lands like a plane, and needs a runway.

Fifteen minutes are long enough. Spend five on the house: dim the lights, lay out tomorrow's clothes, put the phone in another room. Spend five on your head: write down what tomorrow needs, so that you need not keep it in mind. The last five belong to the body. Wash, stretch your neck, and breathe out longer than you breathe in.

The order matters less than doing it in the same order. After two or three weeks the first step alone makes you yawn, because the brain knows how the story ends.

Do it at the same hour, on weekends too. Regular sleepers tend to have steadier fasting glucose.
`,
};
