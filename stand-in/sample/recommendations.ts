/*
 * Builds a fixed set of recommendations, some still active and others completed or expired. The
 * samples state only what differs between them, with their age in days. sampleRecommendations then
 * turns the ages into times relative to `begun` and fills in the common fields. Nothing is sorted
 * or filtered: the result keeps the order in which the samples are written.
 */
import type { RecommendationMetadata, UserRecommendation } from '../types';
import { DAY_MS } from './calendar';

type Sample = Pick<UserRecommendation, 'type' | 'title' | 'description' | 'source'> & {
  /**
   * Also the base of recommendationId, which adds "-template" to it, so it has to be unique within
   * the list.
   */
  id: string;
  /**
   * Left out for a recommendation that is still open; it then becomes ACTIVE.
   */
  status?: UserRecommendation['status'];
  /** Before the day on which the sample days end. */
  daysAgo: number;
  /**
   * Partial, so that a sample names just the fields that suit its type.
   */
  metadata: Partial<RecommendationMetadata>;
};

const COACH = { id: 'coach-maya', name: 'Maya Lindqvist', title: 'Registered Dietitian' };

/** They follow from Ann's latest lab visit and from her habits. */
const samples = (address: string): Sample[] => [
  {
    id: 'recommendation-fiber',
    type: 'ADJUST_HABIT',
    title: 'A little more fiber',
    description: 'Five grams more a day can help to lower your ApoB.',
    source: 'habits',
    daysAgo: 3,
    metadata: { metricType: 'total_fiber', currentTargetValue: 25, recommendedTargetValue: 30, priority: 1 },
  },
  {
    id: 'recommendation-saturated-fat',
    type: 'NEW_HABIT',
    title: 'Keep an eye on saturated fat',
    description: 'Your ApoB is above the range. Less saturated fat is what lowers it most.',
    source: 'labs',
    daysAgo: 9,
    metadata: { metricType: 'total_saturated_fat', recommendedTargetValue: 18, priority: 2 },
  },
  {
    id: 'recommendation-heart-program',
    type: 'NEW_PROGRAM',
    title: 'Heart Health fits your results',
    description: 'I looked at your labs: glucose is back in range, so let us work on your ApoB next.',
    source: 'coach',
    daysAgo: 8,
    metadata: {
      programName: 'IMPROVE_BIOMARKER_APOB',
      programType: 'HEART_HEALTH',
      createdBy: COACH,
      priority: 3,
      habits: [
        { metricType: 'total_fiber', recommendedTargetValue: 30, metricTypeToReplace: null },
        { metricType: 'step_count', recommendedTargetValue: 8000, metricTypeToReplace: null },
      ],
    },
  },
  {
    id: 'recommendation-apo-b-article',
    type: 'LEARN_MORE',
    title: 'What ApoB tells you',
    description: 'Four minutes on the marker that is still out of range.',
    source: 'labs',
    daysAgo: 10,
    metadata: { articleUrl: `${address}/articles/what-apob-tells-you`, priority: 4 },
  },
  {
    id: 'recommendation-steps',
    type: 'ADJUST_HABIT',
    status: 'COMPLETED',
    title: 'A few more steps',
    description: 'You often walk more than your goal. Raise it so that it means something again.',
    source: 'habits',
    daysAgo: 40,
    metadata: { metricType: 'step_count', currentTargetValue: 6000, recommendedTargetValue: 7000 },
  },
  {
    id: 'recommendation-retest',
    type: 'RETEST_LABS',
    status: 'COMPLETED',
    title: 'See what has changed',
    description: 'Ten weeks of new habits are enough to show in your blood.',
    source: 'labs',
    daysAgo: 24,
    metadata: { panelTypeName: 'EXPANDED' },
  },
  {
    id: 'recommendation-sleep',
    type: 'ADJUST_HABIT',
    status: 'EXPIRED',
    title: 'Half an hour more sleep',
    description: 'Short nights can raise your glucose.',
    source: 'habits',
    daysAgo: 61,
    metadata: { metricType: 'sleep_duration', recommendedTargetValue: 27_000_000 },
  },
];

/**
 * `begun` is in milliseconds. With daysAgo 3, both startDate and updatedAt mean the moment three
 * times DAY_MS before it, one as ISO text and the other as a number. daysAgo itself is taken out
 * and does not reach the result. The two null defaults come before the sample's metadata, so a
 * value given there wins; other fields that a sample omits stay absent.
 */
export const sampleRecommendations = (begun: number, address: string) =>
  samples(address).map(({ daysAgo, status = 'ACTIVE', metadata, ...sample }) => ({
    ...sample,
    recommendationId: `${sample.id}-template`,
    status,
    startDate: new Date(begun - daysAgo * DAY_MS).toISOString(),
    endDate: null,
    updatedAt: begun - daysAgo * DAY_MS,
    metadata: { currentTargetValue: null, reason: null, ...metadata },
  }));
