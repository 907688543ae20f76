/*
 * Carries the cinnamon post as a constant object that other modules can import by name.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The advice on amounts depends on the kind: a daily sprinkle of cassia is fine, but teaspoons
 * call for Ceylon because of the coumarin. Keep amount and kind together when shortening. The
 * sugar swap needs no drug effect, since it works by leaving a teaspoon of sugar out.
 */
export const cinnamonClaims: PostSource = {
  slug: 'cinnamon-claims',
  title: 'Cinnamon and the claims about it',
  category: 'Foods',
  tags: ['Spices', 'Science', 'Supplements'],
  published: '2023-03-22',
  description: 'A good spice, a weak medicine, and one thing to know about the jar.',
  text: `
Some trials found that cinnamon capsules lower fasting glucose, others found nothing. The studies are small, use different kinds and rarely last longer than three months. If there is an effect, it is far smaller than that of a walk after dinner.

What cinnamon does well is replace sugar. It makes oats, yogurt and coffee taste sweeter than they are. Take out a teaspoon of sugar and put in half a teaspoon of cinnamon, and you have an effect that needs no study.

Now the jar. The common kind, cassia, contains coumarin, which can harm the liver in large amounts over time. A sprinkle a day is fine. If you eat it by the teaspoon, buy the milder Ceylon cinnamon, which has almost none. Capsules concentrate the matter, so tell your doctor about them, above all if you take other medicines that the liver must handle.
`,
};
