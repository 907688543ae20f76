import { drawings } from './drawings';
import { drawnIcon, type IconProps } from './drawnIcon';

const Sparkles = drawnIcon(drawings.twoSparkles);

/** Tells in the corner of the (+) that it also leads to the assistant. */
export const TwoSparklesIcon = (props: IconProps) => <Sparkles height={12} width={12} {...props} />;
