/*
 * Represents a Lab Tests post bound to the GGT biomarker, treating the value as one clue among
 * several and not as proof of drinking.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The advice to look at all four counts GGT itself with ALT, triglycerides and the waist, so
 * adding a marker means changing that number. The warning about stopping suddenly must stay ahead
 * of the eight-week trial, because that trial is meant for everyone except heavy daily drinkers,
 * for whom a sudden stop can cause seizures.
 */
export const ggtAQuietSignal: PostSource = {
  slug: 'ggt-a-quiet-signal',
  title: 'GGT, the forgotten liver test',
  category: 'Lab Tests',
  tags: ['Liver', 'Alcohol', 'Diabetes'],
  biomarker: 'GGT',
  published: '2023-10-06',
  description: 'It is cheap and sensitive. It also talks about more than drinking.',
  text: `
Many people first hear of GGT when a doctor asks how much they drink. It does rise with alcohol and takes two to six weeks to fall once you stop. But teetotalers can have high values. Fat in the liver, some medicines for epilepsy, smoking and blocked bile ducts all raise it.

What makes it interesting is the future. In large groups, people in the upper part of the normal range develop type 2 diabetes more often than those at the bottom, years before their glucose changes. GGT seems to notice when cells are under strain.

One high value proves little. Look at it together with ALT, triglycerides and your waist. If all four are up, your liver is probably storing fat.

If you drink a lot every day, do not stop overnight: that can cause seizures, and a doctor can make it safe. Everyone else can try this: eight weeks without alcohol and sweet drinks, with a walk every day, and then a second test. Few experiments on yourself have such a clear answer. If nothing moves, ask for an ultrasound.
`,
};
