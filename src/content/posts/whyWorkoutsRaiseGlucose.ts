/*
 * Tells why glucose can climb during hard exercise, as a constant made of listing fields and an
 * article body, with no code that runs on them.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The order of events carries the explanation: the liver releases more than is burned, then the
 * emptied muscles take it in. The closing warning depends on this, because a correction during the
 * rise adds to an uptake that is still to come.
 */
export const whyWorkoutsRaiseGlucose: PostSource = {
  slug: 'why-workouts-raise-glucose',
  title: 'Why a hard workout can raise your glucose',
  category: 'Exercise',
  tags: ['Exercise', 'Adrenaline', 'HIIT'],
  published: '2025-08-19',
  description: 'The rise after sprints is not what it looks like.',
  text: `
You sprint up a hill without having eaten, and your line sprints with you. It seems unfair.

When muscles call for fuel at once, adrenaline tells the liver to open its store. The liver is generous and sends more than is burned. For half an hour or an hour there's too much on the road. Then the muscles, which have empty shelves now, take it in.

Heavy lifting, intervals, races and the first cold minutes in a lake do it. Long, easy efforts do the opposite and bring the line down.

There's no reason to avoid hard training. Over the next day, the same workout makes cells take up glucose more easily, and that's what counts. If you want a softer landing, cool down for ten minutes at an easy pace.

With type 1 diabetes these highs need a plan, because a correction can end in a low at night.
`,
};
