/*
 * Checks which route a task opens at and which one follows an answer, with lists built by hand.
 * The two tasks differ in the questions they have a screen for and in what they do when the list
 * lacks the answered question.
 */
import { type OnboardingScreenStatus, OnboardingScreenType } from '@/data/gql/enums';

import { getFirstRoute, getNextRoute, HEALTH_HISTORY, PERSONAL_DETAILS } from './questionOrder';

const { DietNutrition, HealthGoals, Height, Lifestyle, MedicalHistory, Weight } = OnboardingScreenType;

const listed = (...screens: [type: OnboardingScreenType, status?: string][]) =>
  screens.map(([type, status = 'AVAILABLE']) => ({
    id: type,
    type,
    title: '',
    // A backend newer than the app may know more of them.
    status: status as OnboardingScreenStatus,
  }));

test('a task opens at its first open question, and on its review when none is left', () => {
  expect(getFirstRoute(PERSONAL_DETAILS, listed([Height, 'DONE'], [Weight]))).toBe('WeightV2');
  expect(getFirstRoute(PERSONAL_DETAILS, listed([Height, 'DONE']))).toBe('DemographicsReviewV2');
  // Height is open but has no screen in this task, so the first route is used.
  expect(getFirstRoute(HEALTH_HISTORY, listed([Height]))).toBe('MedicalHistoryScreen');
  expect(getFirstRoute(HEALTH_HISTORY, [])).toBe('MedicalHistoryScreen');
});

test('an answered question leads to the next open one that has a screen', () => {
  const screens = listed([Lifestyle], [DietNutrition, 'DONE'], [Height], [HealthGoals]);
  // DietNutrition is done and Height has no screen here, so both are passed over.
  expect(getNextRoute(HEALTH_HISTORY, Lifestyle, screens)).toBe('HealthGoalsScreen');
  expect(getNextRoute(HEALTH_HISTORY, HealthGoals, screens)).toBe('HealthHistoryReviewScreen');
});

test('without a list the questions follow their usual order', () => {
  expect(getNextRoute(PERSONAL_DETAILS, DietNutrition, [])).toBe('DemographicsReviewV2');
  expect(getNextRoute(PERSONAL_DETAILS, HealthGoals)).toBe('MedicalHistoryV2');
  const others = listed([Weight]);
  // The list holds only Weight: this task then goes to its review, while the one below keeps its
  // usual order.
  expect(getNextRoute(PERSONAL_DETAILS, MedicalHistory, others)).toBe('DemographicsReviewV2');
  expect(getNextRoute(HEALTH_HISTORY, MedicalHistory, others)).toBe('LifestyleScreen');
});
