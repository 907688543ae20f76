const SOON_MS = 1000;
const RAGE_TAPS = 4;

/** Finds signs of frustration: one element tapped over and over, and an error right after a tap. */
export function createFrustrationWatch(hear: (sign: 'rage tap' | 'error tap', element: string) => void) {
  let taps: { element: string; at: number }[] = [];
  const forgetOld = () => (taps = taps.filter(({ at }) => Date.now() - at < SOON_MS));
  return {
    tap(element: string): void {
      taps = forgetOld().filter((tap) => tap.element === element);
      taps.push({ element, at: Date.now() });
      if (taps.length === RAGE_TAPS) hear('rage tap', element);
    },
    error(): void {
      const last = forgetOld().pop();
      taps = [];
      if (last) hear('error tap', last.element);
    },
  };
}
