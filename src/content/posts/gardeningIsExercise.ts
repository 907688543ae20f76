/*
 * Records an Exercise post on garden work, tagged by season and setting, that covers benefits,
 * protecting the back and options without a garden.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body separates moderate from hard work, and the comparison with tennis in the description
 * applies to digging, not to weeding. The advice on the back limits load and time together:
 * half-full cans, one in each hand, and a new task every 20 minutes, so an hour holds three.
 */
export const gardeningIsExercise: PostSource = {
  slug: 'gardening-is-exercise',
  title: 'An hour in the garden',
  category: 'Exercise',
  tags: ['Outdoors', 'Movement', 'Seasons'],
  published: '2024-02-23',
  description: 'Digging burns as much as doubles tennis, and there are tomatoes at the end.',
  text: `
Raking, weeding and planting are moderate work, shoveling and turning soil are hard work. Half an hour of either meets the daily goal, with squats, lifting and carrying thrown in free of charge. People who garden eat more vegetables too, and not only because they have them: whoever has watered a pepper for three months eats it.

Protect your back. Kneel instead of bending, carry half-full cans, one in each hand, and change the task every 20 minutes. The first warm weekend in spring fills more waiting rooms than all the races in town.

No garden? A balcony holds herbs and cherry tomatoes, and community plots come with neighbors who know things.

Look at your sensor after a morning outside. Hours of light work often give the flattest line of the week, flatter than a hard workout, and you were thinking about beans.
`,
};
