import type { GoalType } from '@/data/gql/enums';

interface GoalInfo {
  label: string;
  /** The types of measurements that are listed as logs. */
  measurementLogs: readonly string[];
  /** The type whose newest value stands for the goal. */
  summaryMeasurement: string;
  needsRetest: boolean;
  unit: string;
}

const WEIGHT = {
  measurementLogs: ['weight'],
  summaryMeasurement: 'weight_weekly_avg',
  needsRetest: false,
  unit: 'lbs',
};

/** How each kind of goal is named and measured. */
export const GOAL_TYPE_INFO: Readonly<Record<GoalType, GoalInfo>> = {
  WEIGHT_MANAGEMENT: { ...WEIGHT, label: 'Weight Change' },
  GLP1_PROGRAM: { ...WEIGHT, label: 'GLP-1 Program' },
  IMPROVE_BIOMARKER_GLUCOSE: {
    label: 'Glucose Health',
    measurementLogs: ['fasting_glucose', 'waking_glucose'],
    summaryMeasurement: 'fasting_glucose',
    needsRetest: true,
    unit: 'mg/dL',
  },
  IMPROVE_BIOMARKER_APOB: {
    label: 'Heart Health',
    measurementLogs: ['apo_b'],
    summaryMeasurement: 'apo_b',
    needsRetest: true,
    unit: 'mg/dL',
  },
};

export const useGoalInfo = (goalType: GoalType) => GOAL_TYPE_INFO[goalType];
