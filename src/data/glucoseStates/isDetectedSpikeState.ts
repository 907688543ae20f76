/**
 * Compares exactly: "spike" is true, while "Spike" or another type is false.
 */
export const isDetectedSpikeState = (state: { type: string }): boolean => state.type === 'spike';
