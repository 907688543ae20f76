/*
 * Packs the article on taking blood samples at home, with its step-by-step instructions, into an
 * importable object.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The steps are in working order, since warming has to come before the prick and wiping before
 * collecting. Step five also limits the day of the prick: a sample sent the same day can't be
 * taken just before a weekend. No biomarker is set, as several tests are discussed.
 */
export const homeBloodTests: PostSource = {
  slug: 'home-blood-tests',
  title: 'Is a finger prick at home good enough?',
  category: 'Lab Tests',
  tags: ['Labs', 'Home tests', 'Planning'],
  published: '2024-12-20',
  description: 'For some values yes, if you do it like a professional.',
  text: `
HbA1c and lipids from a few drops of blood agree well with a normal draw, provided that the sample is good. Potassium, insulin and many hormones are more delicate. They suffer when drops are squeezed out or the envelope lies in a hot mailbox.

How to get a good sample:

1. Drink two glasses of water half an hour before.
2. Warm your hand under the tap and let it hang.
3. Prick the side of the ring finger, not the tip.
4. Wipe off the first drop. Then let them fall, and don't press near the wound.
5. Send it on the same day, never before a weekend.

If a result surprises you, have it repeated from a vein before you change anything.

Look for a laboratory with a CLIA certificate. And ask yourself beforehand what you will do with the answer. A test without a plan is only an expensive way to worry.
`,
};
