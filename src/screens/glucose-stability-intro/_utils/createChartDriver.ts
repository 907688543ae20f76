import { createNoise2D } from './simplexNoise';

export const INITIAL_Y = 80;
const LOWEST = 10;
const HIGHEST = 400;
const DRIFT_TICKS = 20;
const DRIFT_AMPLITUDE = 20;
/** A drift begins as if it had run for a while, so that the line does not rest in between. */
const DRIFT_HEAD_START = 2;

export interface LineChange {
  /** How far the level should rise, or fall. */
  delta: number;
  min?: number;
  max?: number;
  /** Ticks; a second when absent. */
  steps?: number;
  /** How many ticks the line then takes to settle. */
  decay?: number;
  /** How far under its usual level it settles. */
  crash?: number;
}

interface ChartEvent {
  isDrift: boolean;
  delta: number;
  /** The tick at which it began. */
  tick: number;
  steps: number;
}

/** Cubic, slow at both ends. A very short event is over before its time. */
function ease(share: number): number {
  const t = Math.min(1, Math.max(0, share));
  return t <= 0.5 ? 4 * t ** 3 : 1 - (2 - 2 * t) ** 3 / 2;
}

/** Invents a glucose line, level by level. It drifts around its usual level until a change is asked for. */
export function createChartDriver(ticksPerSecond: number, noise2D = createNoise2D()) {
  let tick = 0;
  let value = INITIAL_Y;
  let events: ChartEvent[] = [];
  let settling: Pick<LineChange, 'decay' | 'crash'> = {};

  const drift = (): ChartEvent => ({
    isDrift: true,
    delta: DRIFT_AMPLITUDE * noise2D(tick, value) + INITIAL_Y - (settling.crash ?? 0) - value,
    tick: Math.max(0, tick - DRIFT_HEAD_START),
    steps: settling.decay ?? DRIFT_TICKS,
  });

  function getDelta({ delta, max = HIGHEST, min = LOWEST }: LineChange): number {
    const target = Math.min(max, Math.max(min, value + delta));
    if (delta >= 0 ? value >= target : value <= target) return 0;
    const pending = events.reduce(
      (sum, event) => sum + (1 - ease((tick - event.tick) / event.steps)) * event.delta,
      0,
    );
    return target - (value + pending);
  }

  return {
    /** The level of the next tick. */
    next(): number {
      if (!events.length) {
        events = [drift()];
        settling = {};
      }
      for (const event of events) {
        const age = tick - event.tick;
        const before = age === 0 ? 0 : ease((age - 1) / event.steps);
        value += (ease(age / event.steps) - before) * event.delta;
      }
      events = events.filter((event) => tick - event.tick <= event.steps - 2);
      tick += 1;
      return value;
    },
    /** Moves the line. Gives the tick at which the change begins. */
    trigger(change: LineChange): number {
      events = events.filter(({ isDrift }) => !isDrift);
      const delta = getDelta(change);
      events.push({ isDrift: false, delta, tick, steps: change.steps ?? ticksPerSecond });
      settling = change;
      return tick;
    },
    clearEvents(): void {
      events = [];
    },
  };
}
