import { useEffect } from 'react';

import { useCallbackOnce } from '@/lib/hooks/useCallbackOnce';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const WATCHED_FROM = 0.9;

interface VideoEvents {
  title: string;
  /** Seconds after which it counts as started. */
  startedFrom: number;
  onWatched?: () => void;
}

/** Tells once that a film was shown, started and watched. Gives what is called as it goes on. */
export function useVideoEvents({ onWatched, startedFrom, title }: VideoEvents) {
  const reportLoaded = useCallbackOnce(() => posthogCapture('Video Loaded', { title }));
  const reportStarted = useCallbackOnce(() => posthogCapture('Video Started', { title }));
  const reportWatched = useCallbackOnce(() => {
    posthogCapture('Video Watched', { title });
    onWatched?.();
  });
  useEffect(reportLoaded, [reportLoaded]);
  return (currentTime: number, duration: number): void => {
    if (currentTime >= startedFrom) reportStarted();
    if (duration > 0 && currentTime >= WATCHED_FROM * duration) reportWatched();
  };
}
