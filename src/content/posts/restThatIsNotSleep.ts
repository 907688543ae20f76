/*
 * Carries the post about tiredness that sleep does not cure, with its metadata and full text in a
 * single exported value.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The last paragraph sets the limit of the advice: after two weeks without recovery it sends the
 * reader to a doctor, and it names a number for a crisis. Keep it when shortening the text, since
 * an excerpt taken from the top would lose exactly that part.
 */
export const restThatIsNotSleep: PostSource = {
  slug: 'rest-that-is-not-sleep',
  title: 'Rest that is not sleep',
  category: 'Sleep & Stress',
  tags: ['Recovery', 'Stress', 'Work'],
  published: '2024-09-30',
  description: 'You slept eight hours and still feel empty. Maybe it wasn’t sleep that was missing.',
  text: `
Tiredness has flavors. A body that has carried boxes needs to lie down. A head full of decisions needs an hour in which somebody else decides. Eyes that have read since eight need distance, and after a day among people you may need a door that closes. After a week alone, you need the people.

Ask what you did too much of, and do the opposite. The surgeon gardens, the gardener reads, the teacher is silent.

Scrolling feels like rest because you sit still, but it uses up exactly what the office has used up: attention. Try ten minutes without any input. Lie on the floor, put your legs on the sofa, and listen to the house.

When nothing restores you for more than two weeks, and things that you loved leave you cold, see a doctor. Depression, a weak thyroid and low iron can all look like tiredness. If you think of harming yourself, call or text 988 now.
`,
};
