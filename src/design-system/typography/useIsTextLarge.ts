import { useTextSize } from '@/platform/textSize';

const LARGE = 1.3;

/** True when what stands side by side has to stand one below the other, or its words would break. */
export const useIsTextLarge = () => useTextSize() >= LARGE;
