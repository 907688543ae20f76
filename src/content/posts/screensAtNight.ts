/*
 * Offers the article on phones before bed as a static record, arguing in its body that content
 * matters more than color.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Three things" covers the phone in another room, the ceiling lights, and a screen choice that
 * ends, spread over several sentences without list marks. The ampersand in the category is a bare
 * character, so it needs encoding in a URL query, where it would separate parameters.
 */
export const screensAtNight: PostSource = {
  slug: 'screens-at-night',
  title: 'Is it the blue light?',
  category: 'Sleep & Stress',
  tags: ['Screens', 'Sleep', 'Light'],
  published: '2024-10-07',
  description: 'Partly. Mostly it is the next episode.',
  text: `
Bright evening light delays melatonin, the signal for night, and blue light does so most. But a phone is dim next to a kitchen lamp, and when researchers tested night modes that turn the screen orange, people slept no better with them.

What keeps you awake is what you read. News, work and endless videos raise the pulse and push back the moment at which you decide to sleep. It is a question of time more than of color.

Three things work better than a filter. Charge the phone in another room, and buy an alarm clock for ten dollars. Turn off the ceiling lights an hour before bed. If you cannot do without a screen, choose something that ends: one episode, of a series that you have seen before.

Those who wear a sensor can let the alarms through and silence all the rest. Every phone has a sleep mode for exactly this.
`,
};
