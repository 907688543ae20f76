/*
 * Holds what the app shows of each trend metric, such as its icon, chart type, explanation and
 * scale, in one table, and answers questions about it through small getters. Colours take a longer
 * way: a metric's habit comes first, then its nutrient, then the tone in the table. The chart
 * values at the end combine both, with the chart type deciding whether a value stays whole or is
 * split into several bars, and the tint filling in where a bar has no colour of its own.
 */
import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import type { GlucoseDisplayRange } from '@/data/glucose/glucoseDisplayRange';
import type { SupportedTargetMetricType, TrendMetric } from '@/data/gql/enums';
import { getAssociatedTargetMetricType } from '@/data/trends/metricKeys';
import type { TideraIconProps } from '@/design-system/icons/TideraIcon';
import { palette } from '@/design-system/theme/palette';
import type { Theme } from '@/design-system/theme/Theme';
import { formatNumber } from '@/lib/formatNumber';

import { getMetricValues, MetricValueContext } from './metricValues';

/**
 * A line or bar metric has one value per point. The third type is for a value that holds several
 * numbers, which getChartValues has to take apart.
 */
type MetricChartType = 'line' | 'bar' | 'multiple-bars';

/**
 * What has to be known of a metric to show it. An optional field that is left out has a meaning of
 * its own, which the getters below either resolve to a default or pass on as undefined.
 */
interface CatalogueEntry {
  icon: TideraIconProps['name'];
  /** Of which habit it has the colour, where neither a habit nor a nutrient gives it one. */
  tone?: SupportedTargetMetricType;
  chartType: MetricChartType;
  about: string;
  /** False for what comes and goes by itself. */
  supportsTrends?: boolean;
  /** The member should stay below it. */
  aimForLessThan?: number;
  /** Of a line. Without it, the chart fits the values. */
  range?: (glucose: GlucoseDisplayRange) => { minY: number; maxY: number };
}

/** Averages keep to the lower part of the levels between which readings are drawn. */
const averageGlucoseRange = ({ min }: GlucoseDisplayRange) => ({ minY: min, maxY: 150 });
/**
 * Returns a function, to match the range field, but ignores the glucose levels it is called with:
 * fixedRange(0, 50) gives 0 to 50 for every member.
 */
const fixedRange = (minY: number, maxY: number) => () => ({ minY, maxY });

/**
 * The Record type asks for an entry for every TrendMetric, so a metric added to the enum does not
 * compile until it is described here. That is why the getters can read an entry without checking
 * that it exists.
 */
const CATALOGUE: Record<TrendMetric, CatalogueEntry> = {
  GLUCOSE_AVG: {
    icon: 'water-drop',
    tone: 'spike_free_days',
    chartType: 'line',
    range: averageGlucoseRange,
    about:
      'The average of all your sensor readings. It follows your meals, activity, sleep and stress as a whole, so it moves slowly: compare weeks rather than single days.',
  },
  GLUCOSE_STD: {
    icon: 'show-chart',
    tone: 'spike_free_days',
    chartType: 'line',
    range: fixedRange(0, 50),
    about:
      'How far your readings usually lie from their average. The lower the number, the steadier your glucose was.',
  },
  MEAL_SCORE_AVG: {
    icon: 'restaurant',
    tone: 'total_fiber',
    chartType: 'line',
    range: fixedRange(1, 10),
    about:
      'The average of the scores of your meals, from 1 to 10. A meal scores high when your glucose stays steady in the two hours after it.',
  },
  SPIKE_COUNT: {
    icon: 'trending-up',
    tone: 'energy_balance',
    chartType: 'bar',
    about:
      'How often your glucose rose fast and high. Fewer spikes mean steadier energy; protein, fiber and a walk after a meal all help to avoid them.',
  },
  SPIKE_DURATION: {
    icon: 'timelapse',
    tone: 'energy_balance',
    chartType: 'bar',
    about:
      'How long your glucose stayed in a spike. A short spike that comes down quickly weighs less than a long one.',
  },
  STABILITY_SCORE_AVG: {
    icon: 'insights',
    tone: 'total_fiber',
    chartType: 'line',
    range: fixedRange(0, 100),
    about:
      'One number for how steady your glucose was on a day, from 1 to 100. It takes in how much your readings vary and how long they stay within the target range.',
  },
  WAKING_GLUCOSE_AVG: {
    icon: 'wb-sunny',
    tone: 'spike_free_days',
    chartType: 'line',
    range: averageGlucoseRange,
    aimForLessThan: 100,
    about:
      'Your glucose around the time you wake up, before food can change it. Late meals, short nights and stress can raise it.',
  },
  SLEEP_DURATION: {
    icon: 'bedtime',
    chartType: 'bar',
    about:
      'How long you slept. Short nights make the body less sensitive to insulin, and the glucose of the next day higher.',
  },
  EXERCISE_DURATION: {
    icon: 'fitness-center',
    chartType: 'bar',
    about:
      'The time of all your logged and imported exercise. Muscles take up glucose while they work, and for hours afterwards.',
  },
  STEPS_SUM: {
    icon: 'directions-walk',
    chartType: 'bar',
    about:
      'The steps that your phone or watch has counted. Even a short walk after a meal flattens the rise of your glucose.',
  },
  HEART_RATE_AVG: {
    icon: 'favorite',
    tone: 'step_count',
    chartType: 'line',
    about:
      'The average of your heart rate over the day and the night. It falls as you get fitter, and rises with stress, short sleep or an illness.',
  },
  WEIGHT_AVG: {
    icon: 'monitor-weight',
    tone: 'strenuous_workouts',
    chartType: 'line',
    about:
      'The weights that you have logged or imported. Water and food move your weight from day to day; what counts is the direction over weeks.',
  },
  TOTAL_CALORIES: {
    icon: 'restaurant-menu',
    chartType: 'bar',
    about: 'The energy of all that you have logged. Days without a log are left out of the average.',
  },
  TOTAL_CARBS: {
    icon: 'bakery-dining',
    chartType: 'bar',
    about: 'All carbohydrates that you have logged, with fiber and sugar. They raise your glucose the most.',
  },
  TOTAL_FAT: {
    icon: 'opacity',
    chartType: 'bar',
    about: 'All fat that you have logged. It keeps you full and slows the rise of your glucose after a meal.',
  },
  TOTAL_PROTEIN: {
    icon: 'egg-alt',
    chartType: 'bar',
    about: 'The protein that you have logged. It builds muscle, which stores glucose, and keeps you full.',
  },
  TOTAL_FIBER: {
    icon: 'grass',
    chartType: 'bar',
    about: 'The fiber that you have logged. It slows how fast sugar reaches your blood and feeds your gut.',
  },
  TOTAL_SUGAR: {
    icon: 'cake',
    chartType: 'bar',
    about: 'All sugar that you have logged, also that of fruit and milk.',
  },
  TOTAL_ADDED_SUGAR: {
    icon: 'icecream',
    chartType: 'bar',
    about: 'The sugar that was added to your food when it was made. It raises your glucose fast.',
  },
  TOTAL_SATURATED_FAT: {
    icon: 'opacity',
    chartType: 'bar',
    about:
      'The saturated fat that you have logged, as in butter, cheese and fatty meat. Much of it can raise your cholesterol.',
  },
  NET_CARBS: {
    icon: 'bakery-dining',
    chartType: 'bar',
    about: 'Your carbohydrates without the fiber: the part that your body turns into glucose.',
  },
  WATER_INTAKE: {
    icon: 'local-drink',
    chartType: 'bar',
    about: 'The water that you have logged or imported. When you are short of it, a sensor may read higher.',
  },
  MINDFUL_MINUTES: {
    icon: 'self-improvement',
    tone: 'mindful_minutes',
    chartType: 'bar',
    about:
      'The time that you have spent on meditation, breathing and the like. Less stress means less of the hormones that raise your glucose.',
  },
  TOTAL_CALORIES_BURNED: {
    icon: 'local-fire-department',
    tone: 'energy_balance',
    chartType: 'bar',
    about: 'The energy that your body used, at rest and in motion, as your phone or watch estimates it.',
  },
  ENERGY_BALANCE: {
    icon: 'balance',
    tone: 'exercise_duration',
    chartType: 'multiple-bars',
    about:
      'The energy that you have eaten beside the energy that you have burned. Over weeks, the difference shows in your weight.',
  },
  MENSTRUAL_FLOW_AVG: {
    icon: 'calendar-today',
    tone: 'mindful_minutes',
    chartType: 'bar',
    supportsTrends: false,
    about:
      'How strong your flow was, from 1 for light to 3 for heavy. Glucose can be higher in the days before a period.',
  },
  BASAL_BODY_TEMPERATURE_AVG: {
    icon: 'thermostat',
    tone: 'mindful_minutes',
    chartType: 'line',
    about:
      'Your temperature at rest, right after waking. It rises a little after ovulation and falls again with your period.',
  },
};

/**
 * Besides choosing the chart, this decides in canHaveTrend and getChartValues whether a value
 * counts as one number. ENERGY_BALANCE, the one metric with several bars, therefore supports
 * trends but cannot have one, while MENSTRUAL_FLOW_AVG fails already on supportsTrends.
 */
export const getMetricChartType = (metric: TrendMetric) => CATALOGUE[metric].chartType;

/** Whether a change of its level says something. */
export const doesMetricSupportTrends = (metric: TrendMetric) => CATALOGUE[metric].supportsTrends ?? true;

/** Whether its level can be named: a value that holds several numbers has no mean of its own. */
export const canHaveTrend = (metric: TrendMetric) =>
  doesMetricSupportTrends(metric) && getMetricChartType(metric) !== 'multiple-bars';

export const getMetricIcon = (metric: TrendMetric) => CATALOGUE[metric].icon;

export const getMetricAboutText = (metric: TrendMetric) => CATALOGUE[metric].about;

/**
 * Undefined means that there is no upper limit to aim for. WAKING_GLUCOSE_AVG is the one entry
 * that sets it, at 100.
 */
export const getMetricAimForLessThan = (metric: TrendMetric) => CATALOGUE[metric].aimForLessThan;

/** The levels between which a metric is drawn that always keeps to the same ones. */
export const getMetricMinMaxYValues = (metric: TrendMetric, glucose: GlucoseDisplayRange) =>
  CATALOGUE[metric].range?.(glucose);

/**
 * Added sugar shares the colour of sugar. Metrics that are absent here, such as NET_CARBS and
 * TOTAL_SATURATED_FAT, get no nutrient colour and go on to the habit, the tone or the default.
 */
const MACRO_COLORS: Partial<Record<TrendMetric, keyof Theme['colors']['macros']>> = {
  TOTAL_FAT: 'fat',
  TOTAL_CARBS: 'carbs',
  TOTAL_SUGAR: 'sugar',
  TOTAL_ADDED_SUGAR: 'sugar',
};

/** The colour of a metric's name and chart: that of its habit or nutrient, where it has one. */
export function getMetricTintColor(metric: TrendMetric, theme: Theme): string {
  const habit = getAssociatedTargetMetricType(metric);
  const macro = MACRO_COLORS[metric];
  // A habit outranks the nutrient, so a metric in MACRO_COLORS uses that colour as long as no
  // habit belongs to it.
  if (macro && !habit) return theme.colors.macros[macro];
  // The first of the three that is present wins. Without a habit, HEART_RATE_AVG takes the colour
  // of step_count from its tone; a metric with neither habit nor tone ends at energy_balance, so
  // there is a colour in every case.
  return getHabitMetricPrimaryColor(habit ?? CATALOGUE[metric].tone ?? 'energy_balance', theme);
}

/**
 * The colours for parts that getMetricValues marks by name. They come from the palette and not
 * from the theme, so they stay the same in each theme.
 */
const BAR_COLORS = { accent: palette.blue[100], negative: palette.red[75] };

/**
 * One bar, or the point of a line, ready to be drawn: the number sets its size, the text is what
 * is read, and the colour is final.
 */
export interface ChartValue {
  value: number;
  displayValue: string;
  color: string;
}

interface Drawn {
  metric: TrendMetric;
  /**
   * One number also for a metric with several bars; getMetricValues gets the parts out of it.
   */
  value: number;
  theme: Theme;
}

/** The bars of one point, side by side. A line takes the colour of the first one. */
export function getChartValues({ metric, value, theme }: Drawn): ChartValue[] {
  // Worked out before the split, because both ways need it: as the colour of a single value, and
  // as the fallback for parts without a colour.
  const color = getMetricTintColor(metric, theme);
  // Line and bar metrics give a list of exactly one, so callers can treat all chart types alike. A
  // value of 7 comes back as one entry with value 7, its formatted text and the tint.
  if (getMetricChartType(metric) !== 'multiple-bars')
    return [{ value, displayValue: formatNumber(value, 3), color }];
  // The spread has to come before color: a part carries a name such as accent, which the looked-up
  // colour must replace. A part marked negative becomes the red of BAR_COLORS, and one without a
  // mark gets the tint of the metric.
  return getMetricValues({ metric, value, context: MetricValueContext.GENERIC }).map((part) => ({
    ...part,
    color: part.color ? BAR_COLORS[part.color] : color,
  }));
}
