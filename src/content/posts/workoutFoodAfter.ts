/*
 * Answers whether protein must follow training at once, in an object that joins a summary for
 * listings with the full text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The general rule comes first and its exceptions after it: a meal two or three hours before
 * training makes the next one early enough, which does not hold for someone who trains before
 * breakfast. The 20 to 30 grams of protein are an addition to the carbs, not a replacement.
 */
export const workoutFoodAfter: PostSource = {
  slug: 'workout-food-after',
  title: 'After the workout: is there a window?',
  category: 'Exercise',
  tags: ['Protein', 'Recovery', 'Meals'],
  published: '2023-12-11',
  description: 'It is less a window than a garage door. You have hours.',
  text: `
Gyms used to teach that protein must be swallowed within 30 minutes or the work was wasted. When scientists looked at all the trials together, the total of the day counted, and the clock hardly did. If you ate within two or three hours before training, the next normal meal is early enough.

There are exceptions. Whoever trains before breakfast should eat soon after it. And who trains twice in one day needs carbs quickly, because the stores must be full again by evening.

For the rest of us it is a matter of choosing well. Muscles soak up sugar now, so this is the best moment for the rice or the fruit that makes your line jump at other times. Add 20 to 30 grams of protein: chili with beans, eggs on toast, or yogurt with a banana.

A recovery drink with 40 grams of sugar is made for people who just ran 15 miles. Were you one of them?
`,
};
