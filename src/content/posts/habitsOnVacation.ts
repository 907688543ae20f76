/*
 * Contains the article that advises keeping a single habit during a vacation, as metadata plus
 * body text in one exported constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title, the description and the body all rest on the number one. The walk, the hotel protein
 * and the push-ups are alternatives joined by "or", so rewriting them as a list of things to do
 * would contradict the title.
 */
export const habitsOnVacation: PostSource = {
  slug: 'habits-on-vacation',
  title: 'Keep one habit on vacation',
  category: 'Habits',
  tags: ['Travel', 'Planning', 'Fun'],
  published: '2023-03-13',
  description: 'Not five. One. It holds the place for the others.',
  text: `
Vacations are for eating late and doing nothing, and nobody loses their health in two weeks. What gets lost is the thread. After the second week, the morning walk at home feels like an invention of somebody else.

So choose one habit that travels well. A walk after dinner is perfect: you see the town, there's ice cream on the way, and it does its work under the ice cream. Or protein at the hotel breakfast, which is the easiest in the world, since somebody else cooked the eggs. Or ten push-ups beside the bed.

Let go of the rest on purpose, and say it aloud: "This is not part of these two weeks." Whatever you gave permission for does not feel like failure.

On the day you come home, go shopping before you unpack. With food in the fridge, Monday begins by itself. An empty one orders pizza.
`,
};
