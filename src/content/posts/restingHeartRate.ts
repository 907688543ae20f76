/*
 * Describes what a resting pulse can tell, in an article object whose body goes from normal ranges
 * through trends to the signs that need a doctor.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Two kinds of numbers stand side by side, fixed limits and shifts from one's own level. Someone
 * who usually has 62 should take notice at 67 to 72, although both lie well inside the 60 to 100
 * called normal. Editing one set does not update the other.
 */
export const restingHeartRate: PostSource = {
  slug: 'resting-heart-rate',
  title: 'What your resting pulse says',
  category: 'Heart Health',
  tags: ['Heart rate', 'Fitness', 'Wearables', 'Pulse'],
  published: '2024-08-19',
  description: 'Sixty or seventy-five? The trend knows more than the number.',
  text: `
A trained heart moves more blood with each beat and so needs fewer of them. Between 60 and 100 a minute is called normal, though most healthy adults lie between 55 and 80. Athletes can be at 45 and feel splendid.

Take it before you get up, or let your watch do it while you sleep. Over months, it falls when you get fitter, by perhaps five beats in a season.

Over days, it is an early reporter. Five to ten beats above your usual level can mean a cold on its way, too much training, too little water, alcohol, stress or the second half of your cycle. Rest, and look again.

See a doctor if you are above 100 at rest without a reason, or below 50 with dizziness. With chest pain, short breath or fainting, call 911. A pulse that has no rhythm at all may be atrial fibrillation, which can cause strokes. Treatment prevents most of them. Put two fingers on your wrist for half a minute, and tap along with your foot.
`,
};
