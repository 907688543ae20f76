/*
 * Asks the food database over HTTP for foods, exercises and search hits. The public methods only
 * describe a request: `ask` waits for the member's id, has the call measured and words the
 * failure, while `send` does the exchange itself. An HTTP failure changes its form twice on the
 * way out: `send` makes it a `FoodDatabaseHttpError`, from which the metrics read the reason, and
 * `ask` then wraps it in the message that callers see.
 */
import { fetchWhole } from '@/lib/network/fetchWhole';
import { withTimeout } from '@/lib/promiseHelper';
import { configuration } from '@/platform/configuration';

import { FoodDatabaseHttpError } from './FoodDatabaseHttpError';
import type { InstantSearchHit, NutritionixFood } from './NutritionixFood';
import { rankFoodItems } from './rankFoodItems';
import { getRemoteUserIdForRequest } from './remoteUserId';
import { withNutritionixRequestMetrics } from './withNutritionixRequestMetrics';

/** Android waits for a lost connection without end, and a meal is not saved before its foods are looked up. */
const LONGEST_MS = 20_000;
export const NO_ITEM_FOUND_ERROR_MESSAGE = '[NutritionixClient] 404: Food item not found for UPC';

interface FoodsAnswer {
  foods?: NutritionixFood[];
}
interface ExercisesAnswer {
  exercises?: unknown[];
}
interface InstantAnswer {
  common?: InstantSearchHit[];
  branded?: InstantSearchHit[];
}

interface Request<Answer> {
  path: string;
  query?: Record<string, string>;
  body?: object;
  signal?: AbortSignal;
  endpoint: string;
  getResultCount: (answer: Answer) => number;
  /** What the operation says when it fails. */
  failure: string;
}

interface InstantSearchOptions {
  includeBranded?: boolean;
  includeCommon?: boolean;
  signal?: AbortSignal;
}

const countFoods = ({ foods }: FoodsAnswer) => foods?.length ?? 0;

/**
 * Goes by the wording, so the message given to `withTimeout` must keep matching: "Request timed
 * out" does, and so do "timeout" and "time out".
 */
const isTimeout = (error: unknown) => error instanceof Error && /timed? ?out/i.test(error.message);

/** The whole of the food database that the app uses. */
export class NutritionixClient {
  constructor(private readonly config: { url?: string; appId?: string; appKey?: string }) {}

  /** A food in general by its name: the database reads plain language. */
  getFoodDetailsForNaturalInput = (query: string) =>
    this.ask<FoodsAnswer>({
      path: '/natural/nutrients',
      body: { query },
      endpoint: 'natural_nutrients',
      getResultCount: countFoods,
      failure: 'Error fetching food details',
    });

  getExerciseDetailsForNaturalInput = (query: string) =>
    this.ask<ExercisesAnswer>({
      path: '/natural/exercise',
      body: { query },
      endpoint: 'natural_exercise',
      getResultCount: ({ exercises }) => exercises?.length ?? 0,
      failure: 'Error fetching exercise details',
    });

  /** Fails with `NO_ITEM_FOUND_ERROR_MESSAGE` for a product that the database does not know. */
  getItemByUPC = (upc: string) =>
    this.ask<FoodsAnswer>({
      path: '/search/item',
      query: { upc },
      endpoint: 'search_item_by_upc',
      getResultCount: countFoods,
      failure: 'Error fetching item by UPC',
    });

  getItemByNixItemId = (id: string) =>
    this.ask<FoodsAnswer>({
      path: '/search/item',
      query: { nix_item_id: id },
      endpoint: 'search_item_by_nix_id',
      getResultCount: countFoods,
      failure: 'Error fetching item by nix item id',
    });

  /** Gives the hits for what has been typed so far, best first. */
  async getInstantSearchResults(
    typed: string,
    { includeBranded = true, includeCommon = true, signal }: InstantSearchOptions = {},
  ): Promise<InstantSearchHit[]> {
    // The database knows brands with a plain apostrophe only.
    const query = typed.replaceAll('’', "'");
    // A group that is left out of the answer counts as empty, so ranking gets two lists in any
    // case.
    const { branded = [], common = [] } = await this.ask<InstantAnswer>({
      path: '/search/instant',
      query: { query, branded: String(includeBranded), common: String(includeCommon) },
      signal,
      endpoint: 'search_instant',
      // Both groups count together: 3 common and 2 branded hits give 5, and only 0 in both is
      // logged as an empty result.
      getResultCount: (answer) => (answer.common?.length ?? 0) + (answer.branded?.length ?? 0),
      failure: 'Error fetching instant search results',
    });
    return rankFoodItems(common, branded, query);
  }

  private async ask<Answer>(request: Request<Answer>): Promise<Answer> {
    const { endpoint, failure, getResultCount, signal } = request;
    // Stands before the `try`: a request cancelled while it waits for the id rejects with that
    // error as it is, unlogged and without the `failure` text. The wait also counts neither
    // towards the time limit nor towards the logged duration.
    const remoteUserId = await getRemoteUserIdForRequest(signal);
    try {
      return await withNutritionixRequestMetrics(endpoint, { remoteUserId, getResultCount }, () =>
        this.send<Answer>(request, remoteUserId),
      );
    } catch (error) {
      // The status can be read only here, inside the metrics' rethrown error; the errors thrown
      // below carry it no longer, except through `cause`.
      const isUnknownProduct = error instanceof FoodDatabaseHttpError && error.status === 404;
      // Both item lookups share one path, so the endpoint name tells them apart. A 404 for a UPC
      // gets the fixed message, with nothing added, so that callers can compare it; a 404 for a
      // nix item id gets the general one.
      if (isUnknownProduct && endpoint === 'search_item_by_upc') throw new Error(NO_ITEM_FOUND_ERROR_MESSAGE);
      throw new Error(`[NutritionixClient] ${failure}: ${String(error)}`, { cause: error });
    }
  }

  private async send<Answer>(
    { body, path, query, signal }: Request<Answer>,
    remoteUserId: string,
  ): Promise<Answer> {
    const { appId = '', appKey = '', url = '' } = this.config;
    // Encodes what was typed: "mac & cheese" becomes `mac+%26+cheese`, so the ampersand does not
    // start a new parameter.
    const search = query ? `?${new URLSearchParams(query).toString()}` : '';
    const exchange = fetchWhole(`${url}/v2${path}${search}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        'x-app-id': appId,
        'x-app-key': appKey,
        'x-remote-user-id': remoteUserId,
        ...(body && { 'content-type': 'application/json' }),
      },
      body: body && JSON.stringify(body),
      signal,
    });
    // No answer means no status, hence undefined; the flag alone tells a timeout from other
    // failures of the exchange.
    const answer = await withTimeout(exchange, LONGEST_MS, 'Request timed out').catch((error: unknown) => {
      throw new FoodDatabaseHttpError(String(error), undefined, isTimeout(error));
    });
    // An HTTP error status does not reject the exchange, so it has to be turned into an error
    // here, before the body is read as an answer.
    if (!answer.ok) {
      throw new FoodDatabaseHttpError(`Request failed with status code ${answer.status}`, answer.status);
    }
    return answer.json();
  }
}

export const nutritionixClient = new NutritionixClient({
  url: configuration.NUTRITIONIX_URL,
  appId: configuration.NUTRITIONIX_APP_ID,
  appKey: configuration.NUTRITIONIX_APP_KEY,
});
