import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';

interface BottomInset {
  /** Points; 0 until the bar is measured. */
  bottomInset: number;
  setBottomInset: (inset: number) => void;
}

const OnboardingBottomInsetContext = createContext<BottomInset>({
  bottomInset: 0,
  setBottomInset: () => {},
});

/** Tells the content of a screen how high the bar is that lies over its end. */
export function OnboardingBottomInsetProvider({ children }: PropsWithChildren) {
  const [bottomInset, setBottomInset] = useState(0);
  const value = useMemo(() => ({ bottomInset, setBottomInset }), [bottomInset]);
  return <OnboardingBottomInsetContext value={value}>{children}</OnboardingBottomInsetContext>;
}

export const useOnboardingBottomInset = (): number => use(OnboardingBottomInsetContext).bottomInset;

export const useSetOnboardingBottomInset = () => use(OnboardingBottomInsetContext).setBottomInset;
