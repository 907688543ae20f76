import type {
  GetStatusOfDetectFoodItemsFromBase64ImageRequestQuery,
  GetStatusOfParseMealDescriptionIntoFoodItemsRequestQuery,
} from '@/data/gql/graphql';
import { SECOND_MS } from '@/lib/dateHelper/units';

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

/** Asks how far an analysis is until it has ended. A slow answer does not hold up the next question. */
export const pollAnalysis = (getStatus: () => Promise<Status>): Promise<OpenAiFoodItemResult[]> =>
  new Promise((resolve, reject) => {
    const start = Date.now();

    function fail(error: unknown): void {
      clearInterval(timer);
      reject(error);
    }

    function read(status: Status): void {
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
      if (Date.now() - start > LIMIT_MS) fail(new Error('Polling timeout exceeded'));
      else getStatus().then(read, fail);
    }, INTERVAL_MS);
  });
