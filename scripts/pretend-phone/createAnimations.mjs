import { anything } from './createEngine.mjs';

/**
 * Stands for the engine that runs animations. Nothing runs there, but it keeps each function that the app sends: its
 * code, and what it uses of the app, as it arrives there.
 */
export function createAnimations() {
  const sent = [];
  const module = Object.assign(anything(), {
    createSerializableNonWorkletFunction: () => ({ isOnlyInApp: true }),
    createSerializableObject: (fields, _isKept, source) => ({ fields, source }),
    createSerializableUndefined: () => ({ isUndefined: true }),
    createSerializableWorklet({ __closure, __initData }) {
      sent.push({ code: __initData.source.code, uses: __closure });
      return {};
    },
  });
  return { module, sent };
}
