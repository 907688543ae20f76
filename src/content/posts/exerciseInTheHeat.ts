/*
 * Supplies one Exercise post as a constant object, with its metadata and its whole body in one
 * record. The import is type-only, so it is erased on compile and the module loads nothing at run
 * time.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The weighing advice needs its two numbers together: at 150 pounds, two percent is 3 pounds, or
 * about 3 pints not drunk. The ten days in the description lie inside the one to two weeks of the
 * text, so change both together.
 */
export const exerciseInTheHeat: PostSource = {
  slug: 'exercise-in-the-heat',
  title: 'Moving on hot days',
  category: 'Exercise',
  tags: ['Summer', 'Hydration', 'Safety'],
  published: '2021-11-23',
  description: 'Your body needs about ten days to learn the heat. Give them to it.',
  text: `
In the first warm week the same run costs more heartbeats, because blood is needed in the skin as well as in the legs. After one to two weeks you sweat earlier, lose less salt, and the pulse comes down. Until then, cut your pace by a tenth and go out before nine.

Weigh yourself before and after an hour. Each pound you have lost is a pint of water that you did not drink. Up to two percent of your weight is fine. For less than an hour water is enough, and for longer efforts take some salt.

Stop when you feel chilly, dizzy or sick. Somebody who is confused in the heat needs an ambulance and cold water all over, at once.

Keep your phone, your sensor's reader and above all insulin out of the sun. At 86 °F insulin begins to spoil. And a hot shower can make a sensor read wrong for a few minutes.
`,
};
