/*
 * Turns metric summaries into periods with their macros, and a period into the stacked segments of
 * a chart column. The two steps are separate, so the same periods can also feed a total over the
 * whole time.
 */
import type { GetMetricSummariesQuery } from '@/data/gql/graphql';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { calculateCoreMacroPercentages } from '@/lib/macros/macroArithmetic';

export interface MacroPeriod {
  timestamp: number;
  macros: { calories: number; protein: number; fat: number; carbs: number };
}

type CoreMacro = 'protein' | 'fat' | 'carbs';

/**
 * Top and height are in the units of the height passed in, counted from the upper edge; percentage
 * is the share before the gap is taken off.
 */
export interface MacroSegment {
  macro: CoreMacro;
  top: number;
  height: number;
  percentage: number;
}

const GAP = 1;

/** What was eaten in each part of the period. The series are matched by their places. */
export function getMacroPeriods(
  summaries: GetMetricSummariesQuery['getMetricSummaries'] = [],
): MacroPeriod[] {
  // A metric that is absent gives an empty series, and its values then count as 0.
  const seriesOf = (wanted: string) => summaries.find(({ metric }) => metric === wanted)?.data.values ?? [];
  const series = {
    protein: seriesOf('TOTAL_PROTEIN'),
    fat: seriesOf('TOTAL_FAT'),
    carbs: seriesOf('TOTAL_CARBS'),
  };
  // The calories decide how many periods there are and when they start. A shorter macro series is
  // filled with 0, and entries beyond the calories are dropped.
  return seriesOf('TOTAL_CALORIES').map(({ startDate, value }, index) => ({
    timestamp: parseDate(startDate).getTime(),
    macros: {
      calories: value ?? 0,
      protein: series.protein[index]?.value ?? 0,
      fat: series.fat[index]?.value ?? 0,
      carbs: series.carbs[index]?.value ?? 0,
    },
  }));
}

/** The shares of the energy, stacked from the top; nothing where nothing was eaten. */
export function getMacroSegments({ macros }: MacroPeriod, height: number): MacroSegment[] {
  if (macros.calories <= 0) return [];
  const percentages = calculateCoreMacroPercentages(macros);
  let above = 0;
  return (['protein', 'fat', 'carbs'] as const).map((macro) => {
    const percentage = percentages[macro];
    // A gap is needed only below something: if protein has no share, fat starts at the very top.
    const gap = above ? GAP : 0;
    const top = (height * above) / 100 + gap;
    above += percentage;
    // The gap comes out of the segment itself, so the column does not outgrow its height. At 100,
    // shares of 26 and 23 give the second a top of 27 and a height of 22. A share of 0 would
    // become -1, hence the floor.
    return { macro, percentage, top, height: Math.max(0, (height * percentage) / 100 - gap) };
  });
}
