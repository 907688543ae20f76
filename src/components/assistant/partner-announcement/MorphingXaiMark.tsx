import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

import { XAI_OUTLINES, XAI_VIEW_BOX } from '@/images/assistantLogos';

import { pointsForMorph } from './pointsForMorph';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The shapes from which the mark grows: three of its parts out of one, the fourth out of another. */
const SEED = [421, 178, 541, 298, 421, 418, 301, 298];
const LAST_SEED = [361, 238, 481, 238, 481, 358, 361, 358];

interface PartProps {
  progress: SharedValue<number>;
  from: readonly number[];
  to: readonly number[];
}

/** A phone's own drawing knows no polygon, so what moves is a closed path. */
function getOutline(progress: number, from: readonly number[], to: readonly number[]): string {
  'worklet';
  return `M${pointsForMorph(progress, from, to)}Z`;
}

function Part({ progress, from, to }: PartProps) {
  const animatedProps = useAnimatedProps(() => ({ d: getOutline(progress.get(), from, to) }));
  return <AnimatedPath animatedProps={animatedProps} d={getOutline(0, from, to)} fill="#FFFFFF" />;
}

/** The mark of xAI, which takes its shape while the progress goes on. */
export const MorphingXaiMark = ({ progress, size }: { progress: SharedValue<number>; size: number }) => (
  <Svg height={size} viewBox={XAI_VIEW_BOX} width={size}>
    {XAI_OUTLINES.map((outline, index) => (
      <Part
        from={index < XAI_OUTLINES.length - 1 ? SEED : LAST_SEED}
        key={outline.join()}
        progress={progress}
        to={outline}
      />
    ))}
  </Svg>
);
