/*
 * Decides which screen of a set-up task comes first and which one follows an answer. Both
 * functions take a Questions table, which maps question types to routes, and the screens that the
 * backend listed with their status. A filled list decides by its own order and status; the table's
 * order steps in when there is no list, or when keepsOrder allows it for a question the list
 * lacks. When nothing is left to ask, the result is the review route.
 */
import { OnboardingScreenStatus, OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryRoutes, PersonalDetailsRoutes } from '@/navigation/core/routes';

import type { OnboardingTask } from './OnboardingTask';

/** The questions of a set-up task. The backend tells which are open, and in what order. */
export interface Questions<Route extends string> {
  /** Where each is asked. Those without a screen are passed over. */
  routes: Partial<Record<OnboardingScreenType, Route>>;
  /** For a task that lists none. */
  order: readonly OnboardingScreenType[];
  /**
   * Opened when the task has no list, or when its first open question has no screen.
   */
  first: Route;
  review: Route;
  /** Goes on in the usual order after a question that the task does not list; else to the review. */
  keepsOrder: boolean;
}

const { Review, ...asked } = OnboardingScreenType;
const { ActivityLevel, DietNutrition, HealthGoals, Height, IdealWeight } = asked;
const { Lifestyle, MedicalHistory, SexAtBirth, Weight } = asked;

export const PERSONAL_DETAILS: Questions<keyof PersonalDetailsRoutes> = {
  routes: {
    [SexAtBirth]: 'SexAtBirthV2',
    [Height]: 'HeightV2',
    [Weight]: 'WeightV2',
    [IdealWeight]: 'IdealWeightV2',
    [ActivityLevel]: 'ActivityLevelV2',
    [HealthGoals]: 'HealthGoalsV2',
    [MedicalHistory]: 'MedicalHistoryV2',
    [Lifestyle]: 'LifestyleV2',
    [DietNutrition]: 'DietNutritionV2',
    [Review]: 'DemographicsReviewV2',
  },
  order: [
    SexAtBirth,
    Height,
    Weight,
    IdealWeight,
    ActivityLevel,
    HealthGoals,
    MedicalHistory,
    Lifestyle,
    DietNutrition,
    Review,
  ],
  first: 'SexAtBirthV2',
  review: 'DemographicsReviewV2',
  keepsOrder: false,
};

export const HEALTH_HISTORY: Questions<keyof HealthHistoryRoutes> = {
  routes: {
    [MedicalHistory]: 'MedicalHistoryScreen',
    [Lifestyle]: 'LifestyleScreen',
    [DietNutrition]: 'DietNutritionScreen',
    [HealthGoals]: 'HealthGoalsScreen',
    [Review]: 'HealthHistoryReviewScreen',
  },
  order: [MedicalHistory, Lifestyle, DietNutrition, HealthGoals, Review],
  first: 'MedicalHistoryScreen',
  review: 'HealthHistoryReviewScreen',
  keepsOrder: true,
};

type Listed = OnboardingTask['screens'];

/**
 * A status that the app does not know counts as not open, so its question is passed over.
 */
const isOpen = ({ status }: { status: OnboardingScreenStatus }) =>
  status === OnboardingScreenStatus.Available;

export function getFirstRoute<Route extends string>(questions: Questions<Route>, listed?: Listed): Route {
  if (!listed?.length) return questions.first;
  const open = listed.find(isOpen);
  // Only the first open question is tried. With Height done and Weight open, PERSONAL_DETAILS
  // gives WeightV2.
  return open ? (questions.routes[open.type] ?? questions.first) : questions.review;
}

export function getNextRoute<Route extends string>(
  { keepsOrder, order, review, routes }: Questions<Route>,
  answered: OnboardingScreenType,
  listed?: Listed,
): Route {
  // Both a missing list and a question that the list lacks give -1.
  const place = listed?.findIndex(({ type }) => type === answered) ?? -1;
  if (listed && place >= 0) {
    // Looks only behind the answered question, so an open one before it is not returned to.
    const next = listed.slice(place + 1).find((screen) => isOpen(screen) && routes[screen.type]);
    return (next && routes[next.type]) ?? review;
  }
  const next = order[order.indexOf(answered) + 1];
  // The includes check is needed: indexOf gives -1 for an unknown question, and the line above
  // would then pick order[0]. After the last entry next is undefined, which leads to the review.
  const isInOrder = order.includes(answered) && (keepsOrder || !listed?.length);
  return (isInOrder && next && routes[next]) || review;
}
