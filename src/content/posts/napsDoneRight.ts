/*
 * Exports the article on napping as a typed object, its one-line description compressing the rules
 * for length, hour and alarm that the body gives reasons for.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The coffee tip works because two times match: caffeine needs 20 minutes, and the description
 * sets the nap at twenty. The category holds a bare ampersand, not an HTML entity.
 */
export const napsDoneRight: PostSource = {
  slug: 'naps-done-right',
  title: 'The art of the nap',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Energy', 'Work'],
  published: '2023-07-24',
  description: 'Twenty minutes, before three, with an alarm.',
  text: `
A short nap makes you more alert for two or three hours, and pilots are taught to take one. Keep it short and you stay in light sleep. After forty minutes you sink deeper, and being woken from there feels like being dug up.

Early afternoon is the natural time. The body's clock has a dip at about two, whether you had lunch or not. Later naps steal from the night.

Some drink a cup of coffee right before they lie down. Caffeine needs 20 minutes to work, so it wakes you as the alarm rings. It sounds silly and has been tested on tired drivers, with success.

If you need a nap every day although you sleep enough, look for a reason. Snoring with pauses is one, low iron another. And long naps of over an hour are linked with more diabetes, perhaps as a sign of poor nights rather than as their cause.
`,
};
