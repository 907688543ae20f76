/*
 * Contributes a lab post as static data, running from how crystals form to what raises the level,
 * what is still disputed, and how to lose weight without an attack.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 6.8 border marks where crystals can form, not where gout is certain, so 7.2 is a risk and
 * not a diagnosis; the wording "can" has to survive edits. The advice to see a doctor sits in the
 * first paragraph because a hot joint may be infected.
 */
export const uricAcidAndGout: PostSource = {
  slug: 'uric-acid-and-gout',
  title: 'Uric acid: gout and a bit more',
  category: 'Lab Tests',
  tags: ['Fructose', 'Kidneys', 'Joints'],
  biomarker: 'Uric acid',
  published: '2022-10-03',
  description: 'Kings had it from feasts. We get it from soda.',
  text: `
Uric acid is left over when the body breaks down purines, which are in every cell. The kidneys clear it away, unless there is too much or they are busy with insulin. Above 6.8 milligrams per deciliter it can form crystals. If they settle in a toe, you will know at two in the morning. See a doctor that day the first time, or whenever you have a fever: a hot, red joint can also be infected.

Fructose is special: no other sugar makes uric acid as it is used. In long studies, people who drank two sweet sodas a day had gout almost twice as often. Beer and organ meat raise it as well. Cherries, coffee, low-fat dairy and plain water go with fewer attacks.

High values often come together with high blood pressure and insulin resistance. Whether uric acid causes these or only travels with them is still disputed.

Lose weight slowly if you have gout. Crash diets and long fasts push the level up and can set off an attack. After a second one, ask about medicine. It works well and is taken for years.
`,
};
