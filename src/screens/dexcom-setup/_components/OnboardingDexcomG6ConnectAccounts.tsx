/*
 * Offers the button that starts the Dexcom connection and reflects its state in the ring, the
 * texts and the colours. Once the state is "connected", a timer waits for the success ring to fill
 * and then calls onNext. An error leaves the member here with a button to try again.
 */
import { useEffect, useRef } from 'react';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useDexcomConnection } from '../_data/useDexcomConnection';
import { ANIMATION_DURATION, DexcomConnectLoadingState } from './DexcomConnectLoadingState';
import { SetupPage } from './SetupPage';

/** Links the member's Dexcom account, and goes on by itself once that is done. */
export function OnboardingDexcomG6ConnectAccounts({ onNext }: { onNext: () => void }) {
  const { colors } = useTheme();
  const { connect, state } = useDexcomConnection();
  // Holds the newest onNext for the timer. If the timer effect depended on onNext itself, a parent
  // render with a new function would start the wait afresh.
  const latestOnNext = useRef(onNext);
  useEffect(() => {
    latestOnNext.current = onNext;
  });
  // Waits 2000 ms, as long as the ring needs. The cleanup stops the timer if the page goes away or
  // the state changes first, so onNext is not called late.
  useEffect(() => {
    if (state !== 'connected') return undefined;
    const timer = setTimeout(() => {
      latestOnNext.current();
      posthogCapture('Dexcom setup - completed');
    }, ANIMATION_DURATION.connected);
    return () => clearTimeout(timer);
  }, [state]);

  const hasFailed = state === 'error';
  // Includes "connected", so the button cannot start a second connection during the wait before
  // the next page.
  const isBusy = state === 'connecting' || state === 'connected';
  const dimmed = isBusy ? colors.white + HexOpacity.percent40 : colors.white;
  return (
    <SetupPage
      button={{
        buttonId: 'onboardingDexcomConnectAccounts.getStartedButton',
        disabled: isBusy,
        onPress: connect,
        title: hasFailed ? 'Try again' : 'Get started',
      }}
      renderPicture={() => <DexcomConnectLoadingState state={state} />}
      text={
        hasFailed
          ? 'It appears the connection to Dexcom was not successful.'
          : "You'll need to log in to your Dexcom account and allow Tidera to access your data to see it here."
      }
      textColor={dimmed}
      title="Connect your accounts"
      titleColor={hasFailed ? colors.text.warning : dimmed}
    />
  );
}
