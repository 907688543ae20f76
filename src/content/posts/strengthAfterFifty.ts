/*
 * Provides the post on strength training in later life, with its exercises kept as a hyphen list
 * inside the article string.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Blank lines before and after the five hyphen lines keep the list apart from the paragraphs
 * around it, so keep them when editing. The sentence on choosing a weight refers to sets of ten:
 * if the ninth and tenth repetitions are easy, the load goes up.
 */
export const strengthAfterFifty: PostSource = {
  slug: 'strength-after-fifty',
  title: 'Strength training after fifty',
  category: 'Exercise',
  tags: ['Strength', 'Aging', 'Muscle'],
  published: '2025-04-08',
  description: 'Muscle is where most of your glucose goes.',
  text: `
From middle age on we lose muscle each year, and strength even faster, unless we ask something of it. You notice it at a jar, then on a staircase, and one day in a low armchair.

It can be turned around at any age. Two sessions of half an hour a week are enough:

- Sit down on a chair and stand up without using your hands.
- Push yourself away from the wall, later from a table.
- Pull a rubber band toward your ribs.
- Rise onto your toes, holding on to something.
- Carry something heavy across the room.

Choose a weight with which the last two of ten are hard. When they are easy, take more. Slow is safe.

Eat protein at every meal, so that there's something to build from. With osteoporosis, heart disease or high pressure, have your plan checked first.
`,
};
