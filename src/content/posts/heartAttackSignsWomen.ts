/*
 * Presents the article on heart attack signs that are easily missed in women, including what to do
 * in an emergency.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One tag is in double quotes because it contains an apostrophe, which would end a single-quoted
 * string unless escaped. In the body, the aspirin advice depends on the operator's word and the
 * emergency number is the American one; both conditions matter if the text is shortened or
 * translated.
 */
export const heartAttackSignsWomen: PostSource = {
  slug: 'heart-attack-signs-women',
  title: 'Heart attacks do not always look like in films',
  category: 'Heart Health',
  tags: ['Emergency', "Women's health", 'Heart'],
  published: '2022-03-11',
  description: 'No hand on the chest, no fall. Sometimes it is a tired woman who feels sick.',
  text: `
Pressure in the chest is the most common sign, in women as in men. But women more often have others with it, or instead: shortness of breath, nausea, pain in the back, the neck or the jaw, cold sweat, a tiredness that came from nowhere. People with diabetes may feel very little, because the nerves are damaged.

Women wait longer before they call, and they are sometimes sent home. So say the words: "I think this could be my heart."

Call 911 if such signs last for more than a few minutes, or go and come back. Do not drive yourself. Chew a regular aspirin if the operator tells you to. Unlock the door.

Some risks are those of women alone: high pressure or diabetes in pregnancy, and an early menopause. Lupus, which is rare in men, is another. Tell your doctor about them even twenty years later.

Would you rather be embarrassed in an emergency room or polite at home? Be embarrassed. Every cardiologist prefers it.
`,
};
