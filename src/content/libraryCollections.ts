/*
 * Gathers the separately written collections into two shapes. The list pairs each map with the
 * content type of its items, while the merged map holds stories and video lessons under one set of
 * keys, leaving out posts and recipes. Both are written out by hand, so a new story collection has
 * to be entered in each; the type check covers the shape of an entry, not whether a collection is
 * absent. Newest-first paging reads the merged map, so a collection left out there does not appear
 * in it.
 */
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';

import { howToImproveYourGlucose } from './howToImproveYourGlucose';
import { howToUseTheTideraApp } from './howToUseTheTideraApp';
import { metabolicHealthAndGlucoseBasics } from './metabolicHealthAndGlucoseBasics';
import { posts } from './posts';
import { programs } from './programs';
import { recipes } from './recipes';
import { sensor101 } from './sensor101';
import { varnekAging } from './varnekAging';
import { varnekExerciseLifestyle } from './varnekExerciseLifestyle';
import { varnekGlucose } from './varnekGlucose';
import { varnekInflammation } from './varnekInflammation';
import { varnekInsulin } from './varnekInsulin';
import { varnekMacronutrientsNutrition } from './varnekMacronutrientsNutrition';
import { varnekMetabolicHealth } from './varnekMetabolicHealth';
import { joined } from './writing/onDemand';

/**
 * Being a const, this keeps its literal type instead of widening to string, which lets the entries
 * below be checked against the allowed content types.
 */
const SERIES = 'metabolic-video-series';

/** All built-in collections. No slug stands in two of them. */
export const prebuiltLibraryContentsMap = [
  { map: posts, type: 'post' },
  { map: recipes, type: 'recipe' },
  { map: howToImproveYourGlucose, type: 'story' },
  { map: howToUseTheTideraApp, type: 'story' },
  { map: sensor101, type: 'story' },
  { map: metabolicHealthAndGlucoseBasics, type: 'story' },
  { map: programs, type: 'story' },
  { map: varnekMacronutrientsNutrition, type: SERIES },
  { map: varnekMetabolicHealth, type: SERIES },
  { map: varnekGlucose, type: SERIES },
  { map: varnekInsulin, type: SERIES },
  { map: varnekInflammation, type: SERIES },
  { map: varnekAging, type: SERIES },
  { map: varnekExerciseLifestyle, type: SERIES },
] as const satisfies readonly { map: object; type: LibraryContentItem['__type'] }[];

/** Every article and lesson by its slug, in the order in which lists show them. */
export const storyMap = joined(
  sensor101,
  howToImproveYourGlucose,
  howToUseTheTideraApp,
  metabolicHealthAndGlucoseBasics,
  programs,
  varnekMacronutrientsNutrition,
  varnekMetabolicHealth,
  varnekGlucose,
  varnekInsulin,
  varnekInflammation,
  varnekAging,
  varnekExerciseLifestyle,
);
