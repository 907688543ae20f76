import type { NutrientsProvider } from '@/data/gql/enums';

import type { HealthLogPayload } from './HealthLogPayload';

type OrNull<T> = { [K in keyof T]?: T[K] | null };

/** What a screen hands over to save a log. A property that is there without a value is cleared. */
export type LogWriteProps = {
  /** Stays as it is, whatever stands here. */
  id?: string;
  type?: string;
  timestamp?: number;
  state?: string;
  clientTime?: number;
} & OrNull<{
  title: string;
  note: string;
  endTimestamp: number;
  imageKey: string;
  isExcludedFromZone: boolean;
  isExcludedFromGlucoseStats: boolean;
  payload: HealthLogPayload;
  /** The glucose anomaly from which the log is made. */
  connectedFeatureId: string | number;
}>;

/** A quick meal: the backend's AI finds out what was eaten. */
export interface AsyncAiDetectionRequest {
  description?: string;
  image?: { imageBase64: string; imageKey: string };
  provider?: NutrientsProvider;
}
