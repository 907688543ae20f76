import type { PostSource } from '@/content/writing/postsOf';

export const stepsThroughTheDay: PostSource = {
  slug: 'steps-through-the-day',
  title: 'Steps that count are spread through the day',
  category: 'Exercise',
  published: '2025-06-24',
  minutes: 3,
  description: 'Why four short walks beat one long one for your line.',
  text: 'Sitting for hours slows the uptake of glucose, even in people who train in the evening. Getting up for two to five minutes every half hour lowers the rise after meals. Take calls on your feet, park further away, climb the stairs. The total matters, and so does how long you sit in between.',
};
