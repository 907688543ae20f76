/*
 * Presents the post on supplements sold for glucose, weighing the evidence for each before turning
 * to product quality and cautions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Five names are bold in the text, while the description mentions three of them and the tags two.
 * These are separate strings that nothing here keeps in step, so renaming or removing a supplement
 * means editing each place by hand. The final paragraph holds the warning about combining them
 * with diabetes medicine.
 */
export const supplementsThatPromise: PostSource = {
  slug: 'supplements-that-promise',
  title: 'Supplements that promise lower glucose',
  category: 'Nutrition',
  tags: ['Supplements', 'Science', 'Safety', 'Berberine', 'Psyllium'],
  published: '2024-12-09',
  description: 'Berberine, chromium, bitter melon. Where is the proof?',
  text: `
**Berberine** has the most behind it. In trials, mostly small and from China, it lowered glucose noticeably in type 2 diabetes. It also upsets the stomach, changes how the body handles many medicines, and must not be taken in pregnancy.

**Chromium** helps those who lack it, and nearly nobody does. **Bitter melon** and **gymnema** have few good trials. **Psyllium**, plain fiber from a husk, is dull and works: before meals it lowers both glucose and LDL.

Supplements are not tested before they are sold. Some "natural" glucose pills were found to contain real diabetes drugs in unknown amounts. Look for a seal from an independent lab such as USP or NSF.

If you try one, try only one, tell your doctor, and compare two weeks before with two weeks after. If you take medicine for diabetes, don't add any of them on your own. Together they can push you too low.
`,
};
