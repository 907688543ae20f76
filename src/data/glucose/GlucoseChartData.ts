import type { UiZone } from '@/data/zones/UiZone';

import type { ChartEntry } from './ChartEntry';
import type { ChartGlucosePoint } from './ChartGlucosePoint';
import type { ChartSpike } from './getChartSpikeStates';

/** What a glucose chart draws. Pass the same lists while their content is the same. */
export interface GlucoseChartData {
  metrics: readonly ChartGlucosePoint[];
  entries: readonly ChartEntry[];
  spikes?: readonly ChartSpike[];
  zones?: readonly UiZone[];
}
