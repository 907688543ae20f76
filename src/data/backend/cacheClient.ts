import { InMemoryCache } from '@apollo/client/core';

import { tideraGraphQLClient } from './tideraGraphQLClient';
import { typePolicies } from './typePolicies';

class NormalisedCache extends InMemoryCache {
  /** Called after each change. */
  onChange?: () => void;

  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    this.onChange?.();
  }
}

export const normalisedCache = new NormalisedCache({ typePolicies });

/**
 * The client for answers that screens watch. It keeps each object once, also over a restart and without a network.
 * What the backend refuses comes back with the errors beside the data: let writes go through `unlessRefused`.
 */
export const cacheClient = tideraGraphQLClient(normalisedCache);
