/*
 * Sorts a run of glucose readings into spikes, recoveries and crashes in a single pass. For each
 * reading, follow names the state that it leads to, judged by the current state and the lowest
 * value of a sliding window. When that differs from the current state, close ends the old one and
 * open starts the next. Readings must come in order of time.
 */
import { MINUTE_MS } from './calendar';
import type { Reading } from './glucoseCurve';

const RISE = 30;
const LOW = 60;
/**
 * Nineteen readings at five-minute steps span 90 minutes.
 */
const LOOK_BACK = 19;
const STEP_MS = 5 * MINUTE_MS;
const LONGEST_RECOVERY_MS = 180 * MINUTE_MS;

type Kind = 'spike' | 'recovery' | 'crash';

export interface GlucoseState {
  id: string;
  type: Kind;
  startTime: number;
  /**
   * Null while the state still runs at the last reading.
   */
  endTime: number | null;
  unroundedStartTime: number;
  unroundedEndTime: number | null;
  peak: Reading;
  bottom: Reading;
  previousState: Kind | null;
  threshold: number;
  baseline: number;
}

const lower = (one: Reading, other: Reading) => (other.value < one.value ? other : one);

/** The state in which a reading leaves glucose; none while it is steady. */
function follow(state: GlucoseState | undefined, { time, value }: Reading, lowest: number): Kind | undefined {
  // A crash starts below 60 but lasts until 65 is reached, so that values around 60 do not split
  // it.
  if (value < LOW || (state?.type === 'crash' && value < LOW + 5)) return 'crash';
  if (state?.type === 'spike') {
    const height = state.peak.value - state.baseline;
    // With baseline 90 and peak 150 the limit is 126, so 125 turns the spike into a recovery.
    return value < state.baseline + 0.6 * height ? 'recovery' : 'spike';
  }
  // Both limits must be met: a lowest value of 85 asks for 120, and one of 95 asks for 125.
  if (value >= Math.max(lowest + RISE, 120)) return 'spike';
  const isRecovering =
    state && value > state.baseline + 8 && time < state.unroundedStartTime + LONGEST_RECOVERY_MS;
  return state?.type === 'recovery' && isRecovering ? 'recovery' : undefined;
}

function open(
  type: Kind,
  time: number,
  first: Reading,
  lowest: number,
  previous?: GlucoseState,
): GlucoseState {
  // A recovery keeps the baseline of its spike, because its end is measured against that level.
  const baseline = type === 'recovery' && previous ? previous.baseline : lowest;
  return {
    id: `${time / MINUTE_MS}`,
    type,
    startTime: Math.floor(time / STEP_MS) * STEP_MS,
    endTime: null,
    unroundedStartTime: time,
    unroundedEndTime: null,
    peak: first,
    bottom: first,
    previousState: previous?.type ?? null,
    threshold: type === 'crash' ? LOW : baseline + RISE,
    baseline,
  };
}

/**
 * Starts round down to five minutes and ends round up: 10:07 closes as 10:10.
 */
function close(state: GlucoseState | undefined, time: number) {
  if (!state) return;
  state.unroundedEndTime = time;
  state.endTime = Math.ceil(time / STEP_MS) * STEP_MS;
}

/** Finds spikes, the recoveries after them and lows. It only looks back, so no later reading changes how a state began. */
export function findGlucoseStates(readings: Reading[]): GlucoseState[] {
  const states: GlucoseState[] = [];
  let current: GlucoseState | undefined;
  /** The readings above which a rise counts. */
  let recent: Reading[] = [];

  for (const reading of readings) {
    const last = recent.at(-1);
    // A silence of more than 20 minutes ends the state at the last reading before it and empties
    // the window.
    if (last && reading.time - last.time > 4 * STEP_MS) {
      close(current, last.time);
      current = undefined;
      recent = [];
    }
    recent.push(reading);
    if (recent.length > LOOK_BACK) recent.shift();
    const lowest = recent.reduce(lower).value;
    const type = follow(current, reading, lowest);

    if (type !== current?.type) {
      // A spike began where glucose was last near its lowest.
      const onset = type === 'spike' ? recent.findLast(({ value }) => value <= lowest + 4) : undefined;
      const { time } = onset ?? reading;
      close(current, time);
      current = type && open(type, time, reading, lowest, current);
      if (current) states.push(current);
      // Drops the low from before the spike. With 90 still in the window, a recovery at 125 would
      // count as a new spike at once.
      if (type !== 'spike') recent = [reading];
    }
    if (current) {
      if (reading.value > current.peak.value) current.peak = reading;
      current.bottom = lower(current.bottom, reading);
    }
  }
  return states;
}
