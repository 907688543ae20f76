/*
 * Publishes the article on the omega-3 blood test as a typed object, which names its lab marker in
 * a field of its own beside the usual tags.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Here biomarker is set, which the neighboring posts leave out. The slug hyphenates the 3, so it
 * can't be derived mechanically from omega3Index. By the text's figures, 4 to 5 percent plus two
 * points gives 6 to 7.
 */
export const omega3Index: PostSource = {
  slug: 'omega-3-index',
  title: 'The omega-3 index',
  category: 'Lab Tests',
  tags: ['Fish', 'Heart', 'Supplements', 'Fish oil'],
  biomarker: 'Omega-3 index',
  published: '2022-10-12',
  description: 'Not how much fish you eat, but how much of it arrives.',
  text: `
The test looks at the walls of your red blood cells and tells what share of their fat is EPA and DHA, the two omega-3 fats from the sea. Since the cells live for months, last night's salmon does not change it.

Most Americans have 4 to 5 percent. Japanese often reach 8 or more. In studies, people above 8 die less often from heart disease than those below 4, although healthy habits come in groups and are hard to take apart.

Two meals of fatty fish a week add about two points within four months. A supplement with one gram of EPA and DHA together does about the same. Read the back of the bottle: "1,000 milligrams of fish oil" often means 300 of what you want.

High doses can disturb the heart's rhythm in some people. If you have had atrial fibrillation or take blood thinners, ask before you swallow more than a gram.

Test again after four months, not after four weeks.
`,
};
