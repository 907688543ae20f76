/*
 * Shapes an Exercise post around grip as a sign of overall strength, moving from study figures to
 * whole-body tasks.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 16 percent is a relative rise in risk for each 11 pounds less grip, not a 16 percent chance
 * of dying. Speed decides the ending: sudden weakness in one hand means an emergency call even if
 * it passes, while a decline over weeks means an examination soon.
 */
export const gripStrength: PostSource = {
  slug: 'grip-strength',
  title: 'What your handshake knows',
  category: 'Exercise',
  tags: ['Strength', 'Aging', 'Tests'],
  published: '2022-01-27',
  description: 'A weak grip can announce trouble years ahead. Training only the hand will not fix it.',
  text: `
In a study across 17 countries, doctors had 140,000 people squeeze a small device. For each 11 pounds less, the risk of dying during the next four years was 16 percent higher. Grip told more than blood pressure did.

Your hand is a spy for the rest of you. Whoever carries, lifts and digs has a strong one, and muscle elsewhere to go with it. So a gadget for squeezing during meetings misses the point.

Do what needs a firm hold instead. Carry two heavy bags for half a minute. Hang from a bar at the playground, first for ten seconds, then for thirty. Row with a dumbbell. Open your own jars.

If one hand is suddenly weak or numb, call 911, even if it passes: it may be a stroke. If it grows weaker over weeks, or drops things, that is not age. Have it examined soon.
`,
};
