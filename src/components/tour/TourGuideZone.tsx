import { type ComponentType, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

import { WalkthroughComponent } from '@/components/walkthrough/WalkthroughComponent';

import { isStep, type TourController } from './TourController';
import { type StepConfig, stepsIdAdapter } from './tours';
import { useTourGuideController } from './useTourGuideController';

export interface TourGuideZoneProps extends ViewProps {
  zone: number;
  id?: string;
  tourKey?: string;
  /** Has the tour come here by itself: at once, or from these steps. */
  autoStep?: true | StepConfig | StepConfig[];
  /** Milliseconds before that. */
  delay?: number;
  /** Runs while the tour is here. */
  effect?: (controller: TourController) => void | (() => void);
  handleLayout?: (controller: TourController, event: LayoutChangeEvent) => void;
  /** Is drawn while the tour is here. */
  SiblingComponentForHooks?: ComponentType;
  /** Is drawn while the tour runs. */
  InactiveSiblingComponentForHooks?: ComponentType;
}

/** A part of a screen to which a tour can lead. */
export function TourGuideZone({
  autoStep,
  delay = 0,
  effect,
  handleLayout,
  id: givenId,
  InactiveSiblingComponentForHooks: WhileActive,
  SiblingComponentForHooks: WhileCurrent,
  tourKey,
  zone,
  ...view
}: TourGuideZoneProps) {
  const { id = '' } = stepsIdAdapter({ id: givenId, zone }, tourKey);
  const controller = useTourGuideController(tourKey);
  const { currentStep } = controller;
  const isActive = controller.steps > 0;
  const isCurrent = currentStep !== undefined && isStep(currentStep, { id, zone });

  useEffect(() => (isCurrent ? effect?.(controller) : undefined), [controller, effect, isCurrent]);

  const hasMoved = useRef(false);
  useEffect(() => {
    if (!isActive || !autoStep || hasMoved.current) return;
    const isDue =
      autoStep === true || [autoStep].flat().some((step) => currentStep && isStep(step, currentStep));
    if (!isDue) return;
    hasMoved.current = true;
    setTimeout(() => controller.goToStep({ id, zone }), delay);
  });

  return (
    <>
      {isCurrent && WhileCurrent && <WhileCurrent />}
      {isActive && WhileActive && <WhileActive />}
      <WalkthroughComponent id={id}>
        <View
          {...view}
          // A view without looks of its own could not be measured on Android.
          collapsable={false}
          onLayout={(event) => handleLayout?.(controller, event)}
        />
      </WalkthroughComponent>
    </>
  );
}
