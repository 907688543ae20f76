/*
 * Holds the fixed list of GLP-1 program stories, with the name of the blog page, a title and a
 * bundled picture for each. The order of the array is the order of the program, so moving an entry
 * changes it for whoever shows the list. A picture can also be looked up by slug alone; a slug
 * that is not in the list gives undefined, so the caller needs something to show instead.
 */
import adherence from '@/images/glp1-program/adherence.jpg';
import exercise from '@/images/glp1-program/exercise.jpg';
import fiber from '@/images/glp1-program/fiber.jpg';
import foodMealGuidance from '@/images/glp1-program/food-meal-guidance.jpg';
import guide from '@/images/glp1-program/guide.jpg';
import labsCgm from '@/images/glp1-program/labs-cgm.jpg';
import maintenance from '@/images/glp1-program/maintenance.jpg';
import medicationBasics from '@/images/glp1-program/medication-basics.jpg';
import plateaus from '@/images/glp1-program/plateaus.jpg';
import protein from '@/images/glp1-program/protein.jpg';
import sideEffects from '@/images/glp1-program/side-effects.jpg';
import sleepStress from '@/images/glp1-program/sleep-stress.jpg';
import tapering from '@/images/glp1-program/tapering.jpg';

/**
 * A slug must occur only once in the list: the picture lookup takes the first match, so a second
 * entry with the same slug would never give its picture.
 */
interface GLP1Story {
  /** Its page in the blog has the same name. */
  slug: string;
  title: string;
  /**
   * React Native turns an imported image file into a number that refers to the bundled asset,
   * which is why this is not a path.
   */
  image: number;
}

/** The stories of the program, in the order in which they help. */
export const GLP1_CURRICULUM: readonly GLP1Story[] = [
  { slug: 'glp1-program-your-journey', title: 'Your GLP-1 journey', image: guide },
  {
    slug: 'glp1-program-starting-out',
    title: 'Starting out: how your medication works',
    image: medicationBasics,
  },
  { slug: 'glp1-program-side-effects', title: 'Easing side effects', image: sideEffects },
  {
    slug: 'glp1-program-food-meal-guidance',
    title: 'What to eat when you eat less',
    image: foodMealGuidance,
  },
  { slug: 'glp1-program-protein', title: 'Protein protects your muscle', image: protein },
  { slug: 'glp1-program-fiber', title: 'Fiber for steady digestion', image: fiber },
  { slug: 'glp1-program-exercise', title: 'Strength on a GLP-1', image: exercise },
  { slug: 'glp1-program-sleep-stress', title: 'Sleep, stress, and appetite', image: sleepStress },
  { slug: 'glp1-program-labs-cgm', title: 'What your glucose and labs tell', image: labsCgm },
  { slug: 'glp1-program-adherence', title: 'Staying on schedule', image: adherence },
  { slug: 'glp1-program-plateaus', title: 'When the scale stands still', image: plateaus },
  { slug: 'glp1-program-maintenance', title: 'Keeping what you reached', image: maintenance },
  { slug: 'glp1-program-tapering', title: 'Tapering with a plan', image: tapering },
];

/** The built-in picture of a story, for whoever shows it elsewhere. */
export const getGLP1StoryImage = (slug: string): number | undefined =>
  GLP1_CURRICULUM.find((story) => story.slug === slug)?.image;
