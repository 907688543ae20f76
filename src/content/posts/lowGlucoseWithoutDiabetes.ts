/*
 * Tells a true low from a rapid fall in glucose, and sends readers on certain medicines away
 * before giving any other advice.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The first paragraph must stay first: people on insulin need sugar at once, while the later
 * advice prefers an apple with nuts to candy. The example falls from 160 to 80, a drop of 80 in an
 * hour, yet ends well above the 55 used for real lows. That gap is the point of the article.
 */
export const lowGlucoseWithoutDiabetes: PostSource = {
  slug: 'low-glucose-without-diabetes',
  title: 'Shaky before lunch',
  category: 'Metabolic Health',
  tags: ['Lows', 'Appetite', 'Spikes'],
  published: '2024-05-03',
  description: 'Do you have low blood sugar, or just a fast fall?',
  text: `
If you take insulin or pills that cause lows, none of this is for you: when you feel shaky, take 15 grams of sugar first and think afterwards.

After a sweet breakfast, some people feel trembling, hungry and irritable at eleven. They call it a low. When they measure, the glucose is often 80, which is perfectly normal. What they feel is the speed: from 160 to 80 in an hour sets off the same alarm.

In a study with over a thousand people, those with the deepest dips two to three hours after a meal were hungrier and ate some 300 calories more during the day.

The cure is upstream. A breakfast with protein and fiber makes a lower hill, and there is no cliff without a hill. If you do feel shaky, an apple with nuts beats candy, which only starts the ride again.

Real lows, under 55 with confusion or sweating that sugar ends at once, are rare without diabetes medicine. They need a doctor. After stomach surgery they are more common. And if a sensor shows them only at night, you may have been lying on it.
`,
};
