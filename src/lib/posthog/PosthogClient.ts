import {
  type PostHogCaptureOptions,
  PostHogCore,
  type PostHogFetchOptions,
  PostHogPersistedProperty,
} from '@posthog/core';

import { toRecord } from '@/lib/instrumentation/toRecord';
import { readableVersion } from '@/platform/appVersion';
import { configuration } from '@/platform/configuration';

import { analyticsStore as store } from './analyticsStore';

/** Events that still wait name the member, so they are never stored on the phone. */
let queue: unknown;

/** Sends events in batches, again after a failure, and remembers who they belong to. */
export class PosthogClient extends PostHogCore {
  constructor() {
    super(configuration.POSTHOG_WRITEONLY_API_KEY ?? '', {
      host: configuration.POSTHOG_URL,
      // The app reads all flags at each load, which says nothing of their use.
      sendFeatureFlagEvent: false,
      disableCompression: true,
      disableRemoteConfig: true,
      disableSurveys: true,
    });
  }

  override capture(event: string, properties: object = {}, options?: PostHogCaptureOptions): void {
    super.capture(event, JSON.parse(toRecord(properties)), options);
  }

  fetch(url: string, options: PostHogFetchOptions) {
    return fetch(url, options);
  }
  getLibraryId() {
    return 'tidera-mobile';
  }
  getLibraryVersion() {
    return readableVersion;
  }
  getCustomUserAgent() {}

  getPersistedProperty<T>(key: PostHogPersistedProperty): T | undefined {
    if (key === PostHogPersistedProperty.Queue) return queue as T | undefined;
    const text = store.getString(key);
    return text === undefined ? undefined : JSON.parse(text);
  }
  setPersistedProperty<T>(key: PostHogPersistedProperty, value: T | null): void {
    if (key === PostHogPersistedProperty.Queue) queue = value ?? undefined;
    else if (value === null || value === undefined) store.remove(key);
    else store.set(key, JSON.stringify(value));
  }
}
