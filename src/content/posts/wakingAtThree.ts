/*
 * Keeps a sleep post as a plain constant, covering the clock, getting out of bed, simple causes,
 * and finally lows in people who take glucose-lowering medicine.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The last paragraph has two branches with different orders. Readers on insulin or such pills take
 * 15 grams of sugar first and check afterwards, while others look at the sensor first. Merging the
 * sentences would lose that difference, and the note on pressing belongs to the sensor branch.
 */
export const wakingAtThree: PostSource = {
  slug: 'waking-at-three',
  title: 'Awake at three',
  category: 'Sleep & Stress',
  tags: ['Insomnia', 'Stress', 'Habits', 'Sleeplessness'],
  published: '2022-11-18',
  description: 'Waking up is normal. Staying awake can be unlearned.',
  text: `
Everyone surfaces several times a night, mostly without noticing. It becomes a problem when you look at the clock and begin to calculate. So turn it to the wall.

If you still lie awake after what feels like twenty minutes, get up. Sit somewhere warm and dim, read something mild, and go back when your eyes close. It seems wrong, but it teaches the brain again that a bed is for sleeping and not for thinking. This rule is part of a therapy for insomnia that works better than pills in the long run, and there are good apps for it.

Check the simple causes as well. Wine wears off at about three and wakes you. So does a full bladder or a hot room.

If you take insulin or pills that cause lows and wake up sweating or shaky, take 15 grams of sugar at once, and then check your glucose. Others who suspect a low can ask their sensor. But press on it while you sleep, and it may show a low that does not exist.
`,
};
