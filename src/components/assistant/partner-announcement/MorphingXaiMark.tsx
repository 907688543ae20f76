import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Polygon, Svg } from 'react-native-svg';

import { XAI_OUTLINES, XAI_VIEW_BOX } from '@/images/assistantLogos';

import { pointsForMorph } from './pointsForMorph';

const AnimatedPolygon = Animated.createAnimatedComponent(Polygon);

/** The shapes from which the mark grows: three of its parts out of one, the fourth out of another. */
const SEED = [421, 178, 541, 298, 421, 418, 301, 298];
const LAST_SEED = [361, 238, 481, 238, 481, 358, 361, 358];

interface PartProps {
  progress: SharedValue<number>;
  from: readonly number[];
  to: readonly number[];
}

function Part({ progress, from, to }: PartProps) {
  const animatedProps = useAnimatedProps(() => ({ points: pointsForMorph(progress.get(), from, to) }));
  return (
    <AnimatedPolygon animatedProps={animatedProps} fill="#FFFFFF" points={pointsForMorph(0, from, to)} />
  );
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
