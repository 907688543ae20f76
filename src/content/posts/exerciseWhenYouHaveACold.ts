/*
 * Exports an Exercise post that sorts symptoms by where they sit, then sets rules for rest, return
 * and urgent help.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description is only a teaser; the rule behind it, above or below the neck, stands in the
 * first paragraph. Keep the two levels of urgency apart when editing: a racing pulse at rest means
 * a doctor the same day, while chest pain or short breath means an emergency call.
 */
export const exerciseWhenYouHaveACold: PostSource = {
  slug: 'exercise-when-you-have-a-cold',
  title: 'Should you train with a cold?',
  category: 'Exercise',
  tags: ['Illness', 'Recovery', 'Safety'],
  published: '2024-02-28',
  description: 'Check your neck.',
  text: `
The old rule of sports doctors is quite good. Is everything above the neck, a runny nose or a scratchy throat? Then gentle movement is fine. Is it below, with a cough deep in the chest, aching limbs, fever or an upset stomach? Then stay home.

With fever the heart is working hard already, and some viruses can inflame it. Training through them has cost young athletes their lives. Wait until you have been free of fever for a day or two, and begin at half of your usual effort. After COVID, take a week of easy days, and see a doctor the same day if your pulse races at rest. If your chest hurts or you are short of breath, call 911.

An infection also raises glucose, at times before you notice the first sneeze. So an odd, high line on a normal day may be an early message. Sleep more, drink, eat soup, and do not judge your breakfast by that week.
`,
};
