/*
 * Holds the fixed catalog of programs: their texts, the habits they ask for and the measurement
 * that shows progress. It is plain data without logic. describeProgram looks an entry up by its
 * `type` and hands it on whole, while the goal type and the target value come from elsewhere and
 * are joined to it there.
 */
import type { GoalMeasurementInfo, ProgramDefinition } from '../types';

/**
 * Shared by the weight and the GLP-1 program as one and the same object, so a change here reaches
 * both. The two names differ on purpose: single weights are what is logged, and their weekly
 * average is what sums them up.
 */
const WEIGHT: GoalMeasurementInfo = {
  label: 'Weight (weekly avg)',
  unit: 'lbs',
  needsRetest: false,
  measurementLogs: ['weight'],
  summaryMeasurement: 'weight_weekly_avg',
};

/**
 * A `type` may occur only once, since the lookup takes the first match, and a type without an
 * entry makes describeProgram throw. The two programs measured by weight also require the ideal
 * weight as intake data. The last program requires no habits and has no goal measurement, which
 * fits its goal type of null in programs.ts; code that reads goalMeasurementInfo has to allow for
 * its absence. A blank line within a long description separates its paragraphs.
 */
export const PROGRAM_DEFINITIONS: ProgramDefinition[] = [
  {
    id: 'program-weight',
    type: 'WEIGHT_MANAGEMENT',
    title: 'Weight Management',
    description: 'Reach a weight that feels right, and stay there.',
    longDescription:
      'Losing weight works best when you are not hungry. This program fills your plate with protein and fiber, and adds steps that your body hardly notices.\n\nYou weigh in a few times a week. The weekly average tells how you do, so one heavy dinner does not count.',
    requiredHabits: ['total_protein', 'total_fiber', 'step_count'],
    recommendedHabits: ['total_protein', 'total_fiber', 'step_count'],
    requiredIntakeData: ['IDEAL_WEIGHT'],
    goalMeasurementInfo: WEIGHT,
  },
  {
    id: 'program-heart',
    type: 'HEART_HEALTH',
    title: 'Heart Health',
    description: 'Lower your ApoB with food and movement.',
    longDescription:
      'ApoB counts the particles that clog arteries. Soluble fiber, less saturated fat and regular exercise bring it down, often within two months.\n\nA blood test at the end shows what you have reached.',
    requiredHabits: ['total_fiber', 'total_saturated_fat', 'exercise_duration'],
    recommendedHabits: ['total_fiber', 'total_saturated_fat', 'exercise_duration'],
    requiredIntakeData: [],
    goalMeasurementInfo: {
      label: 'ApoB',
      unit: 'mg/dL',
      needsRetest: true,
      measurementLogs: ['apo_b'],
      summaryMeasurement: 'apo_b',
    },
  },
  {
    id: 'program-glucose',
    type: 'GLUCOSE_HEALTH',
    title: 'Glucose Health',
    description: 'Keep your glucose steady, day and night.',
    longDescription:
      'Calm glucose means steady energy and fewer cravings. You eat more fiber, walk more and sleep enough: each of them helps your body to handle sugar.\n\nYour glucose on waking shows week by week how you do.',
    requiredHabits: ['total_fiber', 'step_count', 'sleep_duration'],
    recommendedHabits: ['total_fiber', 'step_count', 'sleep_duration'],
    requiredIntakeData: [],
    goalMeasurementInfo: {
      label: 'Fasting glucose',
      unit: 'mg/dL',
      needsRetest: true,
      measurementLogs: ['fasting_glucose', 'waking_glucose'],
      summaryMeasurement: 'fasting_glucose',
    },
  },
  {
    id: 'program-glp1',
    type: 'GLP1_PROGRAM',
    title: 'GLP-1 Program',
    description: 'Get the most out of your GLP-1 treatment.',
    longDescription:
      'The medication takes your hunger away. This program looks after the rest: protein and strength training keep your muscles while you lose fat.\n\nReminders for your doses and weigh-ins keep you on track.',
    requiredHabits: ['total_protein', 'total_fiber', 'strenuous_workouts'],
    recommendedHabits: ['total_protein', 'total_fiber', 'strenuous_workouts'],
    requiredIntakeData: ['IDEAL_WEIGHT'],
    goalMeasurementInfo: WEIGHT,
  },
  {
    id: 'program-explore',
    type: 'EXPLORE_METABOLISM',
    title: 'Explore Metabolism',
    description: 'Choose your own habits and see what they do.',
    longDescription:
      'There is no goal to reach. Pick three habits that you are curious about and watch what they change.',
    requiredHabits: [],
    recommendedHabits: ['total_fiber', 'total_protein', 'step_count'],
    requiredIntakeData: [],
  },
];
