import { isDetectedSpikeState } from '@/data/glucoseStates/isDetectedSpikeState';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import type { UiGlucose } from './UiGlucose';
import type { UiGlucoseState } from './UiGlucoseState';

const MARGIN = 5 * MINUTE_MS;

/** A stretch of the line that is drawn as a spike. */
export interface ChartSpike {
  key: string;
  startTime: number;
  /** A spike that still goes on has none. */
  endTime: number | null;
  /** The highest reading, and how far it lies above the baseline. */
  peak: (UiGlucose & { delta: number }) | null;
  /** In mg/dL. */
  baseline: number;
}

const endOf = ({ unroundedEndTime }: UiGlucoseState) => (unroundedEndTime ? unroundedEndTime + MARGIN : null);

const peakOf = ({ baseline, peak }: UiGlucoseState): ChartSpike['peak'] =>
  peak && { ...peak, delta: Math.round(peak.value - baseline) };

export function getChartSpikeFromDetectedSpike(spike: UiGlucoseState): ChartSpike {
  const startTime = spike.unroundedStartTime - MARGIN;
  const endTime = endOf(spike);
  const key = [startTime, endTime, spike.peak?.value].join('-');
  return { key, startTime, endTime, peak: peakOf(spike), baseline: spike.baseline };
}

/** The spike and its recovery as one, with the higher of their peaks. */
function joinRecovery(spike: UiGlucoseState, recovery: UiGlucoseState): ChartSpike {
  const isHigher = (recovery.peak?.value ?? 0) > (spike.peak?.value ?? 0);
  return {
    key: spike.id,
    startTime: spike.unroundedStartTime - MARGIN,
    endTime: endOf(recovery),
    peak: peakOf(isHigher ? recovery : spike),
    baseline: spike.baseline,
  };
}

/** The spikes among the states, which come oldest first. Each goes on until its recovery has ended. */
export function getChartSpikeStates(states: readonly UiGlucoseState[], mergeRecoveries = true): ChartSpike[] {
  if (!mergeRecoveries) return states.filter(isDetectedSpikeState).map(getChartSpikeFromDetectedSpike);
  const spikes = new Map<string, ChartSpike>();
  states.forEach((state, index) => {
    if (!isDetectedSpikeState(state)) return;
    const next = states[index + 1];
    const isFollowed = next?.type === 'recovery' && next.previousState === 'spike';
    const spike = isFollowed ? joinRecovery(state, next) : getChartSpikeFromDetectedSpike(state);
    if (!spikes.has(spike.key)) spikes.set(spike.key, spike);
  });
  return [...spikes.values()];
}
