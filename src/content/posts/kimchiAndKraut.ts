/*
 * Presents fermented food as a daily habit, going from a trial through shopping advice and a home
 * recipe to the cautions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Salt is given as a share of weight so that it scales: 1,000 grams of cabbage need 20 grams. The
 * description's fridge-or-shelf rule rests on the second paragraph, where heating explains why
 * room-temperature jars hold no live bacteria. The warning about pregnancy and weak immunity
 * belongs to kombucha, so move the two together.
 */
export const kimchiAndKraut: PostSource = {
  slug: 'kimchi-and-kraut',
  title: 'Something sour every day',
  category: 'Foods',
  tags: ['Fermentation', 'Gut', 'Vegetables', 'Kimchi', 'Sauerkraut'],
  published: '2024-01-08',
  description: 'Live cultures sit in the fridge of the shop, not on the shelf.',
  text: `
In a Stanford trial, adults ate six servings of fermented food a day for ten weeks: yogurt, kefir, kimchi, kombucha. The variety of bacteria in their gut grew, and 19 markers of inflammation went down. It was a small study of healthy people, but the direction was clear.

You need not start with six. A forkful of sauerkraut beside lunch is a beginning. Jars that stand at room temperature have been heated, which kills the bacteria, so look among the cold ones for "raw" or "live cultures". Vinegar pickles are tasty, but they are not fermented.

Cabbage and salt are all it takes to make your own: two percent salt by weight, pressed under its juice for two weeks.

Mind the sodium if your blood pressure is high. And kombucha can hold as much sugar as lemonade, so read the bottle. It also has a little alcohol and live yeast: leave it out in pregnancy or with a weak immune system.
`,
};
