/*
 * Exports one post as a typed object: metadata fields first, then an article in
 * question-and-answer form. The import is type-only, so it is erased at build time and this module
 * loads nothing from postsOf at run time.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title promises six questions, and the text has six bold ones, so adding or dropping a
 * question means changing the title too. The emergency line at the end stands outside that count.
 * It has a paragraph of its own because a blank line separates it from the last answer.
 */
export const statinsQuestions: PostSource = {
  slug: 'statins-questions',
  title: 'Six questions about statins',
  category: 'Heart Health',
  tags: ['Medicines', 'Cholesterol', 'Safety'],
  published: '2021-11-15',
  description: 'The most studied pills of all, and the most argued about at dinner.',
  text: `
**What do they do?** The liver makes less cholesterol and pulls more LDL out of the blood. It falls by 30 to 50 percent.

**Who needs them?** Nearly everyone who has had a heart attack or a stroke from a clot, most people with diabetes past forty, and others according to their risk.

**Do they hurt muscles?** Sometimes. When people took statin and placebo without knowing which, nine tenths of the complaints came with the placebo as well. A lower dose or another statin usually solves it.

**Do they cause diabetes?** They bring it forward a little in people close to it. They prevent several heart attacks for each such case.

**Can I eat grapefruit?** Not with simvastatin or lovastatin, and little of it with atorvastatin. With others, yes.

**For how long?** Plaques grow over decades, so protection takes years as well. Stopping after a heart attack is dangerous. Talk first, always. If you are pregnant or would like to be, call your doctor about it now.

Brown urine with strong muscle pain is rare, and an emergency.
`,
};
