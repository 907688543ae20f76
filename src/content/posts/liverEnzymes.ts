/*
 * Provides the article on liver enzymes, tied to a lab value by its biomarker field, and moves
 * from harmless causes to the signs that need quick help.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Urgency rises through the last paragraph: days for a high value, the same day for symptoms, at
 * once for an overdose even without symptoms. With an upper limit of 40, the first step begins
 * above 120. The weight goals are shares: at 200 pounds, seven percent is 14 pounds and ten
 * percent is 20.
 */
export const liverEnzymes: PostSource = {
  slug: 'liver-enzymes',
  title: 'ALT, AST and a tired liver',
  category: 'Lab Tests',
  tags: ['Liver', 'Sugar', 'Alcohol', 'AST', 'Fatty liver'],
  biomarker: 'ALT',
  published: '2023-03-16',
  description: 'When liver cells suffer, they leak. These tests measure the puddle.',
  text: `
ALT lives mostly in the liver, AST in muscles too. That is why a hard workout can raise AST, and ALT a little, for up to a week. Tell your doctor if you ran a marathon on Sunday.

The commonest cause of a mild rise is fat in the liver. About one adult in three has it. It comes from too much sugar and too many calories, from alcohol, or both, and from insulin resistance. You feel nothing.

The good news is how fast a liver forgives. Losing seven percent of your weight clears much of the fat, and losing ten can even undo scars. Sweet drinks are the first thing to leave out, since the liver turns their fructose into fat. Coffee, for once, is on your side.

Values over three times the upper limit need a doctor within days. Yellow eyes, dark urine or strong pain under the right ribs need one the same day. If you took more acetaminophen than the label allows, call Poison Control at 1-800-222-1222 at once, even if you feel well. The liver shows it only days later.
`,
};
