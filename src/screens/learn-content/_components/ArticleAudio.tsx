/*
 * Wraps the audio player to report progress: one event at the start, another near the end, the
 * latter together with onHeard.
 */
import type { ComponentProps } from 'react';

import { AudioPlayer } from '@/components/audio/AudioPlayer';
import { useCallbackOnce } from '@/lib/hooks/useCallbackOnce';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const STARTED_FROM = 0.01;
const HEARD_FROM = 0.9;

/**
 * onProgress is taken out of the props because this component sets its own; callers learn of the
 * end through onHeard.
 */
interface ArticleAudioProps extends Omit<ComponentProps<typeof AudioPlayer>, 'onProgress'> {
  onHeard: () => void;
}

/** Reads an article out, and tells once that it was started and heard. */
export function ArticleAudio({ onHeard, ...recording }: ArticleAudioProps) {
  const { title } = recording;
  const reportStarted = useCallbackOnce(() => posthogCapture('Audio Started', { title }));
  const reportHeard = useCallbackOnce(() => {
    posthogCapture('Audio Complete', { title });
    onHeard();
  });
  return (
    <AudioPlayer
      {...recording}
      onProgress={(share) => {
        if (share >= STARTED_FROM) reportStarted();
        if (share >= HEARD_FROM) reportHeard();
      }}
    />
  );
}
