/*
 * Turns the measurements of a goal into chart lines, each with a label, a colour and dated points.
 * Every measurement type is looked up in a table of looks, its points are parsed and cut off at
 * the start of the period, and the finished lines are sorted so that those with a higher zIndex
 * come last and are drawn on top.
 */
import { useMemo } from 'react';

import { formatMeasurementValue } from '@/data/goals/goalMeasurements';
import { useGoalMeasurementsSince } from '@/data/goals/useGoalMeasurements';
import type { ProgramGoal } from '@/data/programs/ProgramGoal';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { parseDate } from '@/lib/dateHelper/formatDate';

export interface GoalChartPoint {
  timestamp: number;
  value: number;
  displayValue: string;
}

export interface GoalChartLine {
  label: string;
  color: string;
  /** Higher lines lie on top. */
  zIndex: number;
  /** Each point stands for a week, and lies on its first day. */
  isWeekly: boolean;
  /** Oldest first. */
  points: GoalChartPoint[];
}

type Looks = Omit<GoalChartLine, 'points' | 'color'> & { tone: 'main' | 'average' | 'faint' };

/**
 * Only the types listed here reach the chart. zIndex orders the lines and also sets how strongly a
 * change of selection is felt, so changing it alters both.
 */
const LINE_STYLES: Partial<Record<string, Looks>> = {
  weight: { label: 'Weight Log', tone: 'faint', zIndex: 1, isWeekly: false },
  weight_weekly_avg: { label: 'Weight Weekly Avg', tone: 'average', zIndex: 2, isWeekly: true },
  fasting_glucose: { label: 'Fasting Glucose', tone: 'main', zIndex: 3, isWeekly: false },
  waking_glucose: { label: 'Waking Glucose', tone: 'faint', zIndex: 1, isWeekly: false },
  waking_glucose_weekly_avg: {
    label: 'Waking Glucose Weekly Avg',
    tone: 'average',
    zIndex: 2,
    isWeekly: true,
  },
  apo_b: { label: 'ApoB Marker', tone: 'main', zIndex: 1, isWeekly: false },
};

const toneOf = ({ colors, dark, dangerouslyUsePaletteColors: { gray } }: Theme, tone: Looks['tone']) =>
  ({
    main: colors.text.primary,
    average: colors.text.interactive,
    faint: dark ? gray[500] : gray[200],
  })[tone];

/** What was measured for a goal since a moment, as lines. */
export function useGoalChartLines(goal: ProgramGoal, since: number): GoalChartLine[] {
  const theme = useTheme();
  const { measurements } = useGoalMeasurementsSince(goal, since);
  return useMemo(
    () =>
      Object.entries(measurements)
        .flatMap(([type, list]) => {
          const looks = LINE_STYLES[type];
          if (!looks) return [];
          // Keeps the order in which the measurements arrive; nothing here sorts the points by
          // time.
          const points = list
            .map(({ date, value }) => ({
              timestamp: parseDate(date).getTime(),
              value,
              displayValue: formatMeasurementValue(value, type),
            }))
            .filter(({ timestamp }) => timestamp >= since);
          // The tone is taken out because only the colour it gives under the present theme belongs
          // to the line.
          const { tone, ...line } = looks;
          // A type with no points left gives no line, so each line returned has at least one
          // point.
          return points.length ? [{ ...line, color: toneOf(theme, tone), points }] : [];
        })
        .toSorted((one, other) => one.zIndex - other.zIndex),
    [measurements, since, theme],
  );
}
