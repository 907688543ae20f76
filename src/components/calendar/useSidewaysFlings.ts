import { createContext, type RefObject, use } from 'react';
import type { GestureType } from 'react-native-gesture-handler';

export type FlingRef = RefObject<GestureType | undefined>;

const NONE: readonly FlingRef[] = [];

export const SidewaysFlingsContext = createContext(NONE);

/**
 * The flings of the area around. What moves sideways under the finger keeps that finger for itself:
 * `pan.blocksExternalGesture(...useSidewaysFlings())`.
 */
export const useSidewaysFlings = (): readonly FlingRef[] => use(SidewaysFlingsContext);
