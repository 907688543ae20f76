import type { PostSource } from '@/content/writing/postsOf';

export const whyWorkoutsRaiseGlucose: PostSource = {
  slug: 'why-workouts-raise-glucose',
  title: 'Why a hard workout can raise your glucose',
  category: 'Exercise',
  published: '2025-08-19',
  minutes: 4,
  description: 'The rise after sprints is not what it looks like.',
  text: 'When muscles call for fuel at once, adrenaline tells the liver to release its stored sugar. Your line climbs although you have eaten nothing, and it settles within an hour or two. This is no reason to avoid intervals or heavy lifting. Over the following day the same workout makes your cells take up glucose more easily.',
};
