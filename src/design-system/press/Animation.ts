import { Easing, ReduceMotion } from 'react-native-reanimated';

const HIGHLIGHT_MS = 150;

/** Times and curves of all highlights and transitions. */
export const Animation = {
  Duration: { Highlight: HIGHLIGHT_MS },
  Ease: {
    InOutCubic: Easing.inOut(Easing.cubic),
    InOutLinear: Easing.inOut(Easing.linear),
    InOutQuartz: Easing.inOut(Easing.poly(4)),
  },
  /** A fade moves nothing, so it stays when the phone asks for less motion. */
  Highlight: { duration: HIGHLIGHT_MS, reduceMotion: ReduceMotion.Never },
};
