/*
 * Offers a Lab Tests post on low iron stores, sharing its biomarker string with the post on high
 * ferritin.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One tag uses double quotes because it contains an apostrophe, which would end a single-quoted
 * string. The text turns on two cutoffs: a ferritin of 20 passes a lab limit of 15 yet lies below
 * the 30 at which many doctors treat. The warning about children belongs with the dosing advice.
 */
export const ferritinAndEnergy: PostSource = {
  slug: 'ferritin-and-energy',
  title: 'Ferritin: when tiredness has a number',
  category: 'Lab Tests',
  tags: ['Iron', 'Energy', "Women's health"],
  biomarker: 'Ferritin',
  published: '2025-09-23',
  description: 'What your iron stores say about your energy.',
  text: `
Ferritin tells how much iron you have in store. The store can be almost empty long before you are anemic, and that alone can make you tired, breathless on stairs, cold, or restless in the legs at night.

Labs often call 15 normal. Many doctors begin to treat below 30, some below 50 if there are symptoms.

Women with heavy periods, people who give blood, runners and those who eat no meat run low most often. In men, and after menopause, a low value needs a search for the cause, because it can be a slow bleeding in the gut.

Do not take iron on a guess. If you need it, one tablet every other day is taken up better than one a day and is kinder to the stomach. Orange juice helps. Coffee, tea and milk get in the way. Test again after three months. Lock the bottle away: a few iron tablets can poison a small child.
`,
};
