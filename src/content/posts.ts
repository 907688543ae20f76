import { breakfastWithoutACrash } from './posts/breakfastWithoutACrash';
import { cholesterolBeyondLdl } from './posts/cholesterolBeyondLdl';
import { fiveMinutesOfCalm } from './posts/fiveMinutesOfCalm';
import { fructoseAndYourLiver } from './posts/fructoseAndYourLiver';
import { inflammationTest } from './posts/inflammationTest';
import { readALabel } from './posts/readALabel';
import { sleepAndHunger } from './posts/sleepAndHunger';
import { startSmall } from './posts/startSmall';
import { strengthAndInsulin } from './posts/strengthAndInsulin';
import { walkAfterMeals } from './posts/walkAfterMeals';
import { whatHba1cMeans } from './posts/whatHba1cMeans';
import { whatYourSpikesTell } from './posts/whatYourSpikesTell';
import { postsOf } from './writing/postsOf';

/** The posts of the blog that the library knows, and their slugs by category. */
export const { posts, categories } = postsOf([
  whatYourSpikesTell,
  walkAfterMeals,
  strengthAndInsulin,
  readALabel,
  fructoseAndYourLiver,
  cholesterolBeyondLdl,
  sleepAndHunger,
  fiveMinutesOfCalm,
  startSmall,
  whatHba1cMeans,
  breakfastWithoutACrash,
  inflammationTest,
]);
