/*
 * Supplies a guide to eating before exercise as static content, with the fields for listing it
 * kept apart from the long body text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Ninety minutes of stored fuel divides the advice. Below that food is optional; above it 30 to 60
 * grams of carbs an hour apply, so two hours come to 60 to 120 grams. The limit stands in the
 * first and the last paragraph.
 */
export const whatToEatBeforeAWorkout: PostSource = {
  slug: 'what-to-eat-before-a-workout',
  title: 'What to eat before a workout',
  category: 'Exercise',
  tags: ['Meals', 'Energy', 'Timing'],
  published: '2025-10-28',
  description: 'Fuel that lasts, without a spike before you start.',
  text: `
For an easy hour you need nothing special. Your muscles and liver have fuel for about ninety minutes.

If you like to eat something, take a small snack with protein and slow carbs an hour before: Greek yogurt with berries, or an egg on rye. Right before the start, half a banana sits well. Large, fatty or very high-fiber meals need three hours, or you will meet them again on the hill.

Many people train early on an empty stomach and feel fine. Watch your energy and your line, and keep what suits you. A sweet drink just before the start can send glucose up and then, when the muscles join in, sharply down.

For more than ninety minutes, eat on the way, 30 to 60 grams of carbs an hour. If you take insulin or pills that cause lows, plan this with your team.
`,
};
