import { airFryerSalmonBites } from './recipes/airFryerSalmonBites';
import { avocadoBakedEggs } from './recipes/avocadoBakedEggs';
import { avocadoRadicchioAndEndiveSalad } from './recipes/avocadoRadicchioAndEndiveSalad';
import { brazilNutCookieDoughBites } from './recipes/brazilNutCookieDoughBites';
import { buttermilkBiscuits } from './recipes/buttermilkBiscuits';
import { cashewMilk } from './recipes/cashewMilk';
import { chiaPudding } from './recipes/chiaPudding';
import { chocolateAlmondButterSmoothie } from './recipes/chocolateAlmondButterSmoothie';
import { choppedAvocadoChickenSalad } from './recipes/choppedAvocadoChickenSalad';
import { cocoaNutballs } from './recipes/cocoaNutballs';
import { coconutMilk } from './recipes/coconutMilk';
import { coldBrewCoffeeSmoothie } from './recipes/coldBrewCoffeeSmoothie';
import { cucumberTzatziki } from './recipes/cucumberTzatziki';
import { curriedMixedNuts } from './recipes/curriedMixedNuts';
import { dairyFreePesto } from './recipes/dairyFreePesto';
import { easyPoachedChicken } from './recipes/easyPoachedChicken';
import { easyVegetarianGazpacho } from './recipes/easyVegetarianGazpacho';
import { eggMuffins } from './recipes/eggMuffins';
import { fajitaBowl } from './recipes/fajitaBowl';
import { flaxMilk } from './recipes/flaxMilk';
import { flourlessFudgeBrownieInAMug } from './recipes/flourlessFudgeBrownieInAMug';
import { frenchCafeBreakfast } from './recipes/frenchCafeBreakfast';
import { garlicHummus } from './recipes/garlicHummus';
import { greenIsGoodSmoothie } from './recipes/greenIsGoodSmoothie';
import { recipesOf } from './writing/recipesOf';

/** The built-in recipes by their slugs. */
export const recipes = recipesOf([
  airFryerSalmonBites,
  avocadoBakedEggs,
  avocadoRadicchioAndEndiveSalad,
  brazilNutCookieDoughBites,
  buttermilkBiscuits,
  cashewMilk,
  chiaPudding,
  chocolateAlmondButterSmoothie,
  choppedAvocadoChickenSalad,
  cocoaNutballs,
  coconutMilk,
  coldBrewCoffeeSmoothie,
  cucumberTzatziki,
  curriedMixedNuts,
  dairyFreePesto,
  easyPoachedChicken,
  easyVegetarianGazpacho,
  eggMuffins,
  fajitaBowl,
  flaxMilk,
  flourlessFudgeBrownieInAMug,
  frenchCafeBreakfast,
  garlicHummus,
  greenIsGoodSmoothie,
]);
