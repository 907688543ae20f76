/*
 * Renders fixed samples of MacrosSummary and NutritionOverview, so that their layouts can be
 * compared side by side. The constants feed the samples directly, and nothing here loads data.
 * Each summary layout is drawn twice, with macros and without, since it also has to stand while
 * the numbers load.
 */
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { Sample } from '@/design-system/gallery/Sample';

import { MacrosSummary } from './MacrosSummary';
import { NutritionOverview } from './NutritionOverview';

/**
 * The fractions put rounding on show: 1234.6 calories read as 1,235.
 */
const LUNCH = {
  calories: 1234.6,
  protein: 62,
  fat: 41.4,
  saturatedFat: 9.8,
  carbs: 148,
  fiber: 21,
  sugar: 33,
};

const meal = (id: string, machineState: string) =>
  buildFoodLogWithFoodItems({
    log: {
      id,
      machineState,
      state: 'active',
      type: 'FOOD_WITH_MACROS',
      timestamp: 0,
      endTimestamp: null,
      imageKey: null,
      isExcludedFromZone: false,
      isExcludedFromGlucoseStats: false,
      aiDetectionMealDescription: null,
    },
    items: [],
  });
/**
 * Two meals are complete and one is unreviewed, so the stats sample holds both states.
 */
const MEALS = [meal('a', 'COMPLETE'), meal('b', 'COMPLETE'), meal('c', 'UNREVIEWED')];

/**
 * Without `as const` each `type` would widen to string.
 */
const TYPES = ['minimal-core-only', 'minimal-extended', 'minimal-extended-colorful', 'tiled'] as const;

/**
 * At 4, 9 and 4 kcal a gram, the narrow sample has shares of about 5, 15 and 80 percent of its 800
 * calories.
 */
export const MacrosGallery = () => (
  <>
    {TYPES.map((type) => (
      <Sample key={type} name={`MacrosSummary, ${type}`}>
        <MacrosSummary macros={LUNCH} type={type} />
        <MacrosSummary type={type} />
      </Sample>
    ))}
    <Sample name="MacrosSummary, a nutrient is missing">
      <MacrosSummary macros={{ ...LUNCH, fat: undefined, saturatedFat: null }} type="minimal-core-only" />
    </Sample>
    <Sample name="NutritionOverview, compact, narrow shares">
      <NutritionOverview
        mode="compact"
        overview={{ macros: { calories: 800, protein: 10, fat: 13, carbs: 160 } }}
      />
    </Sample>
    <Sample name="NutritionOverview, large-macros-only">
      <NutritionOverview mode="large-macros-only" overview={{ macros: LUNCH }} />
    </Sample>
    <Sample name="NutritionOverview, large-with-stats">
      <NutritionOverview
        mode="large-with-stats"
        overview={{ macros: LUNCH, foodLogsWithFoodItems: MEALS, glucoseAnomalies: [1, 2] }}
      />
    </Sample>
  </>
);
