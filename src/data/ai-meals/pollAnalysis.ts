import type {
  GetStatusOfDetectFoodItemsFromBase64ImageRequestQuery,
  GetStatusOfParseMealDescriptionIntoFoodItemsRequestQuery,
} from '@/data/gql/graphql';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { isNetworkError } from '@/lib/network/isNetworkError';

type Status =
  | GetStatusOfDetectFoodItemsFromBase64ImageRequestQuery['getStatusOfDetectFoodItemsFromBase64ImageRequest']
  | GetStatusOfParseMealDescriptionIntoFoodItemsRequestQuery['getStatusOfParseMealDescriptionIntoFoodItemsRequest'];

type Success = Extract<
  Status,
  { __typename: 'SuccessfulImageDetectionResult' | 'SuccessfulMealDescriptionResult' }
>;
/** A food that the backend's AI has made out in a description or a photo. */
export type OpenAiFoodItemResult = NonNullable<Success['foodItems']>[number];

const INTERVAL_MS = 500;
const LIMIT_MS = 60 * SECOND_MS;
/** So long the line may be broken. After a break from the app the questions from before it fail, too. */
const LONGEST_SILENCE_MS = 10 * SECOND_MS;

/** Asks how far an analysis is until it has ended. A slow answer does not hold up the next question. */
export const pollAnalysis = (getStatus: () => Promise<Status>): Promise<OpenAiFoodItemResult[]> =>
  new Promise((resolve, reject) => {
    /** Time in which the app ran. A tick counts as one however late it comes. */
    let runMs = 0;
    let answeredAt = 0;

    function fail(error: unknown): void {
      clearInterval(timer);
      reject(error);
    }

    function noteMiss(error: unknown): void {
      if (!isNetworkError(error) || runMs - answeredAt >= LONGEST_SILENCE_MS) fail(error);
    }

    function read(status: Status): void {
      answeredAt = runMs;
      switch (status?.__typename) {
        case undefined:
          return fail(new Error('Request failed with no response type'));
        case 'FailedImageDetectionResult':
        case 'FailedMealDescriptionResult':
          return fail(new Error(status.reason));
        case 'SuccessfulImageDetectionResult':
        case 'SuccessfulMealDescriptionResult':
          clearInterval(timer);
          resolve(status.foodItems ?? []);
      }
    }

    const timer = setInterval(() => {
      runMs += INTERVAL_MS;
      if (runMs > LIMIT_MS) fail(new Error('Polling timeout exceeded'));
      else getStatus().then(read, noteMiss);
    }, INTERVAL_MS);
  });
