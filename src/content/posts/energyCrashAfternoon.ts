/*
 * Expresses the afternoon slump post as an exported object of strings and tags.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body follows the two halves of the description: first the clock, which dips even without
 * lunch, then the meal that deepens it. That is why the changes aim at lunch and only plan around
 * the rest. The medical checks come last, for those whom good sleep and a sensible lunch did not
 * help.
 */
export const energyCrashAfternoon: PostSource = {
  slug: 'energy-crash-afternoon',
  title: 'The three o’clock wall',
  category: 'Metabolic Health',
  tags: ['Energy', 'Lunch', 'Sleep'],
  published: '2023-04-07',
  description: 'Half of it is your clock. The other half is on your plate.',
  text: `
Between one and four, alertness dips in nearly everyone, even in people who skipped lunch. It is part of the daily rhythm, and in warm countries they made a custom of it.

Lunch can turn the dip into a wall. A large meal of white bread, pasta or rice sends glucose up and then down, just as the clock runs low. In the evening you notice only that you bought a cookie.

Try three changes for a week. Eat two thirds of your usual lunch, and put more protein into it. Walk for ten minutes before you sit down again. Save the hard thinking for the morning, and give the afternoon to people, errands and mail.

Light helps as well, and so does cold water in the face. Coffee after two is a loan from the night.

If the wall is there every day after good sleep and a sensible lunch, have your iron, thyroid and B12 checked, and ask whether you snore.
`,
};
