/*
 * Contributes the article on recovery between workouts, one object literal whose body runs from
 * the reason for a pause to a weekly number.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The apostrophes in the description are typographic ones, because a straight one would end the
 * single-quoted string. The body sits in backticks and uses straight ones, so a search for "don't"
 * typed one way can miss the other.
 */
export const restDays: PostSource = {
  slug: 'rest-days',
  title: 'What happens on a rest day',
  category: 'Exercise',
  tags: ['Recovery', 'Muscle', 'Sleep'],
  published: '2022-03-22',
  description: 'You don’t get stronger in the gym. You get stronger on the sofa.',
  text: `
Training breaks things: it tears tiny fibers, drains stores and tires nerves. In the 24 to 72 hours that follow, the body repairs them and builds a bit more than there was before, in case you do it again. Without the pause there is only the tearing.

Signs that you need one: the same weight feels heavier, your resting pulse is five or more beats above normal, you sleep badly though you are tired, or you are rude to people you like.

Rest does not mean lying still. A walk, easy cycling or gardening keeps blood flowing and glucose steady. Eat as usual. Many people cut their food on such days and then wonder why Tuesday is hard. Protein matters as much as on training days.

Two or three such days a week suit most of us. If you take none, make it one, and put it in the calendar like an appointment.
`,
};
