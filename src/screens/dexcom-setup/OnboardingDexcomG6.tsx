/*
 * Walks the member through the set-up pages over a full-screen picture. The step index selects a
 * page, and that page moves the index through the goOn and skip callbacks it is given. Until
 * consent is there, the agreement page takes the place of the current step. The header receives
 * the back and close actions, and closing before the last step goes through a confirmation sheet.
 */
import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { Fragment, useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ALL_IMAGES } from '@/data/sensors/dexcomSetupImages';
import { useStudyConsent } from '@/data/sensors/useStudyConsent';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { AlwaysDark } from '@/design-system/theme/AlwaysDark';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { ConfirmExitDexcomG6Modal } from './_components/ConfirmExitDexcomG6Modal';
import { DEXCOM_SETUP_PAGES } from './_components/dexcomSetupPages';
import { OnboardingDexcomG6Consent } from './_components/OnboardingDexcomG6TextPages';
import { useOnboardingDexcomHeader } from './_components/useOnboardingDexcomHeader';

const LAST_STEP = DEXCOM_SETUP_PAGES.length - 1;

/** Leads a member with a Dexcom G6 from the box to the first reading. */
export function OnboardingDexcomG6() {
  const { goBack } = useNavigation();
  const required = useRoute<RouteOf<'OnboardingDexcomG6'>>().params?.required ?? false;
  const [step, setStep] = useState(0);
  const [isLeaving, setIsLeaving] = useState(false);
  const hasConsented = useStudyConsent(required);
  const page = DEXCOM_SETUP_PAGES[step];
  // Stays undefined without consent, so no page is reported as opened while the agreement covers
  // it.
  const id = hasConsented ? page?.id : undefined;

  // Stops at the last page: with LAST_STEP at 9, skipping 3 from 8 gives 9, not 11. The updater
  // form reads the newest step, which lets the callback keep its identity.
  const skip = useCallback((pages: number) => setStep((at) => Math.min(at + pages, LAST_STEP)), []);
  const goOn = useCallback(() => skip(1), [skip]);
  const onPressBack = useCallback(() => setStep((at) => Math.max(at - 1, 0)), []);
  // Shared by the pages, the sheet and the header. It depends on step so that the event carries
  // the page on which the member left.
  const close = useCallback(() => {
    posthogCapture('Dexcom setup - closed', { step });
    setIsLeaving(false);
    goBack();
  }, [goBack, step]);
  const askToLeave = useCallback(() => setIsLeaving(true), []);
  // The last page closes at once, since nothing is left to finish. Before that, a required set-up
  // gets no close action, and an optional one asks first.
  const onPressClose = step === LAST_STEP ? close : required ? undefined : askToLeave;
  useOnboardingDexcomHeader({ currentStep: step, onPressBack, onPressClose });
  // Blocks leaving the screen from the first page of a required set-up. The empty callback means
  // that the attempt is dropped without a message.
  usePreventRemove(required && step === 0, () => {});

  useEffect(() => {
    if (id) posthogCapture('Dexcom setup - page opened', { id });
  }, [id]);

  // The page id is the key of the fragment, so a change of page mounts a new tree. Otherwise two
  // pages built from the same component could carry local state over.
  return (
    <AlwaysDark>
      <TideraContentView style={styles.screen}>
        <FullScreenImageBackground
          darkenOpacity={0.45}
          sourceUri={hasConsented ? page?.background : ALL_IMAGES.get_started}>
          {hasConsented ? (
            <Fragment key={id}>{page?.render({ onNext: goOn, skip, close })}</Fragment>
          ) : (
            <OnboardingDexcomG6Consent />
          )}
        </FullScreenImageBackground>
        <ConfirmExitDexcomG6Modal
          onContinue={() => setIsLeaving(false)}
          onExitSetup={close}
          visible={isLeaving}
        />
      </TideraContentView>
    </AlwaysDark>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: 'black', flex: 1 } });
