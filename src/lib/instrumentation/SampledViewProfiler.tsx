import { Profiler, type ProfilerOnRenderCallback, type ReactNode, useEffect, useRef } from 'react';

import { logger } from './logger';
import { ViewEvent, viewTracer } from './viewTracer';

const WINDOW_MS = 30_000;
const { NAVIGATION_START, VIEW_MOUNTED, VIEW_READY } = ViewEvent;

interface Props {
  /** The route's name, where the way to the screen is timed too. */
  id: string;
  /** From 0 to 100. It is drawn once for each screen in a run of the app. */
  samplePercentage?: number;
  /** The screen shows its data. */
  isViewReady?: boolean;
  shouldProfileNavigation?: boolean;
  logUpdatesSlowerThanFPS?: number;
  children: ReactNode;
}

const sampled = new Map<string, boolean>();

function isSampled(id: string, percentage: number): boolean {
  const drawn = sampled.get(id) ?? Math.random() * 100 < percentage;
  sampled.set(id, drawn);
  return drawn;
}

/** Counts renders, and tells how many a second there were. */
function useRenderCount(id: string) {
  const renders = useRef(0);
  useEffect(() => {
    let start = performance.now();
    const tell = () => {
      const elapsed = performance.now() - start;
      if (elapsed <= 0) return;
      logger.info(`[${id} - ViewProfiler] Renders per second`, {
        logType: 'view-profiler',
        viewName: id,
        rendersPerSecond: (renders.current * 1000) / elapsed,
      });
      renders.current = 0;
      start = performance.now();
    };
    const timer = setInterval(tell, WINDOW_MS);
    return () => {
      clearInterval(timer);
      tell();
    };
  }, [id]);
  return renders;
}

/** Measures once how long the screen took to come and to be ready. */
function useReadyTime(id: string, isViewReady: boolean, shouldProfileNavigation: boolean) {
  const isMeasured = useRef(false);
  useEffect(() => {
    viewTracer.markViewEvent(id, VIEW_MOUNTED);
    return () => viewTracer.clearMarksForView(id);
  }, [id]);
  useEffect(() => {
    if (!isViewReady || isMeasured.current) return;
    isMeasured.current = true;
    viewTracer.markViewEvent(id, VIEW_READY);
    if (shouldProfileNavigation) {
      viewTracer.measureViewTiming(id, 'timeToMount', NAVIGATION_START, VIEW_MOUNTED);
      viewTracer.measureViewTiming(id, 'navigationTimeToReady', NAVIGATION_START, VIEW_READY);
    }
    viewTracer.measureViewTiming(id, 'timeToReady', VIEW_MOUNTED, VIEW_READY);
  }, [id, isViewReady, shouldProfileNavigation]);
}

function ProfiledView({
  id,
  isViewReady = false,
  shouldProfileNavigation = false,
  logUpdatesSlowerThanFPS = 60,
  children,
}: Props) {
  const renders = useRenderCount(id);
  useReadyTime(id, isViewReady, shouldProfileNavigation);

  const onRender: ProfilerOnRenderCallback = (_id, phase, duration) => {
    renders.current++;
    const isMount = phase === 'mount';
    if (!isMount && duration <= 1000 / logUpdatesSlowerThanFPS) return;
    logger.info(`[${id} - ViewProfiler] ${isMount ? 'View Mounted' : 'Update above threshold'}`, {
      logType: 'view-profiler',
      viewName: id,
      duration,
      phase,
    });
  };
  return (
    <Profiler id={id} onRender={onRender}>
      {children}
    </Profiler>
  );
}

/** Times a screen for a share of the members. For all others it costs nothing. */
export const SampledViewProfiler = ({ samplePercentage = 100, ...props }: Props) =>
  isSampled(props.id, samplePercentage) ? <ProfiledView {...props} /> : props.children;
