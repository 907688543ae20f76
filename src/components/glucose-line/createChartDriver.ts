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

interface TriggerOptions {
  /** The line stands still once the change has ended, until it is told to go on. */
  pauseOnEnd?: boolean;
  callback?: () => void;
  /** How far into the change the callback runs; at its end unless told, and never after it. */
  callbackTick?: number | 'final';
}

interface ChartEvent extends TriggerOptions {
  isDrift: boolean;
  delta: number;
  /** The tick at which it began. */
  tick: number;
  steps: number;
}

/** The last age at which an event moves the line; with the next one it is over. */
const getLastAge = (steps: number) => steps - 2;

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
  let isPaused = false;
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

  function endEvents(): void {
    const ageOf = (event: ChartEvent) => tick - event.tick;
    const isOver = (event: ChartEvent) => ageOf(event) > getLastAge(event.steps);
    const before = events;
    // A callback may ask for the next change.
    events = before.filter((event) => !isOver(event));
    isPaused = before.some((event) => event.pauseOnEnd && isOver(event));
    for (const event of before)
      if (event.callbackTick === 'final' ? isOver(event) : event.callbackTick === ageOf(event))
        event.callback?.();
  }

  return {
    /** The next tick and its level; none while the line stands still. */
    next(): { value: number; tick: number } | undefined {
      if (isPaused) return undefined;
      if (!events.length) {
        events = [drift()];
        settling = {};
      }
      for (const event of events) {
        const age = tick - event.tick;
        const before = age === 0 ? 0 : ease((age - 1) / event.steps);
        value += (ease(age / event.steps) - before) * event.delta;
      }
      endEvents();
      return { value, tick: tick++ };
    },
    unpause(): void {
      isPaused = false;
    },
    /** Moves the line. Gives the tick at which the change begins. */
    trigger(change: LineChange, options: TriggerOptions = {}): number {
      events = events.filter(({ isDrift }) => !isDrift);
      const delta = getDelta(change);
      const { steps = ticksPerSecond } = change;
      const { callbackTick: asked = 'final' } = options;
      const callbackTick = asked === 'final' || asked > getLastAge(steps) ? 'final' : asked;
      events.push({ ...options, callbackTick, isDrift: false, delta, tick, steps });
      settling = change;
      return tick;
    },
    clearEvents(): void {
      events = [];
    },
  };
}
