/*
 * Plays a slow analysis of meals that the app has to poll. A request finds the foods at once and
 * stores them as a job with the time at which it counts as done; no timer runs, and a later status
 * query merely compares its own clock with that time. Descriptions and photos differ in their
 * usual wait and source type but share the store of jobs and the way a status is read.
 */
import { randomUUID } from 'node:crypto';

import type { Fault } from '../Fault';
import { findFoods, findFoodsInPhoto, type FoundFood } from '../sample/describedFoods';
import { pictureAddress } from '../sample/foodPicture';
import type { FoodItemSourceType, OpenAiFoodItemResult, Resolvers } from '../types';

const DESCRIPTION_MS = 2500;
const PHOTO_MS = 4000;

interface Job {
  doneAt: number;
  reason?: string;
  foodItems: OpenAiFoodItemResult[];
}

/** They end with the process, so that the app hears nothing of a job from before. */
const jobs = new Map<string, Job>();

/**
 * Takes source and address first, so that the result can be passed to map. Macros are rounded to
 * one decimal: 12.5 at 1.5 servings is 18.75 and becomes 18.8. Mass and serving amount stay
 * unrounded.
 */
const itemFrom =
  (sourceType: FoodItemSourceType, address: string) =>
  ({ food, name, picture, servings }: FoundFood): OpenAiFoodItemResult => {
    const { macros, massGrams, quantity, unit } = food;
    return {
      id: randomUUID(),
      name,
      servingAmount: quantity * servings,
      servingUnit: unit,
      servingMassGrams: massGrams * servings,
      macros: Object.fromEntries(
        Object.entries(macros).map(([key, amount]) => [key, Math.round(amount * servings * 10) / 10]),
      ),
      iconUrl: picture && pictureAddress(picture, address),
      isCommonFood: true,
      sourceType,
    };
  };

function startJob(now: number, usualMs: number, foodItems: OpenAiFoodItemResult[], fault?: Fault) {
  const jobId = randomUUID();
  // A fault of 0 ms counts too, and makes the job done at the first poll.
  const doneAt = now + (fault?.analysisMs ?? usualMs);
  jobs.set(jobId, { doneAt, reason: fault?.analysisFails, foodItems });
  return { jobId, status: 'PROCESSING' };
}

function statusOf(jobId: string, now: number) {
  const job = jobs.get(jobId);
  if (!job) return null;
  // A failure also stays hidden until the time is up, so the app sees it after the same wait as a
  // success.
  if (now < job.doneAt) return { jobId, status: 'PROCESSING' };
  const { foodItems, reason } = job;
  return reason ? { jobId, status: 'FAILED', reason } : { jobId, status: 'SUCCESS', foodItems };
}

/**
 * Goes by which key is there and not by its value: a success without foods still carries an empty
 * list and stays Successful.
 */
const kindOf = (status: object) =>
  'foodItems' in status ? 'Successful' : 'reason' in status ? 'Failed' : 'Processing';

/** AI that makes out the foods of a meal while the app asks how far it is. */
export const aiMeals: Resolvers = {
  Query: {
    requestParseMealDescriptionIntoFoodItems: (_, { description }, { address, fault, now }) =>
      startJob(now(), DESCRIPTION_MS, findFoods(description).map(itemFrom('AI_DESCRIBE', address)), fault),
    requestDetectFoodItemsFromBase64Image: (_, { base64Image }, { address, fault, now }) =>
      startJob(now(), PHOTO_MS, findFoodsInPhoto(base64Image).map(itemFrom('IMAGE', address)), fault),
    getStatusOfParseMealDescriptionIntoFoodItemsRequest: (_, { jobId }, { now }) => statusOf(jobId, now()),
    getStatusOfDetectFoodItemsFromBase64ImageRequest: (_, { jobId }, { now }) => statusOf(jobId, now()),
  },
  MealDescriptionResult: { __resolveType: (status) => `${kindOf(status)}MealDescriptionResult` },
  ImageDetectionResult: { __resolveType: (status) => `${kindOf(status)}ImageDetectionResult` },
};
