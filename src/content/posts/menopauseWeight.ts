/*
 * Sets out why fat moves to the belly around menopause and which habits answer it, then places
 * hormone therapy in proportion.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The advice follows from muscle loss, so lifting and protein come before any talk of eating less.
 * At three meals, 25 to 30 grams each make 75 to 90 a day. The benefit of therapy is limited to
 * most healthy women under 60 with symptoms; shortening that sentence would widen the claim.
 */
export const menopauseWeight: PostSource = {
  slug: 'menopause-weight',
  title: 'Why the belly comes with menopause',
  category: 'Hormones',
  tags: ['Menopause', 'Weight', 'Muscle'],
  published: '2022-06-06',
  description: 'You eat as always. The zipper disagrees.',
  text: `
Around the last period, women gain about a pound and a half a year. Most of that is age, not hormones. But falling estrogen changes where fat goes, from the hips to the belly, and it takes away muscle and sleep at the same time.

So the old recipe of eating less often makes it worse, because it costs even more muscle. Turn it around. Lift weights twice a week, heavy enough that ten are hard. Eat 25 to 30 grams of protein at each meal. Walk after dinner. Treat the nights as seriously as the days: a cool room, little alcohol, help for hot flashes.

Hormone therapy is no weight-loss drug. It can reduce belly fat slightly, protects bones, and is the best treatment for flashes. For most healthy women under 60 who suffer from symptoms, the benefits outweigh the risks.

And be fair to yourself. A few pounds at 55 are not an illness. A waist that grows each year is a reason to act.
`,
};
