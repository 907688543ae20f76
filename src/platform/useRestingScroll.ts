import type { ScrollViewProps } from 'react-native';

interface RestingScroll {
  /** The strip rests at multiples of this many points. */
  step: number;
  /** Scrolls the strip there, with an animation. */
  glideTo: (offset: number) => void;
  /** Hears where the strip has come to rest. */
  onRest: (offset: number) => void;
}

/** Lets a strip rest at its steps. Whoever scrolls it by code says so through `expect`. */
export function useRestingScroll({ step, onRest }: RestingScroll) {
  const scrollProps: ScrollViewProps = {
    decelerationRate: 'fast',
    onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent.contentOffset.x),
    snapToInterval: step,
  };
  return { scrollProps, expect: (_offset: number) => {} };
}
