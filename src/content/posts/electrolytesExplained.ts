/*
 * Combines the electrolyte post with its biomarker, potassium, in a single literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Urgency has two levels that must not be merged: headache and nausea with low sodium mean a
 * doctor the same day, while confusion, a seizure or great sleepiness mean 911. High potassium is
 * built alike, and the false alarm there never replaces the call, since only a second sample can
 * tell. The praise of potassium-rich food holds for healthy kidneys only, so its last sentence has
 * to stay with it.
 */
export const electrolytesExplained: PostSource = {
  slug: 'electrolytes-explained',
  title: 'Sodium, potassium and the rest',
  category: 'Lab Tests',
  tags: ['Minerals', 'Kidneys', 'Blood pressure', 'Sodium'],
  biomarker: 'Potassium',
  published: '2024-03-11',
  description: 'The narrowest normal ranges in your body, and the ones it defends best.',
  text: `
Sodium decides how much water there is, potassium how nerves and heart fire. Kidneys correct both within hours. So a wrong value seldom comes from one salty dinner.

**Low sodium** usually means too much water: from a long race with a cup at every stand, or from water pills and some antidepressants. With headache and nausea then, see a doctor the same day. With confusion, a seizure or great sleepiness, call 911.

**High potassium** can stop a heart. It occurs with weak kidneys and with some blood pressure medicines, and salt substitutes add to it. Often, though, it is a false alarm, because cells broke while the blood was drawn. Only a second sample can tell, so call your doctor the same day. With weakness, an uneven pulse or fainting, call 911.

**Low potassium** makes muscles weak and can make glucose rise, because the pancreas needs it to release insulin.

Food with potassium lowers blood pressure: beans, potatoes, spinach, yogurt, bananas. With healthy kidneys you can hardly eat too much of it. With sick ones, or with medicines that hold potassium back, ask first.
`,
};
