/*
 * Draws nothing; both components turn the state of the sensor into prompts for the banner store.
 * Each waits in an effect until its condition holds and then calls showPrompt with its own id and
 * handlers. The study notice is withdrawn as soon as its condition ends, while the Stelo offer is
 * raised at most once a mount and has no such cleanup.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { hidePrompt, showPrompt } from '@/data/prompts/promptBanners';
import { useOfferSchedule, useShouldShowSteloUpgrade } from '@/data/sensors/steloUpgrade';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useIrbNoticeStore, useShouldShowIrbQuickFix } from '@/data/sensors/useShouldShowIrbQuickFix';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const STUDY = 'irbStudySensorBanner';
const STELO = 'steloDirectConnectionBanner';

/** Tells members of the research program that it has ended. */
function StudyPrompt() {
  const { navigate } = useNavigation();
  const backgroundColor = useTheme().colors.background.warning;
  // Without a configuration both values are undefined, which only leaves them out of the
  // analytics; the notice can still show.
  const { connection, model } = useCurrentSensorConfiguration() ?? {};
  const isDismissed = useIrbNoticeStore(({ isBannerDismissed }) => isBannerDismissed);
  const isDue = useShouldShowIrbQuickFix() && !isDismissed;
  useEffect(() => {
    if (!isDue) return undefined;
    showPrompt({
      id: STUDY,
      message: 'Tidera Research Program ended; Dexcom G7 data disconnected. Tap for details.',
      backgroundColor,
      buttonId: `${STUDY}.button`,
      closeButtonId: `${STUDY}.close`,
      onPress() {
        posthogCapture('IRB Study Sensor Banner - Pressed', { connection, model });
        navigate('MoreTab', { screen: 'SensorSync', initial: false });
        hidePrompt(STUDY);
      },
      // Storing the dismissal makes isDue false, and the cleanup below then hides the prompt. A
      // press stores nothing, so the notice can return after a later mount.
      onClose() {
        useIrbNoticeStore.setState({ isBannerDismissed: true });
        posthogCapture('IRB Study Sensor Banner - Dismissed', { connection, model });
      },
    });
    // Runs on every change of a dependency too, so a new background colour or sensor takes the
    // prompt out and shows it again with current values.
    return () => hidePrompt(STUDY);
  }, [backgroundColor, connection, isDue, model, navigate]);
  return null;
}

/** Offers members of Stelo to have their readings directly. */
function SteloPrompt() {
  const { navigate } = useNavigation();
  const isOffered = useShouldShowSteloUpgrade();
  const { isDue, dismissalCount, dismiss } = useOfferSchedule(STELO);
  const wasShown = useRef(false);
  // The handlers below are made once but may run much later. They read this ref to get the count
  // and dismiss function of the latest render.
  const latest = useRef({ dismissalCount, dismiss });
  // Has no dependency list and stands before the next effect, so the ref is up to date when that
  // one reads it.
  useEffect(() => {
    latest.current = { dismissalCount, dismiss };
  });
  useEffect(() => {
    if (!isOffered || !isDue || wasShown.current) return;
    wasShown.current = true;
    showPrompt({
      id: STELO,
      message: 'Stelo x Tidera connection is here! 🎉\nUpgrade now.',
      buttonId: `${STELO}.button`,
      closeButtonId: `${STELO}.close`,
      onPress() {
        posthogCapture('Stelo Direct Connection Banner - Pressed');
        navigate('MoreTab', { screen: 'SensorModule', initial: false });
        hidePrompt(STELO);
      },
      onClose() {
        // The dismissal itself happens here, while the event is being built: dismiss() returns the
        // count to report. Dropping this capture would drop the dismissal as well.
        posthogCapture('Stelo Direct Connection Banner - Dismissed', {
          dismissalCount: latest.current.dismiss(),
        });
      },
    });
    posthogCapture('Stelo Direct Connection Banner - Shown', {
      dismissalCount: latest.current.dismissalCount,
    });
  }, [isDue, isOffered, navigate]);
  return null;
}

/** What the member should know of the sensor, as soon as Today is open. */
export const SensorPrompts = () => (
  <>
    <StudyPrompt />
    <SteloPrompt />
  </>
);
