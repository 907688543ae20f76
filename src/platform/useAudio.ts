/*
 * Wraps one player and its status in plain values and two controls, so that a screen needs no
 * player of its own.
 */
import { useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';

interface Audio {
  isPlaying: boolean;
  /** In seconds; the length is 0 until it is known. */
  position: number;
  length: number;
  toggle: () => void;
  seek: (to: number) => void;
}

/** Plays a recording from the net. */
export function useAudio(url: string): Audio {
  const player = useAudioPlayer(url, { updateInterval: 500 });
  const { currentTime, didJustFinish, duration, playing } = useAudioPlayerStatus(player);
  const isAtEnd = didJustFinish || (duration > 0 && currentTime >= duration);
  return {
    isPlaying: playing,
    position: currentTime,
    length: duration || 0,
    toggle() {
      if (playing) return player.pause();
      // A player that has finished stays at its end, so it is sent back to 0 before it plays
      // again.
      if (isAtEnd) void player.seekTo(0);
      player.play();
    },
    seek: (to) => void player.seekTo(to),
  };
}
