/*
 * Packages the post on eating under stress, moving from the cause to a practical tool and ending
 * with advice to seek help.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two sentences of the description follow the order of the first paragraph: adrenaline takes
 * hunger away, then cortisol brings it back. Swapping either side breaks the match. The card has
 * three entries of rising length, one, five and ten minutes, and each carries its example in
 * parentheses.
 */
export const stressEating: PostSource = {
  slug: 'stress-eating',
  title: 'Why stress wants chips',
  category: 'Sleep & Stress',
  tags: ['Stress', 'Appetite', 'Habits'],
  published: '2022-01-21',
  description: 'First it closes the stomach. Then it opens the cupboard.',
  text: `
In the first minutes of a fright, adrenaline takes away hunger. When tension lasts, cortisol brings it back, and it asks for fat, sugar and crunch. Such food does calm the brain for a while. So the habit is not stupid. It is a tool that costs too much.

You need a second tool, ready before you need it. Write three things on a card: one that takes a minute (cold water on the wrists), one of five (walk around the block), one of ten (call my sister). When the wish comes, do one of them first. You may still eat the chips afterwards. Often you will forget them.

Eat properly during bad weeks. Whoever skips lunch for a deadline is hungry and stressed at six, and no card helps against that.

If you often eat until it hurts, in secret, and feel ashamed, that is an illness with good treatment. Please tell someone.
`,
};
