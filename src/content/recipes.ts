import { airFryerSalmonBites } from './recipes/airFryerSalmonBites';
import { almondFlourAirFryerOrOvenBagels } from './recipes/almondFlourAirFryerOrOvenBagels';
import { almondFlourPancakesWithBerryCompote } from './recipes/almondFlourPancakesWithBerryCompote';
import { asparagusSaladWithCaperHerbVinaigrette } from './recipes/asparagusSaladWithCaperHerbVinaigrette';
import { avocadoBakedEggs } from './recipes/avocadoBakedEggs';
import { avocadoRadicchioAndEndiveSalad } from './recipes/avocadoRadicchioAndEndiveSalad';
import { blanchedGreenBeansWithDukkah } from './recipes/blanchedGreenBeansWithDukkah';
import { brazilNutCookieDoughBites } from './recipes/brazilNutCookieDoughBites';
import { brusselsSproutsCaesarSalad } from './recipes/brusselsSproutsCaesarSalad';
import { buffaloBroccoliTahiniChickpeaWrap } from './recipes/buffaloBroccoliTahiniChickpeaWrap';
import { buttermilkBiscuits } from './recipes/buttermilkBiscuits';
import { carrotCakeCuffins } from './recipes/carrotCakeCuffins';
import { cashewMilk } from './recipes/cashewMilk';
import { cauliflowerNoPotatoSalad } from './recipes/cauliflowerNoPotatoSalad';
import { chiaPudding } from './recipes/chiaPudding';
import { chiaSeedCrackers } from './recipes/chiaSeedCrackers';
import { chickenSalad } from './recipes/chickenSalad';
import { chocolateAlmondButterSmoothie } from './recipes/chocolateAlmondButterSmoothie';
import { chocolateBananaBread } from './recipes/chocolateBananaBread';
import { chocolateChiaPudding } from './recipes/chocolateChiaPudding';
import { chocolatePeanutButterOvernightNoOats } from './recipes/chocolatePeanutButterOvernightNoOats';
import { choppedAvocadoChickenSalad } from './recipes/choppedAvocadoChickenSalad';
import { cocoaNutballs } from './recipes/cocoaNutballs';
import { coconutMilk } from './recipes/coconutMilk';
import { coldBrewCoffeeSmoothie } from './recipes/coldBrewCoffeeSmoothie';
import { copycatNutella } from './recipes/copycatNutella';
import { creamyLowCarbMashedPotatoAlternative } from './recipes/creamyLowCarbMashedPotatoAlternative';
import { cucumberTzatziki } from './recipes/cucumberTzatziki';
import { curriedMixedNuts } from './recipes/curriedMixedNuts';
import { dairyFreePesto } from './recipes/dairyFreePesto';
import { dukkah } from './recipes/dukkah';
import { easyPoachedChicken } from './recipes/easyPoachedChicken';
import { easyVegetarianGazpacho } from './recipes/easyVegetarianGazpacho';
import { eggMuffins } from './recipes/eggMuffins';
import { elenisGreekSalad } from './recipes/elenisGreekSalad';
import { fajitaBowl } from './recipes/fajitaBowl';
import { figProsciuttoAndBlueCheeseSalad } from './recipes/figProsciuttoAndBlueCheeseSalad';
import { flaxMilk } from './recipes/flaxMilk';
import { flourlessChocolateChipBlondies } from './recipes/flourlessChocolateChipBlondies';
import { flourlessFudgeBrownieInAMug } from './recipes/flourlessFudgeBrownieInAMug';
import { frenchCafeBreakfast } from './recipes/frenchCafeBreakfast';
import { garlicHummus } from './recipes/garlicHummus';
import { garlicZucchiniBitesWithMarinara } from './recipes/garlicZucchiniBitesWithMarinara';
import { grainFreeEnglishMuffins } from './recipes/grainFreeEnglishMuffins';
import { greenBlenderSoup } from './recipes/greenBlenderSoup';
import { greenIsGoodSmoothie } from './recipes/greenIsGoodSmoothie';
import { greenPapayaSalad } from './recipes/greenPapayaSalad';
import { hamburgerBuns } from './recipes/hamburgerBuns';
import { healthierHomemadeChili } from './recipes/healthierHomemadeChili';
import { healthyCopycatBitchinSauce } from './recipes/healthyCopycatBitchinSauce';
import { healthyHomemadeMarshmallows } from './recipes/healthyHomemadeMarshmallows';
import { healthyHotCocoa } from './recipes/healthyHotCocoa';
import { hempTaboulehSalad } from './recipes/hempTaboulehSalad';
import { highProteinBakedEggs } from './recipes/highProteinBakedEggs';
import { highProteinPaleoWaffles } from './recipes/highProteinPaleoWaffles';
import { homemadeGrainFreeGranola } from './recipes/homemadeGrainFreeGranola';
import { homemadeHummusWithTahini } from './recipes/homemadeHummusWithTahini';
import { homemadeNutButter } from './recipes/homemadeNutButter';
import { homemadePaleoGummies } from './recipes/homemadePaleoGummies';
import { ketoFlaxseedBread } from './recipes/ketoFlaxseedBread';
import { ketoSushiRiceRecipe } from './recipes/ketoSushiRiceRecipe';
import { lambKabobs } from './recipes/lambKabobs';
import { lambStew } from './recipes/lambStew';
import { lentilZucchiniFalafelPatties } from './recipes/lentilZucchiniFalafelPatties';
import { liverPateWithRosemaryAndThyme } from './recipes/liverPateWithRosemaryAndThyme';
import { lowCarbCreamOfWheat } from './recipes/lowCarbCreamOfWheat';
import { lupiniBeanPastaWithAYogurtPeaSauceChile } from './recipes/lupiniBeanPastaWithAYogurtPeaSauceChile';
import { matchaGreensSmoothie } from './recipes/matchaGreensSmoothie';
import { matchaNoOats } from './recipes/matchaNoOats';
import { meatzas } from './recipes/meatzas';
import { metabolicMatcha } from './recipes/metabolicMatcha';
import { mintChocolateChipSmoothie } from './recipes/mintChocolateChipSmoothie';
import { misoGlazedSalmon } from './recipes/misoGlazedSalmon';
import { misoMushroomPasta } from './recipes/misoMushroomPasta';
import { misoTahiniDressing } from './recipes/misoTahiniDressing';
import { misoVinaigrette } from './recipes/misoVinaigrette';
import { nutSeedGranola } from './recipes/nutSeedGranola';
import { oliveAndAnchovyTapenade } from './recipes/oliveAndAnchovyTapenade';
import { onePanBeefAndBroccoli } from './recipes/onePanBeefAndBroccoli';
import { paleoBrownies } from './recipes/paleoBrownies';
import { paleoGrahamCrackers } from './recipes/paleoGrahamCrackers';
import { peanutButterBlossoms } from './recipes/peanutButterBlossoms';
import { pestoPastaWithPeas } from './recipes/pestoPastaWithPeas';
import { pinkPickledDeviledEggs } from './recipes/pinkPickledDeviledEggs';
import { pistachioCrustedSalmon } from './recipes/pistachioCrustedSalmon';
import { proteinChiaPudding } from './recipes/proteinChiaPudding';
import { pumpkinSpiceNoOats } from './recipes/pumpkinSpiceNoOats';
import { quickChickenAndAvocadoSoup } from './recipes/quickChickenAndAvocadoSoup';
import { roastChicken } from './recipes/roastChicken';
import { roastedBrusselsSproutsWithChestnutsAndBacon } from './recipes/roastedBrusselsSproutsWithChestnutsAndBacon';
import { roastedCauliflowerWithDukkah } from './recipes/roastedCauliflowerWithDukkah';
import { roastedSalmonWithRedPepperSaute } from './recipes/roastedSalmonWithRedPepperSaute';
import { rosemaryCitrusMocktail } from './recipes/rosemaryCitrusMocktail';
import { saltedPistachioChocolateTorte } from './recipes/saltedPistachioChocolateTorte';
import { sheetPanKimchiChicken } from './recipes/sheetPanKimchiChicken';
import { snackLunch } from './recipes/snackLunch';
import { spinachTortillaWraps } from './recipes/spinachTortillaWraps';
import { stuffedPeppers } from './recipes/stuffedPeppers';
import { swissChardAndWhiteBeanSoup } from './recipes/swissChardAndWhiteBeanSoup';
import { tahiniGarlicAndHerbDressing } from './recipes/tahiniGarlicAndHerbDressing';
import { theSavoryGreenSmoothie } from './recipes/theSavoryGreenSmoothie';
import { tideraHighFiberChili } from './recipes/tideraHighFiberChili';
import { tideraPumpkinSeedDip } from './recipes/tideraPumpkinSeedDip';
import { tunaTartareWithAvocado } from './recipes/tunaTartareWithAvocado';
import { turkeyMeatballsWithMarinara } from './recipes/turkeyMeatballsWithMarinara';
import { turmericGoldenMilkSpiceMix } from './recipes/turmericGoldenMilkSpiceMix';
import { turmericTeaTonic } from './recipes/turmericTeaTonic';
import { vinaigretteSaladDressing } from './recipes/vinaigretteSaladDressing';
import { whippedCoconutCream } from './recipes/whippedCoconutCream';
import { zucchiniFetaBreakfastSkillet } from './recipes/zucchiniFetaBreakfastSkillet';
import { recipesOf } from './writing/recipesOf';

/** The built-in recipes by their slugs. */
export const recipes = recipesOf([
  airFryerSalmonBites,
  almondFlourAirFryerOrOvenBagels,
  almondFlourPancakesWithBerryCompote,
  asparagusSaladWithCaperHerbVinaigrette,
  avocadoBakedEggs,
  avocadoRadicchioAndEndiveSalad,
  blanchedGreenBeansWithDukkah,
  brazilNutCookieDoughBites,
  brusselsSproutsCaesarSalad,
  buffaloBroccoliTahiniChickpeaWrap,
  buttermilkBiscuits,
  carrotCakeCuffins,
  cashewMilk,
  cauliflowerNoPotatoSalad,
  chiaPudding,
  chiaSeedCrackers,
  chickenSalad,
  chocolateAlmondButterSmoothie,
  chocolateBananaBread,
  chocolateChiaPudding,
  chocolatePeanutButterOvernightNoOats,
  choppedAvocadoChickenSalad,
  cocoaNutballs,
  coconutMilk,
  coldBrewCoffeeSmoothie,
  copycatNutella,
  creamyLowCarbMashedPotatoAlternative,
  cucumberTzatziki,
  curriedMixedNuts,
  dairyFreePesto,
  dukkah,
  easyPoachedChicken,
  easyVegetarianGazpacho,
  eggMuffins,
  elenisGreekSalad,
  fajitaBowl,
  figProsciuttoAndBlueCheeseSalad,
  flaxMilk,
  flourlessChocolateChipBlondies,
  flourlessFudgeBrownieInAMug,
  frenchCafeBreakfast,
  garlicHummus,
  garlicZucchiniBitesWithMarinara,
  grainFreeEnglishMuffins,
  greenBlenderSoup,
  greenIsGoodSmoothie,
  greenPapayaSalad,
  hamburgerBuns,
  healthierHomemadeChili,
  healthyCopycatBitchinSauce,
  healthyHomemadeMarshmallows,
  healthyHotCocoa,
  hempTaboulehSalad,
  highProteinBakedEggs,
  highProteinPaleoWaffles,
  homemadeGrainFreeGranola,
  homemadeHummusWithTahini,
  homemadeNutButter,
  homemadePaleoGummies,
  ketoFlaxseedBread,
  ketoSushiRiceRecipe,
  lambKabobs,
  lambStew,
  lentilZucchiniFalafelPatties,
  liverPateWithRosemaryAndThyme,
  lowCarbCreamOfWheat,
  lupiniBeanPastaWithAYogurtPeaSauceChile,
  matchaGreensSmoothie,
  matchaNoOats,
  meatzas,
  metabolicMatcha,
  mintChocolateChipSmoothie,
  misoGlazedSalmon,
  misoMushroomPasta,
  misoTahiniDressing,
  misoVinaigrette,
  nutSeedGranola,
  oliveAndAnchovyTapenade,
  onePanBeefAndBroccoli,
  paleoBrownies,
  paleoGrahamCrackers,
  peanutButterBlossoms,
  pestoPastaWithPeas,
  pinkPickledDeviledEggs,
  pistachioCrustedSalmon,
  proteinChiaPudding,
  pumpkinSpiceNoOats,
  quickChickenAndAvocadoSoup,
  roastChicken,
  roastedBrusselsSproutsWithChestnutsAndBacon,
  roastedCauliflowerWithDukkah,
  roastedSalmonWithRedPepperSaute,
  rosemaryCitrusMocktail,
  saltedPistachioChocolateTorte,
  sheetPanKimchiChicken,
  snackLunch,
  spinachTortillaWraps,
  stuffedPeppers,
  swissChardAndWhiteBeanSoup,
  tahiniGarlicAndHerbDressing,
  theSavoryGreenSmoothie,
  tideraHighFiberChili,
  tideraPumpkinSeedDip,
  tunaTartareWithAvocado,
  turkeyMeatballsWithMarinara,
  turmericGoldenMilkSpiceMix,
  turmericTeaTonic,
  vinaigretteSaladDressing,
  whippedCoconutCream,
  zucchiniFetaBreakfastSkillet,
]);
